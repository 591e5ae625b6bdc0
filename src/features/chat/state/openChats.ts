import { localAction, requestSlice } from '@/foundation/request';
import { PAGE_SIZE } from '@/platform/chat';
import type { ChatMessage } from '@/records';
import { chatConnectionChanged } from './chatSignIn';
import type { AboutChannel } from './groupChannels';
import {
  chatHandler,
  clearAndResetMessages,
  messagePage,
  onMessageReceived,
  sending,
  type MessageQuery,
  type OutgoingMessage,
} from './messaging';

interface OpenChat {
  /** How many places show this chat: it can be open on a page and in a call at once. */
  holders: number;
  /** The newest first, each once, and without a gap. */
  messages: ChatMessage[];
  hasEarlier: boolean;
  /** The state of the requests for the newest page and for an earlier one. */
  newest: 'loading' | 'loaded' | 'failed';
  earlier: 'loading' | 'loaded' | 'failed';
  isTyping: boolean;
}

export interface UnsentMessage extends OutgoingMessage {
  hasFailed: boolean;
}

export const UNOPENED: OpenChat = {
  holders: 0,
  messages: [],
  hasEarlier: false,
  newest: 'loading',
  earlier: 'loaded',
  isTyping: false,
};

/** If there is no `page`, the request has failed. */
export const pageAnswered = localAction<{ query: MessageQuery; page?: ChatMessage[] }>('CHAT_PAGE_ANSWERED');
export const typingChanged = localAction<AboutChannel & { isTyping: boolean }>('CHAT_TYPING_CHANGED');
export const sendingFailed = localAction<string>('CHAT_SENDING_FAILED');
export const discardUnsent = localAction<string>('CHAT_DISCARD_UNSENT');
/** Brings back the messages that were still unsent when the app or the session ended. */
export const unsentRestored = localAction<UnsentMessage[]>('CHAT_UNSENT_RESTORED');
export const chatCameIntoView = localAction<AboutChannel & { isHidden: boolean }>('CHAT_CAME_INTO_VIEW');
export const chatLeftView = localAction<AboutChannel>('CHAT_LEFT_VIEW');

const initial = {
  chats: {} as Partial<Record<string, OpenChat>>,
  /** The unsent messages of all channels, in the order in which they were last tried. */
  unsent: [] as UnsentMessage[],
  inView: null as string | null,
  /** The chat in view belongs to a call, and is closed there: its messages cannot be seen. */
  isHidden: false,
};
type OpenChats = typeof initial;

/** The address of the channel whose chat or call is on the screen: its messages need no notification. */
export const chatInView = (state: { openChatsReducer: OpenChats }) => state.openChatsReducer.inView;

/** The address of the chat in view, unless it belongs to a call and is closed there. */
export const shownChat = ({ openChatsReducer: { inView, isHidden } }: { openChatsReducer: OpenChats }) =>
  isHidden ? null : inView;

const newestFirst = (one: ChatMessage, other: ChatMessage) =>
  other.createdAt - one.createdAt || other.messageId - one.messageId;

/** Adds messages to the held ones, which stay the same objects, so that they are not drawn again. */
function merged(held: ChatMessage[], more: ChatMessage[]) {
  const unknown = new Map(more.map((message) => [message.messageId, message]));
  for (const { messageId } of held) unknown.delete(messageId);
  return unknown.size === 0 ? held : [...unknown.values(), ...held].sort(newestFirst);
}

function withPage(chat: OpenChat, { before }: MessageQuery, page?: ChatMessage[]): Partial<OpenChat> {
  const { messages } = chat;
  const isFull = (page?.length ?? 0) >= PAGE_SIZE;
  if (before !== undefined) {
    if (messages.at(-1)?.messageId !== before) return { earlier: 'loaded' };
    return page
      ? { earlier: 'loaded', messages: merged(messages, page), hasEarlier: isFull }
      : { earlier: 'failed' };
  }
  if (!page) return { newest: 'failed' };
  const oldest = page.at(-1);
  if (!oldest || !isFull) return { newest: 'loaded', messages: merged(messages, page), hasEarlier: false };
  const joinsWhatIsHeld = messages.some(({ messageId }) => messageId === oldest.messageId);
  if (joinsWhatIsHeld) return { newest: 'loaded', messages: merged(messages, page) };
  // More than this page may have been missed. So we drop all older messages, and read them again when the user asks.
  const since = messages.filter((message) => newestFirst(message, oldest) <= 0);
  return { newest: 'loaded', messages: merged(since, page), hasEarlier: true };
}

