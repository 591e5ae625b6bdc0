import { t } from '@/foundation/i18n';
import { alert } from '@/platform/alert';

/** Closes a dialog and says so: the doctor may have pressed the back key by accident, while patients wait. */
export const closeByBackKey = (close: () => void) => () => {
  close();
  alert(t('OnboardingWizard:ModalClosed'));
};
