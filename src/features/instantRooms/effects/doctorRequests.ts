import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, race, select, take } from 'redux-saga/effects';
import { AppointmentStatus as Status } from '@/features/appointments/state/AppointmentStatus';
import { isInDoubt } from '@/foundation/api';
import { getCurrentDateTimeUTC } from '@/foundation/format/dates';
import { t } from '@/foundation/i18n';
import { handle, handleLatest, perform, type Handlers, type Outcome } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import type { ChannelUserAppointment, InstantChangeStatusRequest, InstantRoomChannel } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { currentPatientRecords } from '../state/currentPatientRecords';
import {
  availabilityChanged,
  consultationStarted,
  isEntered,
  isInReview,
  openRoomCall,
  patientCalled,
  patientConfirmed,
  patientGone,
  roomIn,
  type DoctorRoom,
} from '../state/doctorRoom';
import { doctorRoomRecord, type RoomRecord } from '../state/doctorRoomRecord';
import {
  availabilityChange,
  declineAll,
  encounterStart,
  ENDED,
  patientQuestion,
  patientStatusChange,
  sendAvailability,
  type PatientQuestion,
} from '../state/roomWrites';
import { patientCount, readPatientCount, waitingList } from '../state/waitingLine';
import { RETRY_MS } from './retryMs';

const line = [patientCount, waitingList];
const change = (changeStatus: InstantChangeStatusRequest) =>
  put(patientStatusChange.request({ changeStatus }));
const ask = (about: PatientQuestion) => put(patientQuestion.request(about));

/** The statuses of a patient who is not with the doctor: gone, or back in the line. */
const AWAY: number[] = [Status.INSTANT_PENDING, ...ENDED];

type Answer = Partial<ChannelUserAppointment> | null;
const isPatient = (answer: Answer): answer is ChannelUserAppointment =>
  answer?.user_id != null && !!answer.patient;

/**
 * Makes the patient whom the answer names the current one, unless that patient has left or waits again. An empty
 * answer does not mean that nobody is current: we then ask what has become of the patient.
 */
function* confirmPatient(answer: Answer, { channel_name, userId: asked }: PatientQuestion): SagaIterator {
  const room: DoctorRoom = yield select(roomIn);
  const userId = room.patient?.user_id;
  // Once the next patient has been called, an answer about the previous one comes too late.
  if (asked && userId && asked !== userId) return;
  if (!isPatient(answer)) {
    if (!asked && isInReview(room)) yield ask({ channel_name, userId });
  } else if (!AWAY.includes(answer.status)) yield put(patientConfirmed(answer));
  else if (answer.user_id === userId) yield put(patientGone());
}

/** Counts the line anew: the count on the page may be from before everybody was declined. */
const isAnybodyWaiting = async (channel_name: InstantRoomChannel) => {
  const waiting = await readPatientCount(channel_name).catch(() => null);
  return waiting !== 0;
};

function* takeAnswer(
  answer: Answer,
  { changeStatus: asked }: { changeStatus: InstantChangeStatusRequest },
): SagaIterator {
  const { channel_name, event_name, userId } = asked;
  if (event_name === 'reviewStatus') {
    // When nobody is next, a server may name the patient who has been seen.
    if (isPatient(answer) && answer.status <= Status.INSTANT_REVIEW) return yield put(patientCalled(answer));
    // When nobody waits, an event of the room tells the doctor.
    if (!(yield call(isAnybodyWaiting, channel_name))) return;
    // Somebody waits, so the answer should have named a patient. The server may have called one all the same: we ask.
    showToast('error', t('Generic:error'));
    return yield ask({ channel_name });
  }
  if (event_name !== 'appointmentCancelled') return yield call(confirmPatient, answer, asked);
  const { patient }: DoctorRoom = yield select(roomIn);
  if (userId !== patient?.user_id) return;
  yield put(patientGone());
  yield change({ channel_name, event_name: 'reviewStatus' });
}

