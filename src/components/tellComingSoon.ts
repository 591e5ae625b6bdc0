import { t } from '@/foundation/i18n';
import { alert } from '@/platform/alert';

/** Answers a button whose feature does not exist yet. */
export const tellComingSoon = () =>
  alert(t('appointmentCard:featureSoon'), t('appointmentCard:incon'), [{ text: t('changePhone:ok') }], {
    cancelable: false,
  });
