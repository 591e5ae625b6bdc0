import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LiveText } from '@/components/LiveText';
import { RetryRow } from '@/components/RetryRow';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { UntakenText } from '@/components/UntakenText';
import { isAhead } from '@/features/appointments/shared/appointmentRules';
import { useAtTime } from '@/foundation/clock';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentDTO, ChatUser } from '@/records';
import type { Chat } from '../hooks/useChat';
import type { Writing } from '../hooks/useComposer';
import type { Gate } from '../hooks/useGate';
import { Composer } from './Composer';
import { MessageList } from './MessageList';
import { SpokenMessages } from './SpokenMessages';

interface ConversationProps {
  chat: Chat;
  gate: Gate;
  writing: Writing;
  placeholder: string;
  /** Shown in place of the composer while the chat is closed. */
  closed?: ReactNode;
  onAvatarPress?: (user: ChatUser) => void;
}

/** Says that no message can be sent or, while the appointment is still ahead, that the chat has not started. */
export function CannotSend({ appointment }: { appointment?: AppointmentDTO | null }) {
  const isEarly = useAtTime((now) => !!appointment && isAhead(appointment, now));
  return (
    <Text h4 center style={styles.cannotSend}>
      {t(isEarly ? 'chat:notStarted' : 'conversations:cannotSendMessage')}
    </Text>
  );
}

/** Everything below the header of a chat, on the chat's own page and over a call. */
export function Conversation({ chat, gate, writing, placeholder, closed, onAvatarPress }: ConversationProps) {
  return (
    <>
      {chat.isCutOff && (
        <LiveText
          role="alert"
          text={t('Generic:noConnectionTitle')}
          h5
          center
          ternary
          style={styles.cutOff}
        />
      )}
      <MessageList chat={chat} canSend={gate.status === 'open'} onAvatarPress={onAvatarPress} />
      {chat.isShown && <SpokenMessages chat={chat} />}
      {chat.history.isTyping && (
        <Text h5 left role="status" style={styles.typing}>
          {t('chat:typing')}
        </Text>
      )}
      {gate.status === 'open' && <Composer writing={writing} placeholder={placeholder} />}
      {gate.status === 'closed' && writing.text.trim() !== '' && (
        // This was typed before the chat closed. More chat time brings it back into the composer.
        <UntakenText label={t('chat:notSent')} onDiscard={writing.discard}>
          <TypedText selectable text={writing.text} />
        </UntakenText>
      )}
      {gate.status === 'closed' && (closed ?? <CannotSend />)}
      {/* If the messages have not loaded either, their list has a button to try again, and one is enough. */}
      {gate.status === 'failed' && chat.history.newest === 'loaded' && (
        <View style={styles.failure}>
          <RetryRow onRetry={gate.reload} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  cutOff: { padding: SIZES.BASE / 4, backgroundColor: COLORS.FEEDBACK_AWAY },
  typing: { paddingHorizontal: SIZES.BASE, paddingBottom: SIZES.BASE / 4 },
  cannotSend: { padding: SIZES.BASE * 1.25, paddingTop: SIZES.BASE * 1.25, backgroundColor: COLORS.WHITE },
  failure: { padding: SIZES.BASE },
});
