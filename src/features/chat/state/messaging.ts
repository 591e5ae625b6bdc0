import type { SagaIterator } from 'redux-saga';
import { call, delay, race, select, take } from 'redux-saga/effects';
import { localAction, operation } from '@/foundation/request';
import { chat } from '@/platform/chat';
import type { PickedFile } from '@/platform/documentPicker';
import type { ChatChannel, ChatMessage } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { chatConnectionChanged, inChat, signedInToChat } from './chatSignIn';
import type { AboutChannel } from './groupChannels';
import { quietly } from './quietly';

/** How long a message waits for a connection before it counts as failed. */
const TEXT_PATIENCE_MS = 10_000;
const FILE_PATIENCE_MS = 60 * 60_000;

/** Asks for the page of messages older than the one with the id `before`, or for the newest page. */
export interface MessageQuery extends AboutChannel {
  before?: number;
}

export interface OutgoingMessage {
  channel: Pick<ChatChannel, 'url'>;
  /** A message that is sent again keeps its key. */
  key: string;
  textMessage?: string;
  file?: PickedFile;
}

export const messagePage = operation({
  type: 'FETCH_ALL_MESSAGES',
  failureIn: 'payload',
  run: inChat(({ query }: { query: MessageQuery }) => chat.messages(query.channelUrl, query.before)),
});

function* connection(): SagaIterator {
  while (!(yield select((state: RootState) => state.sendbirdAuthReducer.isConnected)))
    yield take(chatConnectionChanged.type);
}

export const sending = operation({
  type: 'SEND_TEXT_MESSAGE',
  names: { reset: 'RESET_SENT_MESSAGE' },
  failureIn: 'payload',
  *run({ channel, key, textMessage = '', file }: OutgoingMessage): SagaIterator<ChatMessage> {
    yield call(signedInToChat);
    quietly(chat.setTyping(channel.url, false));
    const [, isLate] = yield race([call(connection), delay(file ? FILE_PATIENCE_MS : TEXT_PATIENCE_MS)]);
    if (isLate) throw new Error('The chat is not connected');
    return yield call(chat.send, channel.url, { key, text: file ? '' : textMessage, file });
  },
});

/** From this request until `clearAndResetMessages`, the channel's messages are gathered in `openChatsReducer`. */
export const chatHandler = operation({
  type: 'CREATE_CHAT_HANDLER',
  failureIn: 'payload',
  run: inChat(async ({ channelUrl }: AboutChannel) => quietly(chat.askForAllPushes(channelUrl))),
});

export const clearAndResetMessages = localAction<AboutChannel>('CLEAR_AND_RESET_MESSAGES');
export const onMessageReceived = localAction<{ message: ChatMessage }>('MESSAGE_RECEIVED');
/** An open chat ignores an updated or deleted message. It shows the change once it is opened again. */
export const onMessageUpdated = localAction<ChatMessage>('MESSAGE_UPDATED');
export const onMessageDeleted = localAction<number>('MESSAGE_DELETED');
