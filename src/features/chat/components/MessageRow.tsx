/*
 * Draws one message that the chat service has: a day heading where a day starts, then a bubble
 * with the attachment, the text, the time and, for the user's own messages, a tick. The caller
 * compares neighbouring messages and decides about ownership, reading and grouping; the row turns
 * those answers into colours, labels and spacing. The avatar is drawn only at the start of a
 * group.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { TypedText } from '@/components/TypedText';
import { useAtTime } from '@/foundation/clock';
import { t } from '@/foundation/i18n';
import { SIZES, slopFor } from '@/foundation/theme';
import type { ChatMessage, ChatUser } from '@/records';
import { dayHeadingOf, timeOf } from '../rules/chatTimes';
import { Attachment } from './Attachment';
import { AVATAR_SIZE, Bubble, inkOf } from './Bubble';

interface MessageRowProps {
  message: ChatMessage;
  isOwn: boolean;
  /** This is the user's own message, and the other person has read it. */
  isRead: boolean;
  /**
   * Also true for the earliest loaded message, which has no earlier one to be compared with.
   */
  startsDay: boolean;
  /** The first of several in a row by one sender. */
  startsGroup: boolean;
  /**
   * Without it, or without a sender, the avatar is a mere picture and cannot be pressed.
   */
  onAvatarPress?: (user: ChatUser) => void;
}

/** The button lies over the picture, so that a screen reader says the person's name, not the initials drawn there. */
const Sender = ({ user, onPress }: { user: ChatUser | null; onPress?: (user: ChatUser) => void }) => (
  <View>
    <Avatar name={user?.nickname} uri={user?.imageUrl} size={AVATAR_SIZE} />
    {user && onPress && (
      <Touchable
        role="button"
        aria-label={user.nickname}
        hitSlop={slopFor(AVATAR_SIZE)}
        onPress={() => onPress(user)}
        style={StyleSheet.absoluteFill}
      />
    )}
  </View>
);

/**
 * The heading depends on the present time as well as on the message's. As a component of its own,
 * it runs the clock's hook only in rows that start a day.
 */
const DayHeading = ({ moment }: { moment: number }) => (
  <Text h5 center style={styles.day}>
    {useAtTime((now) => dayHeadingOf(moment, now))}
  </Text>
);

/**
 * `memo` compares the props by identity, so a list that is drawn again skips the rows whose
 * message, flags and callback are the same as before.
 */
export const MessageRow = memo(function MessageRow(props: MessageRowProps) {
  const { message, isOwn, isRead, startsDay, startsGroup, onAvatarPress } = props;
  const { sender, text, file, createdAt } = message;
  const ink = inkOf(isOwn);
  // Missing parts are dropped together with their separator: "Ann" and "Hello" give "Ann: Hello",
  // and a file without text gives just "Ann".
  const from = [sender?.nickname, text].filter(Boolean).join(': ');
  // False for another person's message, which removes the status from the label below and leaves
  // out the tick.
  const status = isOwn && t(isRead ? 'chat:read' : 'chat:sent');
  return (
    <View role="listitem" style={startsGroup && styles.group}>
      {startsDay && <DayHeading moment={createdAt} />}
      <Bubble isOwn={isOwn} avatar={startsGroup && <Sender user={sender} onPress={onAvatarPress} />}>
        {file && <Attachment file={file} ink={ink} />}
        {/* A phone's screen reader says all of this at once. */}
        <View accessible aria-label={[from, timeOf(createdAt), status].filter(Boolean).join(', ')}>
          {!!text && <TypedText text={text} color={ink} selectable />}
          <View style={styles.status}>
            <Text h5 color={ink}>
              {timeOf(createdAt)}
            </Text>
            {status && (
              <View role="img" aria-label={status}>
                <Icon name={isRead ? 'doubleTick' : 'tick'} size={SIZES.ICON} color={ink} />
              </View>
            )}
          </View>
        </View>
      </Bubble>
    </View>
  );
});

const styles = StyleSheet.create({
  group: { paddingTop: SIZES.BASE / 4 },
  day: { marginVertical: SIZES.BASE * 0.75 },
  status: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: SIZES.BASE / 4 },
});
