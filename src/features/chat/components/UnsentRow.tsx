/*
 * Draws an unsent message as one of the user's own bubbles, with the file's name or else the text.
 * Until it fails, the bubble says that it is being sent; after that, a line below offers to
 * discard it and, where possible, to send it again. The row keeps no state: its buttons call back,
 * and the next `message` decides what is shown.
 */
import { StyleSheet, View } from 'react-native';
import { ErrorText } from '@/components/ErrorText';
import { Icon } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { UnsentMessage } from '../state/openChats';
import { FileName } from './Attachment';
import { AVATAR_SIZE, Bubble, inkOf } from './Bubble';

interface UnsentRowProps {
  message: UnsentMessage;
  /** Absent while the chat takes no messages. */
  onRetry?: () => void;
  /**
   * Offered for every failed message, even while the chat takes no new ones.
   */
  onDiscard: () => void;
}

/** A message that the service does not have yet: on its way, or failed and kept for another try. */
export function UnsentRow({
  message: { textMessage = '', file, hasFailed },
  onRetry,
  onDiscard,
}: UnsentRowProps) {
  // Unsent messages are the user's own, so the colour is that of an own bubble without a check.
  const ink = inkOf(true);
  return (
    <View role="listitem">
      <Bubble isOwn>
        {file ? (
          <FileName name={file.name} ink={ink} />
        ) : (
          <TypedText text={textMessage} color={ink} selectable />
        )}
        {!hasFailed && (
          <View style={styles.status}>
            <Text h5 color={ink}>
              {t('chat:sending')}
            </Text>
            <Icon name="clock" size={SIZES.ICON} color={ink} />
          </View>
        )}
      </Bubble>
      {hasFailed && (
        <View style={[styles.status, styles.failure]}>
          <View>
            <ErrorText error={t('chat:notSent')} />
          </View>
          <IconButton name="bin" color={COLORS.RED} label={t('chat:discard')} onPress={onDiscard} />
          {onRetry && <IconButton name="refresh" label={t('chat:sendAgain')} onPress={onRetry} />}
        </View>
      )}
    </View>
  );
}

/**
 * `failure` is laid over `status` and keeps its row layout. Its margin is an avatar's width plus
 * one base step, which holds the notice off the end of the row.
 */
const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: SIZES.BASE / 4 },
  failure: { marginEnd: AVATAR_SIZE + SIZES.BASE },
});
