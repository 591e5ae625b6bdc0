import { useStore } from 'react-redux';
import { hasAnyUnsavedWords } from '@/features/clinicalNotes/shared/hasAnyUnsavedWords';
import { t, type TranslationKey } from '@/foundation/i18n';
import { alert } from '@/platform/alert';
import type { RootState } from '@/store/rootReducer';

/** What has not reached anybody yet, and ends with the session or a restart of the app. */
function lossIn({
  openChatsReducer,
  RecordChangesReducer,
  DraftsReducer,
}: RootState): TranslationKey | undefined {
  if (openChatsReducer.unsent.length > 0) return 'chat:unsentWillBeLost';
  if (Object.values(RecordChangesReducer).some((changes) => changes > 0))
    return 'healthRecords:changeWillBeLost';
  if (hasAnyUnsavedWords(DraftsReducer)) return 'AppointmentDetails:wordsWillBeLost';
  return undefined;
}

/** Goes on at once, unless something would be lost by it. */
export function useAskBeforeLoss() {
  const { getState } = useStore<RootState>();
  return (label: TranslationKey, goOn: () => void) => {
    const loss = lossIn(getState());
    if (!loss) return goOn();
    alert(t('Alert:warning'), t(loss), [
      { text: t('Alert:cancel'), style: 'cancel' },
      { text: t(label), style: 'destructive', onPress: goOn },
    ]);
  };
}
