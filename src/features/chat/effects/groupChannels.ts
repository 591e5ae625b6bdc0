import type { SagaIterator } from 'redux-saga';
import { takeEvery } from 'redux-saga/effects';
import { appointmentDetails } from '@/features/appointments/state/appointmentDetails';
import { handle, handleLatest } from '@/foundation/request';
import { sbMarkAsRead } from '../state/chatService';
import {
  channelCreation,
  channelInvitation,
  channelList,
  channelOfAppointment,
  invitationPreference,
  markChatAsRead,
  openChannel,
} from '../state/groupChannels';

export const watchFetchGroupChannelsList = () => handleLatest(channelList);
export const watchFetchGroupChannel = () => handleLatest(openChannel);
export const watchGroupChannelCreate = () => handle(channelCreation, { changes: [channelList] });
export const watchGroupChannelInvite = () => handle(channelInvitation);
export const watchGroupChannelSetInvitationPreference = () => handle(invitationPreference);
export const watchAddGroupChannelToAppointment = () =>
  handle(channelOfAppointment, { changes: [appointmentDetails] });

export function* watchMarkChatAsRead(): SagaIterator {
  yield takeEvery(markChatAsRead.type, ({ payload }: ReturnType<typeof markChatAsRead>) =>
    sbMarkAsRead(payload),
  );
}
