import { buffers, eventChannel, type SagaIterator } from 'redux-saga';
import { call, select, take } from 'redux-saga/effects';
import { endLastPushes } from '@/foundation/api/AuthApi';
import { chat } from '@/platform/chat';
import { push } from '@/platform/push';
import type { RootState } from '@/store/rootReducer';

/** The chat works without pushes too. */
export function* registerForPushes(): SagaIterator {
  try {
    // The token that the last session has left may be about to end.
    yield call(endLastPushes);
    yield call(chat.registerPushToken);
    yield call(chat.askForAllPushes);
  } catch {
    console.warn('The chat pushes were not registered');
  }
}

/** The chat service knows the device by its push token, which can change at any time. */
export function* followPushToken(): SagaIterator {
  const tokens = eventChannel<string>(push.onTokenRefresh, buffers.sliding(1));
  try {
    for (;;) {
      yield take(tokens);
      if (yield select((state: RootState) => state.sendbirdAuthReducer.sendbirdUser))
        yield call(registerForPushes);
    }
  } finally {
    tokens.close();
  }
}
