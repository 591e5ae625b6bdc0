import { GlobalWrapper } from '@/components/GlobalWrapper';
import { useOwnProfile } from '@/features/profiles/shared/useOwnProfile';
import { useLeavePage } from '@/components/useLeavePage';
import { failureText } from '@/foundation/api';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { useWrite } from '@/store/useWrite';
import { noNewPassword, passwordChangeErrors } from '../rules/newPassword';
import { changePassword, isWrongOldPassword } from '../state/changePassword';
import { ChangePassword } from './ChangePassword';

export function ChangePasswordScreen() {
  const leave = useLeavePage('Settings');
  const profile = useOwnProfile();
  const form = useForm({ oldPassword: '', ...noNewPassword }, passwordChangeErrors);
  const change = useWrite(changePassword, {
    successText: ({ byEarlierTry }) =>
      t(byEarlierTry ? 'changePassword:changedByEarlierTry' : 'changePassword:passwordUpdated'),
    errorText: (failure) =>
      isWrongOldPassword(failure) ? t('changePassword:invalidOldPass') : failureText(failure),
    onSuccess: leave,
  });

  function save() {
    form.submit(({ oldPassword, password }) => {
      if (!profile.data) {
        // The request needs the account's id from the profile. We read that again, so that the next try has it.
        profile.reload();
        return showToast('error', t('Generic:error'));
      }
      const { id, phoneNumber } = profile.data.user;
      change.send({ newPassword: password, oldPassword, userId: id, phoneNumber });
    });
  }

  return (
    <GlobalWrapper scroll>
      <ChangePassword form={form} isLoading={change.busy} onSave={save} />
    </GlobalWrapper>
  );
}
