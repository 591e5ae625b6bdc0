import { t, type TranslationKey } from '@/foundation/i18n';
import { alert } from '@/platform/alert';

/** Asks before something is deleted, since the press may have been a slip of the finger. */
export const confirmDeletion = (question: TranslationKey, yes: TranslationKey, onPress: () => void) =>
  alert(t('Alert:warning'), t(question), [
    { text: t('Alert:cancel'), style: 'cancel' },
    { text: t(yes), style: 'destructive', onPress },
  ]);
