import { t } from '@/foundation/i18n';
import { alert } from '@/platform/alert';

/** For a dialog that the doctor may have closed by accident, while patients wait. */
export const closeByBackKey = (close: () => void) => () => {
  close();
  alert(t('OnboardingWizard:ModalClosed'));
};
