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
  /** In place of the composer while the chat is closed. */
  closed?: ReactNode;
  onAvatarPress?: (user: ChatUser) => void;
}

/** With the appointment it tells who is early to wait. */
export function CannotSend({ appointment }: { appointment?: AppointmentDTO | null }) {
  const isEarly = useAtTime((now) => !!appointment && isAhead(appointment, now));
  return (
    <Text h4 center style={styles.cannotSend}>
      {t(isEarly ? 'chat:notStarted' : 'conversations:cannotSendMessage')}
    </Text>
  );
}

/** All below the header, on the chat page and in the sheet of a call. */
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
        // More chat time gives it back to the composer.
        <UntakenText label={t('chat:notSent')} onDiscard={writing.discard}>
          <TypedText selectable text={writing.text} />
        </UntakenText>
      )}
      {gate.status === 'closed' && (closed ?? <CannotSend />)}
      {/* One way to try again is enough. */}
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
