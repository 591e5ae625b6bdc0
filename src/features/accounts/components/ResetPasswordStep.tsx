/*
 * Takes a new password and sends it together with the token and number proved in the steps before.
 * `save` passes the form's value to the write, whose `busy` flag locks the submit button; success
 * closes the whole recovery through `onClose`.
 */
import { ownFailureText } from '@/foundation/api';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { useWrite } from '@/store/useWrite';
import type { ProvedNumber } from '../hooks/usePhoneProof';
import { newPasswordError, noNewPassword } from '../rules/newPassword';
import { resetPassFinal } from '../state/resetPassFinal';
import { FieldPanel } from './FieldPanel';
import { NewPasswordFields } from './NewPasswordFields';
import { RecoveryStep } from './RecoveryStep';

interface ResetPasswordStepProps {
  /**
   * The token and the number come from one proof and are sent as a pair.
   */
  proved: ProvedNumber;
  onClose: () => void;
}

/** The last step of the password recovery. */
export function ResetPasswordStep({ proved, onClose }: ResetPasswordStepProps) {
  const form = useForm({ newPassword: noNewPassword }, ({ newPassword }) => ({
    newPassword: newPasswordError(newPassword),
  }));
  const reset = useWrite(resetPassFinal, {
    // An answer with `byEarlierTry` set is a success as well: it gets a different text, but closes
    // the recovery in the same way.
    successText: ({ byEarlierTry }) =>
      t(byEarlierTry ? 'changePassword:changedByEarlierTry' : 'forgotPassword:passwordUpdated'),
    errorText: (failure) => ownFailureText(failure, 'forgotPassword:error'),
    onSuccess: onClose,
  });

  // Runs from the button and from the return key of the confirmation field, so both take the same
  // way through the form.
  function save() {
    form.submit(({ newPassword }) => {
      // Only the password is sent; its confirmation stays in the form.
      const data = {
        phoneAuthToken: proved.token,
        resetPhoneNumber: proved.phoneNumber,
        newPassword: newPassword.password,
      };
      reset.send({ data, key: 'phoneNumber' });
    });
  }

  return (
    <RecoveryStep
      title={t('forgotPassword:resetPassword')}
      subtitle={t('forgotPassword:pleaseResetPassword')}
      buttonText={t('forgotPassword:resetPassword')}
      busy={reset.busy}
      onSubmit={save}
      onClose={onClose}
    >
      <FieldPanel>
        <NewPasswordFields
          {...form.field('newPassword')}
          autoFocus
          label={t('resetPasswordScr:newPassword')}
          confirmationLabel={t('resetPasswordScr:confirmPassword')}
          onSubmitEditing={save}
        />
      </FieldPanel>
    </RecoveryStep>
  );
}
