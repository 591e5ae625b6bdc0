import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { shallowEqual, useDispatch } from 'react-redux';
import { chat } from '@/platform/chat';
import { useAppSelector } from '@/store/useAppSelector';
import { notYet, useRead } from '@/store/useRead';
import { otherMemberOf } from '../state/channelOfPair';
import { markChatAsRead, openChannel } from '../state/groupChannels';
import {
  chatHandler,
  clearAndResetMessages,
  messagePage,
  sending,
  type OutgoingMessage,
} from '../state/messaging';
import { chatCameIntoView, chatLeftView, discardUnsent, UNOPENED } from '../state/openChats';
import { quietly } from '../state/quietly';
import { useIsAppActive } from './useIsAppActive';

const newKey = () => Math.random().toString(36).slice(2) + Math.random().toString(36).slice(2);
const pageOf = (channelUrl: string, before?: number) =>
  messagePage.request({ query: { channelUrl, before } });

/**
 * One conversation, for the chat page and for the sheet in a call. Without a `channelUrl` it asks for nothing. While
 * `isHidden` it goes on gathering messages, and leaves them unread.
 */
export function useChat(channelUrl: string | null | undefined, { isHidden = false } = {}) {
  const url = channelUrl ?? '';
  const dispatch = useDispatch();
  const ownId = useAppSelector((state) => state.sendbirdAuthReducer.sendbirdUser?.userId);
  const isConnected = useAppSelector((state) => state.sendbirdAuthReducer.isConnected);
  const timesRestored = useAppSelector((state) => state.sendbirdAuthReducer.timesRestored);
  const history = useAppSelector((state) => state.openChatsReducer.chats[url] ?? UNOPENED);
  const unsent = useAppSelector(
    (state) => state.openChatsReducer.unsent.filter(({ channel }) => channel.url === url),
    shallowEqual,
  );
  const channel = useRead(
    openChannel,
    (state) => state.groupChannelReducer,
    url ? { channelUrl: url } : notYet,
    {
      againAt: timesRestored,
    },
  );

  useLayoutEffect(() => {
    if (!url) return;
    dispatch(chatHandler.request({ channelUrl: url }));
    return () => {
      dispatch(clearAndResetMessages({ channelUrl: url }));
      dispatch(openChannel.reset());
    };
  }, [dispatch, url]);
  useEffect(() => void (url && dispatch(pageOf(url))), [dispatch, url, timesRestored]);

  const isFocused = useIsFocused();
  const isInView = useIsAppActive() && isFocused && !!url;
  useEffect(() => {
    if (!isInView) return;
    dispatch(chatCameIntoView({ channelUrl: url, isHidden }));
    return () => void dispatch(chatLeftView({ channelUrl: url }));
  }, [dispatch, url, isInView, isHidden]);

  const unreadCount = channel.data?.unreadCount ?? 0;
  const isShown = isInView && !isHidden;
  const isBeingRead = isShown && history.newest === 'loaded';
  useEffect(() => {
    if (isBeingRead && unreadCount > 0) dispatch(markChatAsRead({ channelUrl: url }));
  }, [dispatch, url, isBeingRead, unreadCount]);

  const partner = channel.data ? otherMemberOf(channel.data, ownId) : undefined;
  return {
    url,
    channel,
    history,
    unsent,
    ownId,
    partner,
    unreadCount,
    /** The chat's page is not covered by another one, nor is the app in the background. */
    isInView,
    /** The chat is in view, and no closed sheet hides it. */
    isShown,
    /** The time up to which the other person has read. */
    readUntil: partner && channel.data?.readUntil[partner.userId],
    isCutOff: !!ownId && !isConnected,
    reload() {
      channel.reload();
      dispatch(pageOf(url));
    },
    loadEarlier: () => void dispatch(pageOf(url, history.messages.at(-1)?.messageId)),
    /** Sends a message. Given the `key` of an unsent one, it sends that one again. */
    send: ({ key = newKey(), textMessage, file }: Partial<OutgoingMessage>) =>
      void dispatch(sending.request({ channel: { url }, key, textMessage, file })),
    discard: (key: string) => void dispatch(discardUnsent(key)),
    sendTypingStatus: (text: string) => quietly(chat.setTyping(url, text !== '')),
  };
}

export type Chat = ReturnType<typeof useChat>;
