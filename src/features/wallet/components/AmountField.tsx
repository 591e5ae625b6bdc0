import { Input, type InputProps } from '@/components/Input';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';

/** Shows its currency: the Libyan providers take whole dinars, a card takes dollars. */
export const AmountField = ({ inDollars, ...field }: InputProps & { inDollars?: boolean }) => (
  <Input
    label={t('Wallet:amount')}
    placeholder={t('Wallet:enterAmount')}
    keyboardType={inDollars ? 'decimal-pad' : 'number-pad'}
    right={<Text h5>{inDollars ? '$' : t('Wallet:libyanDinarSymbol')}</Text>}
    {...field}
  />
);
