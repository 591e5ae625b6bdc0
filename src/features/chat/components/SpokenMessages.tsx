import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LiveText } from '@/components/LiveText';
import { t } from '@/foundation/i18n';
import type { ChatMessage } from '@/records';
import type { Chat } from '../hooks/useChat';
import { kindOf } from '../state/kindOf';

const spoken = ({ sender, text, file }: ChatMessage) =>
  [sender?.nickname, text || (file && t(`conversations:${kindOf(file)}`))].filter(Boolean).join(': ');

/** Reads out what the other person writes from now on. What was there before is found in the list. */
export function SpokenMessages({ chat: { history, ownId } }: { chat: Chat }) {
  const { messages, newest } = history;
  const [last, setLast] = useState<{ at?: number; words: string }>({ words: '' });
  const at = messages[0]?.createdAt ?? 0;
  if (newest === 'loaded' && at !== last.at) {
    const { at: until = at } = last;
    const news = messages.filter(({ createdAt, sender }) => createdAt > until && sender?.userId !== ownId);
    setLast({ at, words: news.reverse().map(spoken).join('\n') });
  }
  return (
    <View role="log" style={styles.unseen}>
      {/* Anew each time: who writes "Yes" twice is heard twice. */}
      {!!last.words && <LiveText key={last.at} text={last.words} />}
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
