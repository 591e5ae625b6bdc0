import type { AppStateStatus } from 'react-native';
import type { EventChannel, SagaIterator } from 'redux-saga';
import { call, debounce, fork, put, select, take } from 'redux-saga/effects';
import { sending } from '@/features/chat/state/messaging';
import { discardUnsent } from '@/features/chat/state/openChats';
import { appStates } from '@/foundation/appStates';
import { keepDraft, type Drafts } from '@/foundation/forms/DraftsReducer';
import { keptDrafts } from '@/foundation/storage/keptDrafts';
import { sessionOwner } from '@/foundation/storage/sessionOwner';
import type { RootState } from '@/store/rootReducer';
import { LOGOUT_USER } from '../state/LoginActionTypes';
import { setIsLoggedInTrue, type endSession } from '../state/sessionActions';

/** After the last key. */
const PAUSE_MS = 700;

/** A message that no chat has taken yet stands in its field after a restart. */
function draftsIn({ DraftsReducer, openChatsReducer }: RootState): Drafts {
  const drafts = { ...DraftsReducer };
  for (const { channel, textMessage } of [...openChatsReducer.unsent].reverse()) {
    const key = `message in ${channel.url}`;
    if (textMessage) drafts[key] = [textMessage, drafts[key]].filter(Boolean).join('\n');
  }
  return drafts;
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
  const kept: Drafts = yield call(keptDrafts.of, owner);
  const typedSince: Drafts = yield select(draftsIn);
  for (const [key, value] of Object.entries(kept))
    if (typedSince[key] === undefined) yield put(keepDraft({ key, value }));

  function* keep(): SagaIterator {
    yield call(keptDrafts.set, owner!, yield select(draftsIn));
  }
  yield debounce(PAUSE_MS, [keepDraft.type, sending.types.success, discardUnsent.type], keep);
  yield fork(whenLeft, keep);
  const { isForced }: Partial<ReturnType<typeof endSession>> = yield take(LOGOUT_USER);
  // Who signs out by hand was asked, and has thrown it away.
  if (isForced) yield call(keep);
  else yield call(keptDrafts.set, owner, {});
}
