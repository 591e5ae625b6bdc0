import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { appointmentDetails } from '@/features/appointments/state/appointmentDetails';
import { readBack, type AboutAppointment } from '@/features/appointments/state/appointmentRequests';
import { localAction, operation, requestSlice, runAsStep } from '@/foundation/request';
import { chat } from '@/platform/chat';
import type { AppointmentDTO, AppointmentId, ChatChannel } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { channelOfPair, metadataOfPair, type ChatPair, type ChatParty } from './channelOfPair';
import { channelCreation, channelOfAppointment } from './groupChannels';

type Progress = 'underWay' | 'failed' | undefined;

const setProgress = localAction<AboutAppointment & { progress: Progress }>('APPOINTMENT_CHAT_PROGRESS');

const isParty = (person?: AppointmentDTO['patient' | 'doctor']) =>
  person?.id != null && person.user?.id != null;

/**
 * The two who chat about an appointment, or nothing if the patient has no account, as when a clinic has entered him.
 */
export const pairOf = ({ patient, doctor }: AppointmentDTO): ChatPair | undefined =>
  isParty(patient) && isParty(doctor)
    ? { patient: patient as ChatParty, doctor: doctor as ChatParty }
    : undefined;

function* openChat({ appointmentId }: AboutAppointment): SagaIterator<void> {
  const held: AppointmentDTO | null = yield select(
    (state: RootState) =>
      appointmentDetails.held(state.FetchAppointmentDetailsForPatientReducer, { appointmentId }).data,
  );
  const pair = pairOf(held ?? (yield call(readBack, { appointmentId })));
  if (!pair) return;
  const { url }: ChatChannel = yield call(() => runAsStep(channelCreation, channelOfPair(pair)));
  yield call(chat.setMetadata, url, metadataOfPair(pair, appointmentId));
  // The appointment gets the channel's address last, so that every appointment with an address has a chat that works.
  yield call(() => runAsStep(channelOfAppointment, { channelUrl: url, appointmentId }));
}

/** Gives an approved appointment its channel. Every step can be taken twice without harm. */
export const appointmentChatOpening = operation({
  type: 'OPEN_APPOINTMENT_CHAT',
  *run({ appointmentId }: AboutAppointment): SagaIterator<void> {
    yield put(setProgress({ appointmentId, progress: 'underWay' }));
    try {
      yield call(openChat, { appointmentId });
    } catch (failure) {
      yield put(setProgress({ appointmentId, progress: 'failed' }));
      throw failure;
    }
    yield put(setProgress({ appointmentId, progress: undefined }));
  },
});

/**
 * Whether the chat of each appointment is being opened, or could not be. There can be several at once, since
 * a doctor approves one appointment after the other.
 */
export const appointmentChatsReducer = requestSlice([], {
  initial: {} as Partial<Record<AppointmentId, Progress>>,
  on: {
    [setProgress.type]: (_, { payload }: ReturnType<typeof setProgress>) => ({
      [payload.appointmentId]: payload.progress,
    }),
  },
});
