/*
 * Lays out the Tadawul form with the user's balance above it. The values, their errors and the
 * handler come from the screen that renders it; the only thing read here is the price format for
 * the balance. The fields are locked while `isSending` is true.
 */
import { Input } from '@/components/Input';
import { PhoneInput, type PhoneEntry } from '@/components/PhoneInput';
import { Text } from '@/components/Text';
import type { Form } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import type { Usd } from '@/records';
import { usePrices } from '@/store/usePrices';
import { AmountField } from '../components/AmountField';
import { SendButton } from '../components/SendButton';
import { TopUpPage } from '../components/TopUpPage';
import { walletText } from '../shared/walletText';

interface AddCreditTadawulProps {
  /**
   * Null or undefined while the balance is not known, and the head then shows '…'.
   */
  balance?: Usd | null;
  form: Form<{ phone: PhoneEntry; email: string; amount: string }>;
  isSending: boolean;
  handleTopUp: () => void;
}

export function AddCreditTadawul({ balance, form, isSending, handleTopUp }: AddCreditTadawulProps) {
  const prices = usePrices();
  // `||` is needed here and not `??`, because an unknown amount comes back as an empty text, which
  // `??` would let through.
  const head = (
    <>
      <Text h4 white>
        {t('Wallet:myBalance')}
      </Text>
      <Text h1 bold white>
        {walletText(prices, balance) || '…'}
      </Text>
      <Text h5 white>
        {t('Wallet:availableBalance')}
      </Text>
    </>
  );
  // No `topUp` is passed to the frame, since the payment is completed on a web page and not by a
  // request from this form.
  return (
    <TopUpPage head={head} footer={<SendButton isSending={isSending} onPress={handleTopUp} />}>
      <PhoneInput
        {...form.field('phone')}
        label={t('settingsScreen:mobileNumber')}
        placeholder={t('registerScreen:phone')}
        editable={!isSending}
      />
      <Input
        {...form.textField('email')}
        label={t('loginScreen:enterEmail')}
        placeholder={t('Wallet:enterEmail')}
        keyboardType="email-address"
        autoCapitalize="none"
        editable={!isSending}
      />
      <AmountField {...form.textField('amount')} editable={!isSending} />
    </TopUpPage>
  );
}
