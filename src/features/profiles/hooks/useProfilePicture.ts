/*
 * Gives a screen the two writes of a profile picture, an upload and a removal, with their toasts
 * and busy flags. The caller passes the operations and the error texts, so the doctor's and the
 * patient's screens share this code. An upload goes out as soon as it is asked for, while a
 * removal has to be confirmed in an alert first.
 */
import { ownFailureText } from '@/foundation/api';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { Operation } from '@/foundation/request';
import { alert } from '@/platform/alert';
import { useWrite } from '@/store/useWrite';
import type { ProfileImageUpload } from '../state/profileImage';
import { useIsWriting } from './useIsWriting';

interface PictureWrites<Fresh> {
  upload: Operation<ProfileImageUpload, Fresh>;
  uploadError: TranslationKey;
  remove: Operation<void, Fresh>;
  removeError: TranslationKey;
}

export type PictureActions = ReturnType<typeof useProfilePicture>;

export function useProfilePicture<Fresh>({ upload, uploadError, remove, removeError }: PictureWrites<Fresh>) {
  const uploading = useWrite(upload, {
    successText: t('settingsScreen:imageUpdateSucess'),
    errorText: (failure) => ownFailureText(failure, uploadError),
  });
  const removing = useWrite(remove, {
    successText: t('settingsScreen:profileImageRemoved'),
    errorText: (failure) => ownFailureText(failure, removeError),
  });

  // Cancel has no `onPress`, so `removing.send` is reached only through the confirm button.
  const confirmRemoval = () =>
    alert(t('settingsScreen:warning'), t('settingsScreen:sureToRemove'), [
      { text: t('AppointmentDetails:cancel'), style: 'cancel' },
      { text: t('AppointmentDetails:confirm'), style: 'destructive', onPress: () => removing.send() },
    ]);

  // Both flags are looked up in the store by the operation's request type.
  return {
    upload: uploading.send,
    confirmRemoval,
    isUploading: useIsWriting(upload),
    isRemoving: useIsWriting(remove),
  };
}
