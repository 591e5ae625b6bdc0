import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { showToast } from '@/components/Toast';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { changePasswordAction, changePasswordUpdateSuccessOrErrorToggleAction } from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';
import { useOutcome } from '@/store/useOutcome';
import { useOwnProfile } from '../hooks/useOwnProfile';
import { noNewPassword, passwordChangeErrors } from '../rules/newPassword';
import { isWrongOldPassword } from '../state/changePassword';
import { ChangePassword } from './ChangePassword';

export function ChangePasswordScreen({ navigation }: ScreenProps<'ChangePassword'>) {
  const dispatch = useDispatch();
  const change = useAppSelector((state) => state.UserChangePasswordReducer);
  const { profile, reloadProfile } = useOwnProfile();
  const form = useForm({ oldPassword: '', ...noNewPassword }, passwordChangeErrors);
  // An outcome that arrived after an earlier visit was left is not this one's.
  const [hasSent, setHasSent] = useState(false);

  useOutcome({
    ...change,
    mine: hasSent,
    toggle: changePasswordUpdateSuccessOrErrorToggleAction,
    onSuccess() {
      showToast('success', t('changePassword:passwordUpdated'));
      navigation.popTo('Settings');
    },
    onError() {
      const failure = change.changePasswordError;
      showToast('error', isWrongOldPassword(failure) ? t('changePassword:invalidOldPass') : failure);
    },
  });

  function save() {
    if (change.isLoading) return;
    form.submit(({ oldPassword, password }) => {
      if (!profile) {
        // The request needs the account's id; the next try will have it.
        reloadProfile();
        return showToast('error', t('Generic:error'));
      }
      dispatch(changePasswordAction({ newPassword: password, oldPassword, userId: profile.user.id }));
      setHasSent(true);
    });
  }

  return (
    <GlobalWrapper scroll>
      <ChangePassword form={form} isLoading={change.isLoading} onSave={save} />
    </GlobalWrapper>
  );
}
