import { buffers, eventChannel, type SagaIterator } from 'redux-saga';
import { call, select, take } from 'redux-saga/effects';
import { endLastPushes } from '@/foundation/api/AuthApi';
import { chat } from '@/platform/chat';
import { push } from '@/platform/push';
import type { RootState } from '@/store/rootReducer';

/** Registers the phone for the chat's push notifications. If that fails, the chat works without them. */
export function* registerForPushes(): SagaIterator {
  try {
    // The last session may have left its push token to be replaced. We wait for that, and register the new one.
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
