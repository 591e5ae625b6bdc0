/*
 * Leads the user through password recovery inside one dialog. The number goes from the form to
 * `proof.start`, the proof then switches to the code step, and a verified code yields a proved
 * number that opens the new-password step. No step counter exists: each render works out the step
 * from `proved` and `proof.isOnCodeStep`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Dialog } from '@/components/Dialog';
import { emptyPhone, phoneError, PhoneInput } from '@/components/PhoneInput';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { usePhoneProof, type ProvedNumber } from '../hooks/usePhoneProof';
import { CodeBoxes } from './CodeBoxes';
import { FieldPanel } from './FieldPanel';
import { RecoveryStep } from './RecoveryStep';
import { ResendRow } from './ResendRow';
import { ResetPasswordStep } from './ResetPasswordStep';

interface ForgotPasswordModalProps {
  visible: boolean;
  onHide: () => void;
}

/** The password recovery: number, code, new password. Each opening starts afresh. */
export function ForgotPasswordModal({ visible, onHide }: ForgotPasswordModalProps) {
  // The state of the recovery sits in RecoverySteps, below the Dialog, so it lasts just as long as
  // the Dialog keeps that child mounted. Moving those hooks up here would carry an old number or
  // code into the next opening.
  return (
    <Dialog
      sheet
      ignoreBackdrop
      visible={visible}
      label={t('loginScreen:forgetPassword')}
      onDismiss={onHide}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      <RecoverySteps onClose={onHide} />
    </Dialog>
  );
}

function RecoverySteps({ onClose }: { onClose: () => void }) {
  const [proved, setProved] = useState<ProvedNumber>();
  const form = useForm({ phone: emptyPhone('LY') }, ({ phone }) => ({ phone: phoneError(phone) }));
  const proof = usePhoneProof({
    purpose: 'recovery',
    // The message of a refusal is put on the phone field, the same place where the form's own
    // check shows its error.
    onRefused: (message) => form.refuse('phone', message),
    onProved: setProved,
  });
  // The button and the keyboard's submit key share this path, and the proof receives the number in
  // its `international` form.
  const send = () => form.submit(({ phone }) => proof.start(phone.international));

  // This test comes before the code step, so once a number is proved the last step stays, whatever
  // the proof hook reports afterwards. Nothing here clears `proved` again.
  if (proved) return <ResetPasswordStep proved={proved} onClose={onClose} />;
  if (proof.isOnCodeStep) {
    return (
      <RecoveryStep
        title={t('forgotPassword:sixDigits')}
        subtitle={t('forgotPassword:verifyCode')}
        buttonText={t('forgotPassword:verifyCode')}
        busy={proof.isBusy}
        onSubmit={proof.handleVerifyCode}
        onClose={onClose}
        footer={<ResendRow proof={proof} disabled={proof.isBusy} />}
      >
        <CodeBoxes
          code={proof.code}
          error={proof.codeError}
          onChange={proof.setCode}
          onSubmit={proof.handleVerifyCode}
        />
      </RecoveryStep>
    );
  }
  return (
    <RecoveryStep
      title={t('loginScreen:forgetPassword')}
      subtitle={t('forgotPassword:enterMobile')}
      buttonText={t('forgotPassword:sendCode')}
      busy={proof.isBusy}
      onSubmit={send}
      onClose={onClose}
    >
      <FieldPanel>
        <PhoneInput
          {...form.field('phone')}
          label={t('settingsScreen:mobileNumber')}
          placeholder={t('settingsScreen:mobileNumber')}
          editable={!proof.isBusy}
          onSubmitEditing={send}
        />
      </FieldPanel>
    </RecoveryStep>
  );
}

const styles = StyleSheet.create({
  sheet: { height: 500 },
  content: { flexGrow: 1 },
});
