import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button, type ButtonProps } from '@/components/Button';
import { Input, type InputProps } from '@/components/Input';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';

interface CodeFieldProps extends InputProps {
  /** The button that asks for the code. */
  ask: Pick<ButtonProps, 'text' | 'loading' | 'disabled' | 'onPress'>;
}

/** The field for the one-time code that confirms a payment to its provider. */
export function CodeField({ ask, ...field }: CodeFieldProps) {
  return (
    <Block row style={styles.row}>
      <Block flex>
        <Input
          label={t('Wallet:otp')}
          placeholder={t('Wallet:enterOtp')}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          {...field}
        />
      </Block>
      <Button white width="42%" height={SIZES.INPUT_HEIGHT} style={styles.button} {...ask} />
    </Block>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', gap: SIZES.BASE / 2 },
  // Level with the field, below its label.
  button: { marginTop: SIZES.BASE * 1.45 },
});
