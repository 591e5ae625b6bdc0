import { t } from '@/foundation/i18n';
import { alert } from '@/platform/alert';

/** Where a button stands for what cannot be done yet. */
export const tellComingSoon = () =>
  alert(t('appointmentCard:featureSoon'), t('appointmentCard:incon'), [{ text: t('changePhone:ok') }], {
    cancelable: false,
  });
