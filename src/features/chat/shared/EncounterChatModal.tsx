/*
 * Shows the chat of one appointment in a sheet over a call and reports how many messages wait
 * unread. The appointment's record gives the channel's address, which `useChat` follows; the
 * resulting chat feeds both `useGate` and `useComposer`, and `Conversation` draws the three
 * together. The hooks run whether or not the sheet is visible, so messages are counted and read
 * out while it is hidden. Without a channel address the sheet explains instead, from the
 * appointment's own read, why nothing can be sent.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialog } from '@/components/Dialog';
import { IconButton } from '@/components/IconButton';
import { Loaded } from '@/components/Loaded';
import { useAppointment } from '@/features/appointments/shared/useAppointment';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentId } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { ChatTitle } from '../components/ChatTitle';
import { CannotSend, Conversation } from '../components/Conversation';
import { SpokenMessages } from '../components/SpokenMessages';
import { useChat } from '../hooks/useChat';
import { useComposer } from '../hooks/useComposer';
import { useGate } from '../hooks/useGate';

interface EncounterChatModalProps {
  /** The appointment of the call. Its chat time counts, even if the channel names a later appointment by now. */
  appointmentId: AppointmentId;
  /**
   * False closes only the sheet: the hooks below keep running, and `useChat` is told that the chat
   * is hidden.
   */
  visible: boolean;
  onHide: () => void;
  isMedicalSupport?: boolean;
  /** Gets the number of messages that are unread because the sheet is hidden. */
  setUnreadMessageCount: (count: number) => void;
}

/** The appointment's chat over a call. Draw it for the whole call: it counts what arrives while it is hidden. */
export function EncounterChatModal(props: EncounterChatModalProps) {
  const { appointmentId, visible, onHide, isMedicalSupport = false } = props;
  const isPatient = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_PATIENT');
  const appointment = useAppointment(appointmentId, { when: 'missing' });
  // Undefined until the appointment is read, and afterwards if it has no channel. The hooks below
  // are called in either case, since hooks may not be skipped between renders.
  const channelUrl = appointment.data?.appointmentGeneralMeta?.chatChannelUrl;
  const chat = useChat(channelUrl, { isHidden: !visible });
  // Without a channel the gate gets an empty list, so it has no appointment to ask about.
  const gate = useGate(chat, channelUrl ? [appointmentId] : [], isMedicalSupport);
  const writing = useComposer(chat);

  // Opening the sheet reports 0 at once, even if `chat.unreadCount` is still 3 at that moment.
  const waiting = visible ? 0 : chat.unreadCount;
  // The parent may pass a new function at each render. As an effect event it stays out of the
  // dependencies, so the effect runs again only when the number changes, yet calls the latest
  // function.
  const tellCount = useEffectEvent(props.setUnreadMessageCount);
  useEffect(() => tellCount(waiting), [waiting]);

  // The partner's nickname in the chat comes first. Until there is one, the name comes from the
  // appointment: a patient sees the doctor's, anyone else the patient's.
  const nickname =
    chat.partner?.nickname ?? fullName(isPatient ? appointment.data?.doctor : appointment.data?.patient);
  return (
    <>
      {/* Reads new messages out to those who cannot see the number on the chat's button. */}
      {!visible && chat.isInView && <SpokenMessages chat={chat} />}
      <Dialog
        sheet
        visible={visible}
        scroll={false}
        label={t('chat:messages')}
        onDismiss={onHide}
        style={styles.sheet}
        contentStyle={styles.content}
      >
        <View style={styles.header}>
          <View style={styles.title}>
            <ChatTitle nickname={nickname} isDoctor={isPatient} appointment={appointment.data} />
          </View>
          <IconButton
            name="close"
            color={COLORS.WHITE}
            label={t('notificationsScr:close')}
            onPress={onHide}
          />
        </View>
        {channelUrl ? (
          <Conversation
            chat={chat}
            gate={gate}
            writing={writing}
            placeholder={t('chat:addTextToMessage')}
            closed={<CannotSend appointment={appointment.data} />}
          />
        ) : (
          <View style={styles.withoutChannel}>
            <Loaded read={appointment}>{(data) => <CannotSend appointment={data} />}</Loaded>
          </View>
        )}
      </Dialog>
    </>
  );
}

/**
 * The header's start padding is one touch target wider than its end padding. This balances a close
 * button of that width, so that the title stays in the middle.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, borderTopStartRadius: 30, borderTopEndRadius: 30, backgroundColor: COLORS.BODY },
  content: { flex: 1, padding: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: SIZES.BASE * 4.125,
    paddingStart: SIZES.TOUCH_TARGET + SIZES.BASE / 2,
    paddingEnd: SIZES.BASE / 2,
    backgroundColor: COLORS.PRIMARY,
  },
  title: { flex: 1 },
  withoutChannel: { flex: 1, justifyContent: 'flex-end' },
});
