import { ProfileImgModal, type ProfileImgModalProps } from '@/components/ProfileImgModal';
import { t } from '@/foundation/i18n';

/** "Upload" in this dialog only hands the picture to the certificate's form, which sends it when the user saves. */
export const CertificationImageModal = (
  props: Pick<ProfileImgModalProps, 'visible' | 'onHide' | 'handleUploadImage'>,
) => <ProfileImgModal {...props} ignoreBackKey document={t('professionalProfile:certificatePicture')} />;