function change({ chats }: OpenChats, url: string, changes: (chat: OpenChat) => Partial<OpenChat>) {
  const chat = chats[url];
  return { chats: chat ? { ...chats, [url]: { ...chat, ...changes(chat) } } : chats };
}

/** Takes the messages that have arrived out of the unsent ones, even those whose answer was lost. */
function without({ unsent }: OpenChats, arrived: Pick<ChatMessage, 'key'>[]) {
  const left = unsent.filter(({ key }) => !arrived.some((message) => message.key === key));
  return { unsent: left.length < unsent.length ? left : unsent };
}

export const openChatsReducer = requestSlice([], {
  initial,
  on: {
    [chatHandler.types.request](
      { chats },
      { payload: { channelUrl } }: ReturnType<typeof chatHandler.request>,
    ) {
      const chat = chats[channelUrl] ?? UNOPENED;
      return { chats: { ...chats, [channelUrl]: { ...chat, holders: chat.holders + 1 } } };
    },
    [clearAndResetMessages.type](
      { chats },
      { payload: { channelUrl } }: ReturnType<typeof clearAndResetMessages>,
    ) {
      const { [channelUrl]: chat, ...others } = chats;
      const holders = (chat?.holders ?? 0) - 1;
      return { chats: chat && holders > 0 ? { ...others, [channelUrl]: { ...chat, holders } } : others };
    },
    [messagePage.types.request]: (state, { payload: { query } }: ReturnType<typeof messagePage.request>) =>
      change(state, query.channelUrl, () => ({
        [query.before === undefined ? 'newest' : 'earlier']: 'loading',
      })),
    [pageAnswered.type]: (state, { payload: { query, page } }: ReturnType<typeof pageAnswered>) => ({
      ...change(state, query.channelUrl, (chat) => withPage(chat, query, page)),
      ...without(state, page ?? []),
    }),
    [onMessageReceived.type]: (state, { payload: { message } }: ReturnType<typeof onMessageReceived>) => ({
      ...change(state, message.channelUrl, ({ messages }) => ({ messages: merged(messages, [message]) })),
      ...without(state, [message]),
    }),
    [typingChanged.type]: (state, { payload: { channelUrl, isTyping } }: ReturnType<typeof typingChanged>) =>
      change(state, channelUrl, () => ({ isTyping })),
    [chatConnectionChanged.type]: ({ chats }) => ({
      chats: Object.fromEntries(
        Object.entries(chats).map(([url, chat]) => [url, chat && { ...chat, isTyping: false }]),
      ),
    }),

    [sending.types.request]: (state, { payload }: ReturnType<typeof sending.request>) => ({
      unsent: [...without(state, [payload]).unsent, { ...payload, hasFailed: false }],
    }),
    [sendingFailed.type]: ({ unsent }, { payload: key }: ReturnType<typeof sendingFailed>) => ({
      unsent: unsent.map((message) => (message.key === key ? { ...message, hasFailed: true } : message)),
    }),
    [discardUnsent.type]: (state, { payload: key }: ReturnType<typeof discardUnsent>) =>
      without(state, [{ key }]),
    [unsentRestored.type]: ({ unsent }, { payload }: ReturnType<typeof unsentRestored>) => ({
      unsent: [...payload.map((message) => ({ ...message, hasFailed: true })), ...unsent],
    }),

    [chatCameIntoView.type]: (_, { payload }: ReturnType<typeof chatCameIntoView>) => ({
      inView: payload.channelUrl,
      isHidden: payload.isHidden,
    }),
    [chatLeftView.type]: ({ inView }, { payload }: ReturnType<typeof chatLeftView>) => ({
      inView: inView === payload.channelUrl ? null : inView,
    }),
  },
});
