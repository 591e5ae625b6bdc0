/*
 * Lays out the Miza top-up: a voucher field, a code field with its own button to ask for the code,
 * and the amount. It keeps no state; the form, the deposit and both handlers come in as props.
 */
import type { Form } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { AmountField } from '../components/AmountField';
import { CodeField } from '../components/CodeField';
import { ProviderLogo } from '../components/ProviderLogo';
import { SendButton } from '../components/SendButton';
import { TopUpPage } from '../components/TopUpPage';
import { VoucherField } from '../components/VoucherField';
import type { TopUp } from '../hooks/useTopUp';

interface AddCreditMizaProps {
  form: Form<{ rechargeCode: string; codePin: string; amount: string }>;
  /**
   * Goes to the page frame whole, so that an earlier top-up still in doubt can be shown there.
   */
  deposit: TopUp;
  isSending: boolean;
  isAskingCode: boolean;
  sendOtp: () => void;
  handleTopUp: () => void;
}

export function AddCreditMiza({
  form,
  deposit,
  isSending,
  isAskingCode,
  sendOtp,
  handleTopUp,
}: AddCreditMizaProps) {
  // While a code is being asked for, the send button is disabled but the fields stay open. While
  // the deposit is being sent, the three fields are locked.
  return (
    <TopUpPage
      head={<ProviderLogo name="miza" />}
      topUp={deposit}
      footer={<SendButton isSending={isSending} disabled={isAskingCode} onPress={handleTopUp} />}
    >
      <VoucherField {...form.textField('rechargeCode')} editable={!isSending} />
      <CodeField
        {...form.textField('codePin')}
        editable={!isSending}
        ask={{ text: t('Wallet:sendOtp'), loading: isAskingCode, disabled: isAskingCode, onPress: sendOtp }}
      />
      <AmountField {...form.textField('amount')} editable={!isSending} />
    </TopUpPage>
  );
}
