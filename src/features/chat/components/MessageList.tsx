import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import { Button } from '@/components/Button';
import { Error } from '@/components/Error';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { RetryRow } from '@/components/RetryRow';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { PAGE_SIZE } from '@/platform/chat';
import type { ChatMessage, ChatUser } from '@/records';
import type { Chat } from '../hooks/useChat';
import { isSameDay } from '../rules/chatTimes';
import { MessageRow } from './MessageRow';
import { UnsentRow } from './UnsentRow';

interface MessageListProps {
  chat: Chat;
  canSend: boolean;
  /** Must stay the same function, or every row is drawn again. */
  onAvatarPress?: (user: ChatUser) => void;
}

/** A new message moves the list only for somebody who is at its end. */
const KEEP_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: 100 };

/** The messages of a chat. The list is upside down: it starts with the newest message, at the bottom. */
export function MessageList({ chat, canSend, onAvatarPress }: MessageListProps) {
  const { history, unsent, ownId, readUntil = -1 } = chat;
  const { messages } = history;
  const list = useRef<FlatList<ChatMessage>>(null);
  const lastWritten = unsent.at(-1)?.key;
  useEffect(() => {
    if (lastWritten) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [lastWritten]);

  if (messages.length === 0 && unsent.length === 0) {
    if (history.newest === 'loading') return <LoadingAnimation />;
    return (
      <View style={styles.page}>{history.newest === 'failed' && <Error onRefresh={chat.reload} />}</View>
    );
  }

  function renderItem({ item, index }: ListRenderItemInfo<ChatMessage>) {
    const earlier = messages[index + 1];
    const startsDay = !earlier || !isSameDay(earlier.createdAt, item.createdAt);
    const isOwn = item.sender?.userId === ownId;
    return (
      <MessageRow
        message={item}
        isOwn={isOwn}
        isRead={isOwn && item.createdAt <= readUntil}
        startsDay={startsDay}
        startsGroup={startsDay || earlier?.sender?.userId !== item.sender?.userId}
        onAvatarPress={onAvatarPress}
      />
    );
  }

  const below = (
    <View style={styles.below}>
      {unsent.map((message) => (
        <UnsentRow
          key={message.key}
          message={message}
          onRetry={canSend ? () => chat.send(message) : undefined}
          onDiscard={() => chat.discard(message.key)}
        />
      ))}
      {history.newest === 'failed' && (
        <View role="listitem" style={styles.control}>
          <RetryRow onRetry={chat.reload} />
        </View>
      )}
    </View>
  );
  const isLoadingEarlier = history.earlier === 'loading';
  const above = history.hasEarlier ? (
    <View role="listitem" style={styles.control}>
      {history.earlier === 'failed' ? (
        <RetryRow onRetry={chat.loadEarlier} />
      ) : (
        <Button
          white
          text={t('chat:loadEarlier')}
          loading={isLoadingEarlier}
          disabled={isLoadingEarlier}
          onPress={chat.loadEarlier}
        />
      )}
    </View>
  ) : null;

  return (
    <FlatList
      ref={list}
      role="list"
      // The keyboard must be able to scroll a conversation that holds no control.
      tabIndex={0}
      aria-label={t('chat:messages')}
      inverted
      data={messages}
      keyExtractor={({ messageId }) => String(messageId)}
      renderItem={renderItem}
      ListHeaderComponent={below}
      ListFooterComponent={above}
      // These first rows always stay drawn, and reach beyond the list's window. Otherwise the window's far edge, which
      // moves with every new message, would drop rows and draw them again.
      initialNumToRender={2 * PAGE_SIZE}
      windowSize={5}
      maintainVisibleContentPosition={KEEP_PLACE}
      keyboardShouldPersistTaps="handled"
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: SIZES.BASE },
  below: { paddingBottom: SIZES.BASE / 2 },
  control: { padding: SIZES.BASE },
});
