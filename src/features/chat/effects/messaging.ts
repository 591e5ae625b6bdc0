import type { SagaIterator } from 'redux-saga';
import { call, put, takeEvery } from 'redux-saga/effects';
import { handle, perform, type Outcome } from '@/foundation/request';
import type { ChatMessage } from '@/records';
import { chatTime } from '../state/chatTime';
import { chatHandler, messagePage, sending } from '../state/messaging';
import { pageAnswered, sendingFailed } from '../state/openChats';
import { takeMessage } from './chatEvents';

export function* watchFetchAllMessages(): SagaIterator {
  yield takeEvery(messagePage.types.request, function* (request: ReturnType<typeof messagePage.request>) {
    const outcome: Outcome<ChatMessage[]> | undefined = yield call(() => perform(messagePage, request));
    yield put(pageAnswered({ query: request.payload.query, page: outcome?.ok ? outcome.data : undefined }));
  });
}

export function* watchSendTextMessage(): SagaIterator {
  yield takeEvery(sending.types.request, function* (request: ReturnType<typeof sending.request>) {
    const outcome: Outcome<ChatMessage> | undefined = yield call(() =>
      perform(sending, request, { then: takeMessage }),
    );
    if (outcome?.ok) return;
    yield put(sendingFailed(request.payload.key));
    // The chat time may have run out.
    yield put(chatTime.outdated());
  });
}

export const watchCreateChatHandler = () => handle(chatHandler);
