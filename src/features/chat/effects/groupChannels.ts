/*
 * Lists the handlers for group channels: reading the list, opening and creating a channel, getting
 * the one of an appointment, and marking a chat as read. A new channel names the list as changed,
 * while an appointment's channel can make that appointment be read again.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { appointmentDetails } from '@/features/appointments/state/appointmentDetails';
import type { AboutAppointment } from '@/features/appointments/state/appointmentRequests';
import { handle, handleLatest, type Handlers, type Held } from '@/foundation/request';
import { chat } from '@/platform/chat';
import type { AppointmentDTO } from '@/records';
import type { RootState } from '@/store/rootReducer';
import {
  channelCreation,
  channelList,
  channelOfAppointment,
  markChatAsRead,
  openChannel,
} from '../state/groupChannels';
import { quietly } from '../state/quietly';

/**
 * If the store holds this appointment, it is read again. Another one is left alone, or the buttons of its page
 * would be locked meanwhile.
 */
function* readAgainIfOpen(_: unknown, { appointmentId }: AboutAppointment): SagaIterator {
  const { data, loading }: Held<AppointmentDTO> = yield select((state: RootState) =>
    appointmentDetails.held(state.FetchAppointmentDetailsForPatientReducer, { appointmentId }),
  );
  // A read still under way counts too, since it may have begun before the channel was there.
  if (data || loading) yield put(appointmentDetails.outdated());
}

/**
 * Puts nothing into the store, neither on success nor on failure.
 */
function* markRead({ payload }: ReturnType<typeof markChatAsRead>): SagaIterator {
  yield call(quietly, chat.markRead(payload.channelUrl));
}

/**
 * `markChatAsRead` is a plain action and not a request, so its entry spells out its type and its
 * work.
 */
export const groupChannels: Handlers = [
  handleLatest(channelList),
  handleLatest(openChannel),
  handle(channelCreation, { changes: [channelList] }),
  handle(channelOfAppointment, { then: readAgainIfOpen }),
  { types: [markChatAsRead.type], work: markRead },
];
