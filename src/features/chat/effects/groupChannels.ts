import type { SagaIterator } from 'redux-saga';
import { put, select, takeEvery } from 'redux-saga/effects';
import { appointmentDetails } from '@/features/appointments/state/appointmentDetails';
import type { AboutAppointment } from '@/features/appointments/state/appointmentRequests';
import { handle, handleLatest, type Held } from '@/foundation/request';
import type { AppointmentDTO } from '@/records';
import type { RootState } from '@/store/rootReducer';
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

/** The doctor may have gone on to another appointment, whose buttons must not lock under their finger. */
function* readAgainIfOpen(_: unknown, { appointmentId }: AboutAppointment): SagaIterator {
  const { data, loading }: Held<AppointmentDTO> = yield select((state: RootState) =>
    appointmentDetails.held(state.FetchAppointmentDetailsForPatientReducer, { appointmentId }),
  );
  if (data || loading) yield put(appointmentDetails.outdated());
}

export const watchFetchGroupChannelsList = () => handleLatest(channelList);
export const watchFetchGroupChannel = () => handleLatest(openChannel);
export const watchGroupChannelCreate = () => handle(channelCreation, { changes: [channelList] });
export const watchGroupChannelInvite = () => handle(channelInvitation);
export const watchGroupChannelSetInvitationPreference = () => handle(invitationPreference);
export const watchAddGroupChannelToAppointment = () =>
  handle(channelOfAppointment, { then: readAgainIfOpen });

export function* watchMarkChatAsRead(): SagaIterator {
  yield takeEvery(markChatAsRead.type, ({ payload }: ReturnType<typeof markChatAsRead>) =>
    sbMarkAsRead(payload),
  );
}
