import { ProfileImgModal, type ProfileImgModalProps } from '@/components/ProfileImgModal';
import { t } from '@/foundation/i18n';

/** Its "Upload" only hands the picture to the form, which sends it when it is saved. */
export const CertificationImageModal = (
  props: Pick<ProfileImgModalProps, 'visible' | 'onHide' | 'handleUploadImage'>,
) => <ProfileImgModal {...props} ignoreBackKey document={t('professionalProfile:certificatePicture')} />;
