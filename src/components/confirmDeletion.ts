import { t, type TranslationKey } from '@/foundation/i18n';
import { alert } from '@/platform/alert';

/** For a list's delete buttons and their like, where a slip of the finger would lose a record. */
export const confirmDeletion = (question: TranslationKey, yes: TranslationKey, onPress: () => void) =>
  alert(t('Alert:warning'), t(question), [
    { text: t('Alert:cancel'), style: 'cancel' },
    { text: t(yes), style: 'destructive', onPress },
  ]);
