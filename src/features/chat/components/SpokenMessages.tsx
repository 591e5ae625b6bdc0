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
 * A message can arrive after a newer one, so the times do not tell which are new. What lies before all that was held is
 * an earlier page, as long as there is one.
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
      {/* Anew each time: who writes "Yes" twice is heard twice. */}
      {news.length > 0 && <LiveText key={news.at(-1)?.messageId} text={news.map(spoken).join('\n')} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // A phone passes over what cannot be seen, and is told in words; a browser reads it.
  unseen: {
    position: 'absolute',
    width: 1,
    height: 1,
    overflow: 'hidden',
    opacity: 0,
    pointerEvents: 'none',
  },
});
