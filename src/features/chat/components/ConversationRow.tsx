/*
 * Draws one conversation of a list: avatar, name, a one-line preview, the time, a notice of a
 * failed message and the unread badge. A press leads to `onPress`, while the swiped-out button and
 * the accessibility action both lead to `onMarkAsRead`. The swipe and the press share the
 * `isDragging` ref, and the end of a swipe decides `isSwiped`. The unread count is not changed
 * here: it comes in with `channel`, so the row looks unread until the parent passes a count of
 * zero.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { Badge } from '@/components/Badge';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { asDrawn, directionOf } from '@/components/TypedText/directionOf';
import { useSwipe } from '@/components/useSwipe';
import { isRTL, t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { ChatChannel, ChatMessage } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { timeOf } from '../rules/chatTimes';
import { otherMemberOf } from '../state/channelOfPair';
import { kindOf } from '../state/kindOf';

/**
 * A swipe must go further than this in either direction to change anything; at exactly 40 the row
 * stays as it was.
 */
const SWIPE = 40;
/**
 * The keys are the kinds that `kindOf` returns. `previewOf` also puts the kind into a translation
 * key, so a new kind needs a sign here and a `conversations:` text.
 */
const SIGNS = { image: '📷', video: '📹', file: '📁' };

interface ConversationRowProps {
  channel: ChatChannel;
  ownId?: string;
  onPress: () => void;
  onMarkAsRead: () => void;
}

function previewOf({ text, file, sender }: ChatMessage, ownId?: string) {
  // Line breaks and runs of blanks shrink to one space before the cut, so "Hi", two line breaks
  // and "there" become "Hi there", and blanks do not use up the 200 characters.
  const line = text.replace(/\s+/g, ' ').slice(0, 200);
  const words = asDrawn(line);
  // A file wins over its text: a photo with a caption shows only the sign and the name of its
  // kind.
  const said = file ? `${SIGNS[kindOf(file)]} ${t(`conversations:${kindOf(file)}`)}` : words;
  // The marks isolate the message, which may run in the other direction than "You:".
  return sender?.userId === ownId ? `${t('conversations:you')}: \u2068${said}\u2069` : said;
}

/** One conversation. A swipe towards the start uncovers the button that marks its unread messages as read. */
export function ConversationRow({ channel, ownId, onPress, onMarkAsRead }: ConversationRowProps) {
  const { lastMessage, unreadCount } = channel;
  const partner = otherMemberOf(channel, ownId);
  // With `||`, an empty nickname falls back to the channel's name too, not only a missing one.
  const name = partner?.nickname || channel.name;
  const isUnread = unreadCount > 0;
  // Looks through the unsent messages of all chats for a failed one with this channel's URL. Those
  // still on their way do not count.
  const hasFailed = useAppSelector(({ openChatsReducer }) =>
    openChatsReducer.unsent.some((message) => message.hasFailed && message.channel.url === channel.url),
  );
  // This can outlast the unread messages, so the button below asks for `isUnread` as well.
  const [isSwiped, setIsSwiped] = useState(false);
  // A browser ends the drag of a mouse with a click, which must not open the chat.
  const isDragging = useRef(false);
  const swipe = useSwipe({
    onStart: () => void (isDragging.current = true),
    onEnd(distance) {
      // The sign of `distance` is compared with the reading direction. Left to right, -60 gives
      // false === false and uncovers the button, while 60 gives true === false and covers it
      // again. Right to left it is the other way round. Without unread messages a long swipe can
      // only cover it.
      if (Math.abs(distance) > SWIPE) setIsSwiped(isUnread && distance > 0 === isRTL);
      // The flag is cleared one timer later, so that the click at the end of a drag still finds it
      // set. Cleared at once, it would let that click open the chat.
      setTimeout(() => (isDragging.current = false));
    },
  });

  // The row closes at once and does not wait for the unread count to change.
  function markAsRead() {
    setIsSwiped(false);
    onMarkAsRead();
  }

  const preview = lastMessage && previewOf(lastMessage, ownId);
  return (
    <View role="listitem" {...swipe} style={[styles.item, isUnread && styles.unread]}>
      <Touchable
        role="button"
        onPress={() => !isDragging.current && onPress()}
        accessibilityActions={isUnread ? [{ name: 'markAsRead', label: t('conversations:markAsRead') }] : []}
        onAccessibilityAction={markAsRead}
        style={styles.row}
      >
        <Avatar name={name} uri={partner?.imageUrl} size={40} />
        <View style={styles.words}>
          <Text
            h3
            left
            ternary
            bold={isUnread}
            numberOfLines={1}
            style={{ writingDirection: directionOf(name) }}
          >
            {name}
          </Text>
          {!!preview && (
            <Text
              h4
              left
              bold={isUnread}
              numberOfLines={1}
              style={{ writingDirection: directionOf(preview) }}
            >
              {preview}
            </Text>
          )}
        </View>
        <View style={styles.end}>
          {lastMessage && <Text h5>{timeOf(lastMessage.createdAt)}</Text>}
          {hasFailed && (
            <Text h5 bold red>
              {t('chat:notSent')}
            </Text>
          )}
          {isUnread && (
            <View role="img" aria-label={`${t('chat:unread')}: ${unreadCount}`}>
              <Badge count={unreadCount} />
            </View>
          )}
        </View>
      </Touchable>
      {isSwiped && isUnread && (
        <Touchable role="button" onPress={markAsRead} style={styles.action}>
          <Icon name="eye" color={COLORS.WHITE} />
          <Text h5 bold white center>
            {t('conversations:markAsRead')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * `row` takes all the free width and gives way when `action` appears beside it with 35% of the
 * item.
 */
const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.WHITE,
    userSelect: 'none',
  },
  unread: { backgroundColor: 'rgba(69, 124, 157, 0.16)' },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE * 0.75,
    minHeight: 72,
    paddingVertical: SIZES.BASE / 2,
    paddingHorizontal: SIZES.BASE,
  },
  words: { flex: 1, gap: 2 },
  end: { alignItems: 'flex-end', gap: SIZES.BASE / 4 },
  action: { width: '35%', alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.PRIMARY },
});
