/*
 * Draws the page for topping up with a voucher and keeps no state of its own. The typed voucher
 * lives in the form, the progress and outcome of the top-up arrive through deposit, and the two
 * buttons hand their presses back to the caller. While isSending is set the field cannot be
 * edited, so the voucher does not change under a running request.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { IconButton } from '@/components/IconButton';
import { Text } from '@/components/Text';
import type { Form } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import { ProviderLogo } from '../components/ProviderLogo';
import { SendButton } from '../components/SendButton';
import { TopUpPage } from '../components/TopUpPage';
import { VoucherField } from '../components/VoucherField';
import type { TopUp } from '../hooks/useTopUp';

interface AddCreditiCashProps {
  form: Form<{ voucher: string }>;
  /**
   * Handed on whole to TopUpPage. Nothing is read from it here, which is why isSending comes as a
   * prop of its own.
   */
  deposit: TopUp;
  isSending: boolean;
  handleTopUp: () => void;
  openMap: () => void;
}

export function AddCreditiCash({ form, deposit, isSending, handleTopUp, openMap }: AddCreditiCashProps) {
  return (
    <TopUpPage
      head={<ProviderLogo name="iCash" />}
      topUp={deposit}
      footer={<SendButton isSending={isSending} onPress={handleTopUp} />}
    >
      <VoucherField {...form.textField('voucher')} editable={!isSending} />
      <Block row style={styles.note}>
        <Text h4 left style={styles.words}>
          {t('Wallet:icashMessage')}
        </Text>
        <IconButton
          name="location"
          size={34}
          color={COLORS.RED}
          label={t('Wallet:salesPoints')}
          onPress={openMap}
        />
      </Block>
    </TopUpPage>
  );
}

/**
 * The spread of card comes first, so the alignment and gap given here win over any that it brings.
 */
const styles = StyleSheet.create({
  note: { ...card, alignItems: 'center', gap: SIZES.BASE / 2 },
  words: { flex: 1 },
});
