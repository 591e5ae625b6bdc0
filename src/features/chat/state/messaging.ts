import type { SagaIterator } from 'redux-saga';
import { call, delay, race, select, take } from 'redux-saga/effects';
import { localAction, operation, requestSlice } from '@/foundation/request';
import type { PickedFile } from '@/platform/documentPicker';
import type { ChatChannel, ChatMessage } from '@/records';
import type { RootState } from '@/store/rootReducer';
import * as service from './chatService';
import { chatConnectionChanged, inChat, signedInToChat } from './chatSignIn';
import { flagsOf } from './flagsOf';
import type { AboutChannel } from './groupChannels';

/** How long a message waits for a connection before it counts as unsent. */
const TEXT_PATIENCE_MS = 10_000;
const FILE_PATIENCE_MS = 60 * 60_000;

export interface OutgoingMessage {
  channel: Pick<ChatChannel, 'url'>;
  /** Another try has the key of the first. */
  key: string;
  textMessage?: string;
  file?: PickedFile;
}

export const messagePage = operation({
  type: 'FETCH_ALL_MESSAGES',
  ...flagsOf('fetchAllMessages', 'allMessages'),
  failureIn: 'payload',
  run: inChat(({ query }: { query: service.PreviousMessageQuery }) => service.sbGetMessageList(query)),
});

function* connection(): SagaIterator {
  while (!(yield select((state: RootState) => state.sendbirdAuthReducer.isConnected)))
    yield take(chatConnectionChanged.type);
}

export const sending = operation({
  type: 'SEND_TEXT_MESSAGE',
  names: { reset: 'RESET_SENT_MESSAGE' },
  ...flagsOf('sendTextMessage', 'sentTextMessage'),
  failureIn: 'payload',
  *run({ channel, key, textMessage = '', file }: OutgoingMessage): SagaIterator<ChatMessage> {
    yield call(signedInToChat);
    service.sbTypingEnd(channel);
    const [, isLate] = yield race([call(connection), delay(file ? FILE_PATIENCE_MS : TEXT_PATIENCE_MS)]);
    if (isLate) throw new Error('The chat is not connected');
    return yield file
      ? call(service.sbSendFileMessage, channel, file, key)
      : call(service.sbSendTextMessage, channel, textMessage, key);
  },
});

/** From this request until `clearAndResetMessages`, the channel's messages are gathered in `openChatsReducer`. */
export const chatHandler = operation({
  type: 'CREATE_CHAT_HANDLER',
  ...flagsOf('createChatHandler', 'chatHandlerAnswer'),
  failureIn: 'payload',
  run: inChat(async ({ channelUrl }: AboutChannel) => service.sbAskForChannelPushes({ url: channelUrl })),
});

export const clearAndResetMessages = localAction<AboutChannel>('CLEAR_AND_RESET_MESSAGES');
export const onMessageReceived = localAction<{ message: ChatMessage }>('MESSAGE_RECEIVED');
export const onMessageUpdated = localAction<ChatMessage>('MESSAGE_UPDATED');
export const onMessageDeleted = localAction<number>('MESSAGE_DELETED');

const nothingReceived = { messageReceived: null as ChatMessage | null };

export const sendbirdMessagingReducer = requestSlice([messagePage, sending, chatHandler], {
  initial: nothingReceived,
  on: {
    [onMessageReceived.type]: (_, { payload }: ReturnType<typeof onMessageReceived>) => ({
      messageReceived: payload.message,
    }),
    [clearAndResetMessages.type]: () => ({
      ...messagePage.initial,
      ...sending.initial,
      ...chatHandler.initial,
      ...nothingReceived,
    }),
  },
});