function* changePatient(
  action: ReturnType<typeof patientStatusChange.request> & { meta?: unknown },
): SagaIterator {
  const outcome: Outcome<unknown> | undefined = yield call(() =>
    perform(patientStatusChange, action, { changes: line, then: takeAnswer }),
  );
  if (outcome?.ok !== false) return;
  // The request may have failed because the room is over, which its record tells.
  yield put(doctorRoomRecord.outdated());
  // A screen that has sent the request tells of the failure itself.
  if (!action.meta) showToast('error', outcome.failure);
  // The request may have been carried out all the same, or refused since another phone has begun the
  // consultation: we ask.
  yield ask(action.payload.changeStatus);
}

const isChanging = (state: RootState) => state.ChangePatientStatusReducer.isLoading;

/**
 * The doctor's changes never wait for this answer. But one from before a change could bring back a patient who has
 * been declined since. So we ask when no change is under way, and ask again if one comes meanwhile.
 */
function* sendQuestion(action: UnknownAction): SagaIterator {
  const { request, ...ends } = patientStatusChange.types;
  while (yield select(isChanging)) yield take(Object.values(ends));
  const { isOvertaken } = yield race({
    answer: call(() => perform(patientQuestion, action, { changes: line, then: confirmPatient })),
    isOvertaken: take(request),
  });
  if (isOvertaken) yield put(action);
}

function* declineCurrent(
  _: unknown,
  { changeStatus }: { changeStatus: InstantChangeStatusRequest },
): SagaIterator {
  const room: DoctorRoom = yield select(roomIn);
  if (!isInReview(room)) return;
  yield change({ ...changeStatus, userId: room.patient?.user_id, endTime: getCurrentDateTimeUTC() });
}

/**
 * If the record names a patient whom we don't know yet, another of the doctor's phones has called one. We ask
 * who it is.
 */
function* askWhoWasCalled({ channel_name, patientId }: RoomRecord): SagaIterator {
  const room: DoctorRoom = yield select(roomIn);
  if (channel_name && patientId && isEntered(room) && patientId !== room.patient?.user_id)
    yield ask({ channel_name });
}

/**
 * If the answer to the doctor's switch for new patients was lost, the page shows the old position, but the
 * server may have the new one. So we send the old position until the server answers.
 */
function* keepAvailability(): SagaIterator {
  for (;;) {
    yield delay(RETRY_MS);
    const { terms, isOnline }: DoctorRoom = yield select(roomIn);
    if (!terms) return;
    try {
      const availabilityStatus = isOnline ? 1 : 0;
      return yield call(sendAvailability, { channel_name: terms.channel_name, availabilityStatus });
    } catch (failure) {
      if (!isInDoubt(failure)) return;
    }
  }
}

function* changeAvailability(action: UnknownAction): SagaIterator {
  const outcome: Outcome<unknown> | undefined = yield call(() =>
    perform(availabilityChange, action, {
      changes: [doctorRoomRecord],
      *then(_, { changeAvailabilityStatusData: { availabilityStatus } }) {
        yield put(availabilityChanged(availabilityStatus === 1));
      },
    }),
  );
  if (outcome?.ok === false && isInDoubt(outcome.failure)) yield call(keepAvailability);
}

function* tellFailure({ error }: UnknownAction): SagaIterator {
  showToast('error', error);
}
function* tellGeneralFailure(): SagaIterator {
  showToast('error', t('Generic:error'));
}

export const doctorRequests: Handlers = [
  // Both run one by one: an older answer must not replace a newer one.
  { types: [patientStatusChange.types.request], work: changePatient, queued: true },
  { types: [patientQuestion.types.request], work: sendQuestion, queued: true },
  handle(declineAll, { changes: line, then: declineCurrent }),
  handle(encounterStart, {
    changes: [doctorRoomRecord],
    *then({ appointmentId }) {
      yield put(consultationStarted(appointmentId));
      // The patient is being called now, whatever page the doctor has gone to.
      yield put(openRoomCall(appointmentId));
    },
  }),
  { types: [availabilityChange.types.request], work: changeAvailability, latest: true },
  handleLatest(doctorRoomRecord, { then: askWhoWasCalled }),
  handleLatest(patientCount),
  handleLatest(waitingList),
  // The page offers another try, but it may not be in view, so a toast tells of the failure.
  { types: [patientCount.types.failure], work: tellFailure },
  { types: [waitingList.types.failure], work: tellGeneralFailure },
  handleLatest(currentPatientRecords),
];
