import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LiveText } from '@/components/LiveText';
import { t } from '@/foundation/i18n';
import type { ChatMessage } from '@/records';
import type { Chat } from '../hooks/useChat';
import { kindOf } from '../state/kindOf';

const spoken = ({ sender, text, file }: ChatMessage) =>
  [sender?.nickname, text || (file && t(`conversations:${kindOf(file)}`))].filter(Boolean).join(': ');

/**
 * The messages that have arrived since `held`. Those that are older than all of `held` are no news: they come
 * from an earlier page, which the user has loaded.
 */
function newIn({ messages }: Chat['history'], held: Chat['history']) {
  const ids = new Set(held.messages.map(({ messageId }) => messageId));
  const since = (held.hasEarlier && held.messages.at(-1)?.createdAt) || 0;
  return messages.filter(({ messageId, createdAt }) => createdAt >= since && !ids.has(messageId));
}

/** Reads out what the other person writes from now on. What was there before is found in the list. */
export function SpokenMessages({ chat: { history, ownId } }: { chat: Chat }) {
  const [held, setHeld] = useState<Chat['history']>();
  const [news, setNews] = useState<ChatMessage[]>([]);
  if (history.newest === 'loaded' && history !== held) {
    const theirs = newIn(history, held ?? history).filter(({ sender }) => sender?.userId !== ownId);
    setHeld(history);
    if (theirs.length > 0) setNews(theirs.reverse());
  }
  return (
    <View role="log" style={styles.unseen}>
      {/* The key makes a new text for each message, so that a second "Yes" is read out, too. */}
      {news.length > 0 && <LiveText key={news.at(-1)?.messageId} text={news.map(spoken).join('\n')} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // Invisible, but still drawn: a browser's screen reader reads it here. A phone's gets the words from `LiveText`.
  unseen: {
    position: 'absolute',
    width: 1,
    height: 1,
    overflow: 'hidden',
    opacity: 0,
    pointerEvents: 'none',
  },
});
