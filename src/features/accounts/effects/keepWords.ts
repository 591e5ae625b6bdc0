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

/** After the last key. */
const PAUSE_MS = 700;

const UNSENT = 'unsent messages';

/** What was typed, and the chat messages that could not be sent. A picked file does not outlive the app. */
function wordsIn({ DraftsReducer, openChatsReducer }: RootState): Drafts {
  const unsent = openChatsReducer.unsent.filter(({ file }) => !file);
  return { ...DraftsReducer, [UNSENT]: unsent.length > 0 ? unsent : undefined };
}

/** In the background no pause ends, and the system may end the app. */
function* whenLeft(keep: () => SagaIterator): SagaIterator {
  const states: EventChannel<AppStateStatus> = yield call(appStates);
  try {
    for (;;) if ((yield take(states)) !== 'active') yield call(keep);
  } finally {
    states.close();
  }
}

/** Brings back what the owner of the session had typed, and keeps what is typed in it. */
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
  // Who signs out by hand was asked, and has thrown it away.
  if (isForced) yield call(keep);
  else yield call(keptDrafts.set, owner, {});
}
