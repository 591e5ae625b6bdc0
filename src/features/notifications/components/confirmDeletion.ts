import { t, type TranslationKey } from '@/foundation/i18n';
import { alert } from '@/platform/alert';

/** A slip of the finger would lose a notification, or all of them. */
export const confirmDeletion = (question: TranslationKey, yes: TranslationKey, onPress: () => void) =>
  alert(t('Alert:warning'), t(question), [
    { text: t('Alert:cancel'), style: 'cancel' },
    { text: t(yes), style: 'destructive', onPress },
  ]);
