import { useStore } from 'react-redux';
import { typedIn } from '@/foundation/forms/DraftsReducer';
import type { TranslationKey } from '@/foundation/i18n';
import type { RootState } from '@/store/rootReducer';
import { askWhether } from './askWhether';

type Loss = [text: TranslationKey, isIn: (state: RootState) => boolean];

/** What has not reached anybody yet. */
const ON_ITS_WAY: Loss[] = [
  ['chat:unsentWillBeLost', ({ openChatsReducer }) => openChatsReducer.unsent.length > 0],
  [
    'healthRecords:changeWillBeLost',
    ({ RecordChangesReducer }) => Object.values(RecordChangesReducer).some((changes) => changes > 0),
  ],
];

const LOSSES = {
  /** What is typed comes back after it. */
  restart: ON_ITS_WAY,
  signOut: [
    ...ON_ITS_WAY,
    ['Generic:wordsWillBeLost', ({ DraftsReducer }: RootState) => typedIn(DraftsReducer).length > 0] as Loss,
  ],
};

/** Asks before a step that would lose something. */
export function useAskBeforeLoss(step: keyof typeof LOSSES) {
  const { getState } = useStore<RootState>();
  return (label: TranslationKey, goOn: () => void) => {
    const losses = LOSSES[step].filter(([, isIn]) => isIn(getState()));
    askWhether(
      losses.map(([text]) => text),
      label,
      goOn,
    );
  };
}
