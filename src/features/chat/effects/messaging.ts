import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { t } from '@/foundation/i18n';
import { handle, perform, type Handlers, type Outcome } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import type { ChatMessage } from '@/records';
import { chatTime } from '../state/chatTime';
import { chatHandler, messagePage, sending } from '../state/messaging';
import { pageAnswered, sendingFailed, shownChat } from '../state/openChats';
import { takeMessage } from './chatEvents';

function* loadPage(request: ReturnType<typeof messagePage.request>): SagaIterator {
  const outcome: Outcome<ChatMessage[]> | undefined = yield call(() => perform(messagePage, request));
  yield put(pageAnswered({ query: request.payload.query, page: outcome?.ok ? outcome.data : undefined }));
}

function* send(request: ReturnType<typeof sending.request>): SagaIterator {
  const outcome: Outcome<ChatMessage> | undefined = yield call(() =>
    perform(sending, request, { then: takeMessage }),
  );
  if (outcome?.ok) return;
  yield put(sendingFailed(request.payload.key));
  const shown: string | null = yield select(shownChat);
  if (shown !== request.payload.channel.url)
    showToast('error', t('chat:failedElsewhere'), { ofElsewhere: true });
  // The service may have refused the message because the chat time has run out.
  yield put(chatTime.outdated());
}

export const messaging: Handlers = [
  { types: [messagePage.types.request], work: loadPage },
  { types: [sending.types.request], work: send },
  handle(chatHandler),
];
