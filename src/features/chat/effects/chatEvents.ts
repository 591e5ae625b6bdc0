import { buffers, eventChannel, type SagaIterator } from 'redux-saga';
import { call, put, select, take } from 'redux-saga/effects';
import { chat, type ChatEvent } from '@/platform/chat';
import type { ChatMessage } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { chatConnectionChanged } from '../state/chatSignIn';
import {
  addNewGroupChannelToList,
  channelWasRead,
  groupChannelDelete,
  openChannel,
  updateGroupChannelsList,
} from '../state/groupChannels';
import { onMessageDeleted, onMessageReceived, onMessageUpdated } from '../state/messaging';
import { typingChanged } from '../state/openChats';

/** Puts a message into the store: one that has arrived, or the user's own, once the service has it. */
export function* takeMessage(message: ChatMessage): SagaIterator {
  const ownId: string | undefined = yield select(
    (state: RootState) => state.sendbirdAuthReducer.sendbirdUser?.userId,
  );
  const { channelUrl, sender } = message;
  const isOwn = sender?.userId === ownId;
  yield put(onMessageReceived({ message }));
  yield put(updateGroupChannelsList({ channelUrl, message, isOwn }));
  if (!isOwn) yield put(typingChanged({ channelUrl, isTyping: false }));
}

function* takeEvent(told: ChatEvent): SagaIterator {
  switch (told.event) {
    case 'connection':
      return yield put(chatConnectionChanged(told.isOpen));
    case 'message':
      return yield call(takeMessage, told.message);
    case 'messageUpdated':
      return yield put(onMessageUpdated(told.message));
    case 'messageDeleted':
      return yield put(onMessageDeleted(told.messageId));
    case 'read':
      return yield put(channelWasRead(told));
    case 'typing':
      return yield put(typingChanged({ channelUrl: told.channelUrl, isTyping: told.typing }));
    case 'channelDeleted':
      return yield put(groupChannelDelete({ channelUrls: [told.channelUrl] }));
    case 'channel':
      yield put(addNewGroupChannelToList({ channels: [told.channel] }));
      // The channel may name another appointment from now on, so an open chat reads it again.
      if (yield select((state: RootState) => state.groupChannelReducer.groupChannel?.url === told.channelUrl))
        yield put(openChannel.outdated());
  }
}

/** The one listener of the chat service: screens hear of its events through the store. */
export function* followChatEvents(): SagaIterator {
  const events = eventChannel<ChatEvent>(chat.listen, buffers.expanding());
  try {
    for (;;) yield call(takeEvent, yield take(events));
  } finally {
    events.close();
  }
}
