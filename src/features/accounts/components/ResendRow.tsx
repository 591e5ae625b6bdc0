/*
 * Shows the proof's countdown while it is above zero, and a resend button when the proof permits
 * one. No timer runs here.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { PhoneProof } from '../hooks/usePhoneProof';

/** The seconds until another SMS may be asked for, then the button that does it. */
export function ResendRow({ proof, disabled }: { proof: PhoneProof; disabled: boolean }) {
  // The two conditions are read separately, so the row can also be empty. The no-break space keeps
  // the seconds on the same line as the last word before them.
  return (
    <View style={styles.row}>
      {proof.timer > 0 && <Text h4 center>{`${t('registerScreen:notReceive')}\u00a0${proof.timer}`}</Text>}
      {proof.canResendCode && (
        <Button
          small
          outline
          secondary
          width="60%"
          text={t('registerScreen:resendCode')}
          loading={proof.isSendCodeLoading}
          disabled={disabled}
          onPress={proof.resendCode}
        />
      )}
    </View>
  );
}

/**
 * The minimum height holds the row's place, so the form does not jump when the countdown gives way
 * to the button.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: SIZES.TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
