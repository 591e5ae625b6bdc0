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
  /** Typed words and unsent chat texts come back after a restart, but a picked file does not. */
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

/** Gives a function that asks the user before a restart or a sign-out, if it would lose something. */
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
