import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select } from 'redux-saga/effects';
import { AppointmentStatus as Status } from '@/features/appointments/state/AppointmentStatus';
import { isInDoubt } from '@/foundation/api';
import { getCurrentDateTimeUTC } from '@/foundation/format/dates';
import { t } from '@/foundation/i18n';
import { handle, handleLatest, perform, type Handlers, type Outcome } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import type { ChannelUserAppointment, InstantChangeStatusRequest, InstantRoomChannel } from '@/records';
import { currentPatientRecords } from '../state/currentPatientRecords';
import {
  availabilityChanged,
  consultationStarted,
  isHeld,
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

/** With these a patient is no longer, or not yet again, the doctor's. */
const AWAY: number[] = [Status.INSTANT_PENDING, ...ENDED];

type Answer = Partial<ChannelUserAppointment> | null;
const isPatient = (answer: Answer): answer is ChannelUserAppointment =>
  answer?.user_id != null && !!answer.patient;

/** Who is named is the current patient. An empty answer takes nobody away: that patient is then asked for by name. */
function* confirmPatient(answer: Answer, { channel_name, userId: asked }: PatientQuestion): SagaIterator {
  const room: DoctorRoom = yield select(roomIn);
  const userId = room.patient?.user_id;
  // Once the next patient has been called, an answer about the one before comes too late.
  if (asked && userId && asked !== userId) return;
  if (!isPatient(answer)) {
    if (!asked && isInReview(room)) yield ask({ channel_name, userId });
  } else if (!AWAY.includes(answer.status)) yield put(patientConfirmed(answer));
  else if (answer.user_id === userId) yield put(patientGone());
}

/** As the line is now: the count on the page may be from before everybody was declined. */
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
    // With nobody next, a server may name the one who has been seen.
    if (isPatient(answer) && answer.status <= Status.INSTANT_REVIEW) return yield put(patientCalled(answer));
    // The room itself tells the doctor when nobody waits.
    if (!(yield call(isAnybodyWaiting, channel_name))) return;
    // Somebody waits, so the answer should have named a patient. It may have called one all the same.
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
  // It may be the room that is over.
  yield put(doctorRoomRecord.outdated());
  // A screen that has sent the request tells of the failure itself.
  if (!action.meta) showToast('error', outcome.failure);
  // The request may have been carried out all the same, or refused since another phone has begun the consultation.
  yield ask(action.payload.changeStatus);
}

const answerQuestion = handle(patientQuestion, { changes: line, then: confirmPatient });

function* declineCurrent(
  _: unknown,
  { changeStatus }: { changeStatus: InstantChangeStatusRequest },
): SagaIterator {
  const room: DoctorRoom = yield select(roomIn);
  if (!isInReview(room)) return;
  yield change({ ...changeStatus, userId: room.patient?.user_id, endTime: getCurrentDateTimeUTC() });
}

/** A patient can be called from another of the doctor's phones. */
function* askWhoWasCalled({ channel_name, patientId }: RoomRecord): SagaIterator {
  const room: DoctorRoom = yield select(roomIn);
  if (channel_name && patientId && isHeld(room) && patientId !== room.patient?.user_id)
    yield ask({ channel_name });
}

/** After a doubt the page shows what held before, and the server may hold the other. It is told until it answers. */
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
  // An older answer must not bring back a patient who has been declined since.
  {
    types: [patientStatusChange.types.request, patientQuestion.types.request],
    work: (action: ReturnType<typeof patientStatusChange.request>) =>
      action.type === patientQuestion.types.request ? answerQuestion.work(action) : changePatient(action),
    queued: true,
  },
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
  // The page offers another try, and may not be in view.
  { types: [patientCount.types.failure], work: tellFailure },
  { types: [waitingList.types.failure], work: tellGeneralFailure },
  handleLatest(currentPatientRecords),
];
