import { put } from 'redux-saga/effects';
import type { AboutAppointment } from '@/features/appointments/state/appointmentRequests';
import { ApiClient, Endpoints } from '@/foundation/api';
import { handle, handleLatest, localAction, notSignedIn, operation } from '@/foundation/request';
import { chat } from '@/platform/chat';
import type { EncounterChatMessageRequest } from '@/records';
import { inChat } from '../state/chatSignIn';
import { encounterMessages } from '../state/encounterMessages';
import type { AboutChannel, Invitees } from '../state/groupChannels';

export const moveChannelToPriority = localAction<AboutChannel>('MOVE_CHANNEL_TO_PRIORITY');

export const channelInvitation = operation({
  type: 'GROUP_CHANNEL_INVITE',
  run: inChat(({ inviteUserIdList, channelUrl }: Invitees & AboutChannel) =>
    chat.invite(channelUrl, inviteUserIdList),
  ),
});

export const invitationPreference = operation({
  type: 'GROUP_CHANNEL_SET_INVITATION_PREFERENCE',
  run: inChat(({ isAutoAccept }: AboutChannel & { isAutoAccept: boolean }) =>
    chat.setAutoAccept(isAutoAccept).then(() => ({ autoAccept: isAutoAccept })),
  ),
});

export const messagingData = operation({
  type: 'FETCH_MESSAGING_DATA',
  async run() {
    const confirmedAppointments = await ApiClient.getRequestData(Endpoints.FETCH_CONFIRMED_APPOINTMENTS_URL);
    if (confirmedAppointments === notSignedIn) return notSignedIn;
    const unreadMessages = await ApiClient.getRequestData(Endpoints.FETCH_UNREAD_MESSAGES_URL);
    return { confirmedAppointments, unreadMessages };
  },
});

export const fetchChatMessagesInitailCallToggleAction = localAction(
  'FETCH_CHAT_MESSAGES_INITIAL_CALL_TOGGLE',
);

export interface NewEncounterMessage extends AboutAppointment {
  message: EncounterChatMessageRequest;
  fetchMessagesAgain?: boolean;
}

export const newEncounterMessage = operation({
  type: 'ADD_CHAT_MESSAGE',
  run: ({ message }: NewEncounterMessage) =>
    ApiClient.postRequestData(Endpoints.ADD_CHAT_MESSAGE_URL, JSON.stringify(message)),
});

export const unusedChatHandlers = [
  handle(channelInvitation),
  handle(invitationPreference),
  handleLatest(messagingData),
  handle(newEncounterMessage, {
    *then(_, { appointmentId, message, fetchMessagesAgain }) {
      if (fetchMessagesAgain) yield put(encounterMessages.request({ appointmentId, chatId: message.chatId }));
    },
  }),
];
