import { Input, type InputProps } from '@/components/Input';
import { t } from '@/foundation/i18n';

/**
 * `field` is spread last, so a caller can override any of these defaults.
 */
export const VoucherField = (field: InputProps) => (
  <Input
    label={t('Wallet:voucher')}
    placeholder={t('Wallet:enterVoucher')}
    keyboardType="number-pad"
    autoComplete="off"
    {...field}
  />
);
