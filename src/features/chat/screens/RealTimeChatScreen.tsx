import { useCallback } from 'react';
import { useAppointment } from '@/features/appointments/shared/useAppointment';
import { useFullScreen } from '@/features/shell/shared/useFullScreen';
import { useStatusBarColor } from '@/features/shell/shared/useStatusBarColor';
import type { Navigation, ScreenProps } from '@/foundation/routes';
import { COLORS } from '@/foundation/theme';
import type { ChatUser } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { useChat } from '../hooks/useChat';
import { useComposer } from '../hooks/useComposer';
import { useExtension } from '../hooks/useExtension';
import { usePairGate } from '../hooks/usePairGate';
import { appointmentIdOf, isSupportChannel } from '../state/channelOfPair';
import { RealTimeChatView } from './RealTimeChatView';

/** The page of one chat. Its channel, not the route's parameter, says whether it is with medical support. */
export function RealTimeChatScreen({ route, navigation }: ScreenProps<'RealTimeChat' | 'MedicalSupport'>) {
  useFullScreen();
  useStatusBarColor(COLORS.PRIMARY);
  const { channelUrl } = route.params;
  // A notification can open another chat on this page. The key then starts the page afresh, so that nothing
  // of the earlier chat stays, least of all what was typed.
  return (
    <RealTimeChat
      key={channelUrl}
      channelUrl={channelUrl}
      navigation={navigation as Navigation}
      hasProfiles={route.name === 'RealTimeChat'}
    />
  );
}

interface RealTimeChatProps {
  channelUrl: string;
  navigation: Navigation;
  /** Whether this stack has pages for the people in the chat. The home's, where medical support opens, has none. */
  hasProfiles: boolean;
}

function RealTimeChat({ channelUrl, navigation, hasProfiles }: RealTimeChatProps) {
  const isPatient = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_PATIENT');
  const chat = useChat(channelUrl);
  const channel = chat.channel.data;
  const isMedicalSupport = !!channel && isSupportChannel(channel);
  const appointmentId = channel ? appointmentIdOf(channel) : undefined;
  const gate = usePairGate(chat, appointmentId, isMedicalSupport);
  // While the chat is closed, we keep reading the appointment: a request for more time can come or be answered.
  const appointment = useAppointment(gate.visitId, { againAt: gate.status === 'closed' && gate.beats });
  const extension = useExtension(
    appointment.data,
    isPatient
      ? (paid) => navigation.navigate('ExtendChatPayment', { appointmentId: paid.appointmentId })
      : undefined,
  );

  const { ownId } = chat;
  const doctorId = Number(channel?.metadata.doctorId);
  const navigateToUserProfile = useCallback(
    ({ userId }: ChatUser) => {
      if (userId === ownId) navigation.navigate('PersonalProfile');
      else if (isPatient && doctorId) navigation.navigate('ViewDoctorProfile', { doctorId });
      else if (!isPatient && appointmentId) navigation.navigate('AppointmentDetails', { appointmentId });
    },
    [navigation, ownId, isPatient, doctorId, appointmentId],
  );

  return (
    <RealTimeChatView
      navigation={navigation}
      isPatient={isPatient}
      isMedicalSupport={isMedicalSupport}
      chat={chat}
      gate={gate}
      writing={useComposer(chat)}
      appointment={appointmentId ? appointment : undefined}
      extension={extension}
      // A doctor who presses the patient's picture gets to their appointment, so the chat must have one.
      onAvatarPress={hasProfiles && (isPatient || appointmentId) ? navigateToUserProfile : undefined}
    />
  );
}
