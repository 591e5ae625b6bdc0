import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { showToast } from '@/components/Toast';
import { failureText } from '@/foundation/api';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { useAppSelector } from '@/store/useAppSelector';
import { useOutcome } from '@/store/useOutcome';
import type { ProvedNumber } from '../hooks/usePhoneProof';
import { newPasswordError, noNewPassword } from '../rules/newPassword';
import { resetPassFinalAction, resetPassFinalSuccessAndErrorToggleAction } from '../state/resetPassFinal';
import { FieldPanel } from './FieldPanel';
import { NewPasswordFields } from './NewPasswordFields';
import { RecoveryStep } from './RecoveryStep';

interface ResetPasswordStepProps {
  proved: ProvedNumber;
  onClose: () => void;
}

/** The last step of the password recovery. */
export function ResetPasswordStep({ proved, onClose }: ResetPasswordStepProps) {
  const dispatch = useDispatch();
  const reset = useAppSelector((state) => state.resetPassFinalReducer);
  // The outcome of a reset whose sheet was closed before the answer came is not this one's.
  const [hasSent, setHasSent] = useState(false);
  const form = useForm({ newPassword: noNewPassword }, ({ newPassword }) => ({
    newPassword: newPasswordError(newPassword),
  }));

  useOutcome({
    success: reset.pass_success,
    error: reset.pass_error,
    mine: hasSent,
    toggle: resetPassFinalSuccessAndErrorToggleAction,
    onSuccess() {
      showToast('success', t('forgotPassword:passwordUpdated'));
      onClose();
    },
    onError: () => showToast('error', failureText(reset.pass_responseError, 'forgotPassword:error')),
  });

  function save() {
    if (reset.isLoading) return;
    form.submit(({ newPassword }) => {
      const data = {
        phoneAuthToken: proved.token,
        resetPhoneNumber: proved.phoneNumber,
        newPassword: newPassword.password,
      };
      dispatch(resetPassFinalAction({ data, key: 'phoneNumber' }));
      setHasSent(true);
    });
  }

  return (
    <RecoveryStep
      title={t('forgotPassword:resetPassword')}
      subtitle={t('forgotPassword:pleaseResetPassword')}
      buttonText={t('forgotPassword:resetPassword')}
      busy={reset.isLoading}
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
