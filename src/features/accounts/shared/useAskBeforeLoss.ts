import { useStore } from 'react-redux';
import { typedIn } from '@/foundation/forms/DraftsReducer';
import type { TranslationKey } from '@/foundation/i18n';
import type { RootState } from '@/store/rootReducer';
import { askWhether } from './askWhether';

type Loss = [text: TranslationKey, isIn: (state: RootState) => boolean];

const RECORD_CHANGES: Loss = [
  'healthRecords:changeWillBeLost',
  ({ RecordChangesReducer }) => Object.values(RecordChangesReducer).some((changes) => changes > 0),
];

const LOSSES: Record<'restart' | 'signOut', Loss[]> = {
  /** What is typed comes back after it, and so do the texts of a chat. */
  restart: [
    ['chat:unsentWillBeLost', ({ openChatsReducer }) => openChatsReducer.unsent.some(({ file }) => file)],
    RECORD_CHANGES,
  ],
  signOut: [
    ['chat:unsentWillBeLost', ({ openChatsReducer }) => openChatsReducer.unsent.length > 0],
    RECORD_CHANGES,
    ['Generic:wordsWillBeLost', ({ DraftsReducer }) => typedIn(DraftsReducer).length > 0],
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
