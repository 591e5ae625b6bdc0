import { useIsFocused } from '@react-navigation/native';
import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { Header } from '@/components/Header';
import { RetryRow } from '@/components/RetryRow';
import { useSafeInsets } from '@/components/useSafeInsets';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentDTO, ChatUser } from '@/records';
import type { Reading } from '@/store/useRead';
import { AlreadyRequestedExtensionModal } from '../components/AlreadyRequestedExtensionModal';
import { ApproveChatExtensionModal } from '../components/ApproveChatExtensionModal';
import { ChatEndedFooter } from '../components/ChatEndedFooter';
import { ChatTitle } from '../components/ChatTitle';
import { Conversation } from '../components/Conversation';
import { KeepChattingModal } from '../components/KeepChattingModal';
import type { Chat } from '../hooks/useChat';
import type { Writing } from '../hooks/useComposer';
import type { Extension } from '../hooks/useExtension';
import type { Gate } from '../hooks/useGate';

interface RealTimeChatViewProps {
  navigation: Navigation;
  isPatient: boolean;
  isMedicalSupport: boolean;
  chat: Chat;
  gate: Gate;
  writing: Writing;
  /** Absent if the channel names no appointment. */
  appointment?: Reading<AppointmentDTO>;
  extension: Extension;
  onAvatarPress?: (user: ChatUser) => void;
}

export function RealTimeChatView(props: RealTimeChatViewProps) {
  const { navigation, isPatient, isMedicalSupport, appointment, extension, ...conversation } = props;
  // Under another page we show no dialog: it would lie over that page.
  const dialog = useIsFocused() ? extension.dialog : undefined;
  const title = (
    <ChatTitle
      nickname={props.chat.partner?.nickname}
      isDoctor={isPatient && !isMedicalSupport}
      appointment={appointment?.data ?? null}
    />
  );

  return (
    <KeyboardAvoidingView
      enabled={Platform.OS === 'ios'}
      behavior="padding"
      keyboardVerticalOffset={useSafeInsets().top}
      style={styles.page}
    >
      <Header
        back
        white
        bgColor={COLORS.PRIMARY}
        title={title}
        navigation={navigation}
        leftStyle={styles.slot}
        rightStyle={styles.slot}
      />
      <Conversation
        {...conversation}
        placeholder={t('chat:typeMessage')}
        closed={appointment && <WhyClosed appointment={appointment} onKeepChatting={extension.open} />}
      />
      <KeepChattingModal
        visible={dialog === 'offer'}
        fee={appointment?.data?.fee}
        isLoading={extension.isExtending}
        onPress={extension.confirm}
        onHide={extension.close}
      />
      {isPatient ? (
        <AlreadyRequestedExtensionModal visible={dialog === 'pending'} onHide={extension.close} />
      ) : (
        <ApproveChatExtensionModal
          visible={dialog === 'pending'}
          handleApprove={extension.approve}
          handleDecline={extension.decline}
          isLoadingApprove={extension.isApproving}
          isLoadingDecline={extension.isDeclining}
          onHide={extension.close}
        />
      )}
    </KeyboardAvoidingView>
  );
}

function WhyClosed({
  appointment,
  onKeepChatting,
}: {
  appointment: Reading<AppointmentDTO>;
  onKeepChatting: () => void;
}) {
  const { data, failed, outdated, reload } = appointment;
  if (failed && (!data || outdated))
    return (
      <View style={styles.failure}>
        <RetryRow onRetry={reload} />
      </View>
    );
  return data && <ChatEndedFooter appointment={data} isOutdated={outdated} onKeepChatting={onKeepChatting} />;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  slot: { flex: 0.25 },
  failure: { padding: SIZES.BASE },
});
