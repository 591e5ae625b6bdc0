import type { AppStateStatus } from 'react-native';
import type { EventChannel, SagaIterator } from 'redux-saga';
import { call, debounce, fork, put, select, take } from 'redux-saga/effects';
import { sending } from '@/features/chat/state/messaging';
import { discardUnsent, unsentRestored, type UnsentMessage } from '@/features/chat/state/openChats';
import { appStates } from '@/foundation/appStates';
import { keepDraft, type Drafts } from '@/foundation/forms/DraftsReducer';
import { keptDrafts } from '@/foundation/storage/keptDrafts';
import { sessionOwner } from '@/foundation/storage/sessionOwner';
import type { RootState } from '@/store/rootReducer';
import { LOGOUT_USER } from '../state/LoginActionTypes';
import { setIsLoggedInTrue, type endSession } from '../state/sessionActions';

/** How long somebody must stop typing before his words are stored. */
const PAUSE_MS = 700;

const UNSENT = 'unsent messages';

/** The typed drafts and the unsent chat messages, but for those with a file, which does not outlive the app. */
function wordsIn({ DraftsReducer, openChatsReducer }: RootState): Drafts {
  const unsent = openChatsReducer.unsent.filter(({ file }) => !file);
  return { ...DraftsReducer, [UNSENT]: unsent.length > 0 ? unsent : undefined };
}

/** Stores the words as soon as the app goes to the background, where the system may end it at any time. */
function* whenLeft(keep: () => SagaIterator): SagaIterator {
  const states: EventChannel<AppStateStatus> = yield call(appStates);
  try {
    for (;;) if ((yield take(states)) !== 'active') yield call(keep);
  } finally {
    states.close();
  }
}

/** Brings back what the owner of the session had typed, and stores what he types from now on. */
export function* keepWords(): SagaIterator {
  yield take(setIsLoggedInTrue.type);
  const owner: string | undefined = yield call(() => sessionOwner().catch(() => undefined));
  if (!owner) return;
  const { [UNSENT]: unsent, ...kept }: Drafts = yield call(keptDrafts.of, owner);
  if (unsent) yield put(unsentRestored(unsent as UnsentMessage[]));
  const typedSince: Drafts = yield select(wordsIn);
  for (const [key, value] of Object.entries(kept))
    if (typedSince[key] === undefined) yield put(keepDraft({ key, value }));

  function* keep(): SagaIterator {
    yield call(keptDrafts.set, owner!, yield select(wordsIn));
  }
  yield debounce(PAUSE_MS, [keepDraft.type, sending.types.success, discardUnsent.type], keep);
  yield fork(whenLeft, keep);
  const { isForced }: Partial<ReturnType<typeof endSession>> = yield take(LOGOUT_USER);
  // A user who signs out by hand was asked first, and has agreed to lose his words.
  if (isForced) yield call(keep);
  else yield call(keptDrafts.set, owner, {});
}
