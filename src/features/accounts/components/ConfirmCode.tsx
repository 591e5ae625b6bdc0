/*
 * Draws the SMS code step as a card with the digit boxes, the verify and back buttons, and the
 * resend row. The code, its error and the countdown live in the proof object that the parent hands
 * in, so this component stores nothing itself. One flag locks both buttons, the back handling and
 * the resend row together.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { useStepsOnBack } from '@/components/useStepsOnBack';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { PhoneProof } from '../hooks/usePhoneProof';
import { CodeBoxes } from './CodeBoxes';
import { FormCard } from './FormCard';
import { ResendRow } from './ResendRow';

interface ConfirmCodeProps {
  confrimCodeProps: PhoneProof;
  setShowConfirmCodeModal: (show: boolean) => void;
  /** The request that uses the proof is under way. */
  loading?: boolean;
}

/** The step at which the user enters the code from the SMS. */
export function ConfirmCode({
  confrimCodeProps: proof,
  setShowConfirmCodeModal,
  loading = false,
}: ConfirmCodeProps) {
  // The proof's own work and the later request that uses it are separate waits, and either one
  // locks the step.
  const disabled = loading || proof.isBusy;
  // The boxes call this on submit without passing through the disabled button, so the lock is
  // checked here again: while `disabled` is true, `||` stops before the code is verified.
  const verify = () => void (disabled || proof.handleVerifyCode());
  const goBack = () => setShowConfirmCodeModal(false);
  useStepsOnBack({ stepBack: goBack, locked: disabled });

  return (
    <FormCard>
      <Text h1 bold ternary center role="heading">
        {t('registerScreen:sixDigits')}
      </Text>
      <CodeBoxes code={proof.code} error={proof.codeError} onChange={proof.setCode} onSubmit={verify} />
      <View style={styles.buttons}>
        <Button
          secondary
          main
          text={t('registerScreen:verifyCode')}
          loading={loading || proof.isVerifyLoading}
          disabled={disabled}
          onPress={verify}
        />
        <Button secondary outline text={t('registerScreen:back')} disabled={disabled} onPress={goBack} />
      </View>
      <ResendRow proof={proof} disabled={disabled} />
    </FormCard>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: SIZES.BASE * 0.75 },
});
