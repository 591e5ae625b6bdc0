import { useStore } from 'react-redux';
import { hasAnyUnsavedWords } from '@/features/clinicalNotes/shared/hasAnyUnsavedWords';
import { t, type TranslationKey } from '@/foundation/i18n';
import { alert } from '@/platform/alert';
import type { RootState } from '@/store/rootReducer';

/** What has not reached anybody yet, and ends with the session or a restart of the app. */
const LOSSES: [text: TranslationKey, isIn: (state: RootState) => boolean][] = [
  ['chat:unsentWillBeLost', ({ openChatsReducer }) => openChatsReducer.unsent.length > 0],
  [
    'healthRecords:changeWillBeLost',
    ({ RecordChangesReducer }) => Object.values(RecordChangesReducer).some((changes) => changes > 0),
  ],
  ['AppointmentDetails:wordsWillBeLost', ({ DraftsReducer }) => hasAnyUnsavedWords(DraftsReducer)],
];

/** Goes on at once, unless something would be lost by it. */
export function useAskBeforeLoss() {
  const { getState } = useStore<RootState>();
  return (label: TranslationKey, goOn: () => void) => {
    const losses = LOSSES.filter(([, isIn]) => isIn(getState())).map(([text]) => t(text));
    if (losses.length === 0) return goOn();
    alert(t('Alert:warning'), losses.join('\n\n'), [
      { text: t('Alert:cancel'), style: 'cancel' },
      { text: t(label), style: 'destructive', onPress: goOn },
    ]);
  };
}
