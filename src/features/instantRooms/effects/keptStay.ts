import type { AppStateStatus } from 'react-native';
import { buffers, type EventChannel, type SagaIterator } from 'redux-saga';
import { actionChannel, call, delay, put, select, take } from 'redux-saga/effects';
import { setIsLoggedInTrue } from '@/features/accounts/state/sessionActions';
import { AppointmentStatus as Status } from '@/features/appointments/state/AppointmentStatus';
import { appStates } from '@/foundation/appStates';
import { now } from '@/foundation/clock';
import { parseJson } from '@/foundation/format/parseJson';
import type { Doubt, Handlers } from '@/foundation/request';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import type { PatientRoomStay } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { bookRoomOnce, type Booked, type AdmissionRequest } from '../state/bookRoomOnce';
import { leaveRoom } from '../state/leaveRoom';
import {
  checkStay,
  heldStay,
  isOver,
  moveStay,
  stageOf,
  stayIn,
  type PatientStay,
  type StayRecord,
} from '../state/patientStay';
import { readStay } from '../state/readStay';
import { joinableStay } from '../state/stayRecord';
import { entryEnded } from './enterRoom';
import { findStayElsewhere } from './findStayElsewhere';

const isPatient = (state: RootState) => state.LoginReducer.userRole === 'ROLE_PATIENT';

/** Stores the stay on the phone, so that a patient can rejoin after a restart of the app. */
function* keep(): SagaIterator {
  const { stage, record }: PatientStay = yield select(stayIn);
  // During an entry the earlier stay remains stored: the new one is not certain yet.
  if (stage === 'entering' || !(yield select(isPatient))) return;
  if (stage !== 'none') return yield call(deviceStorage.set, 'isSubbed', JSON.stringify(record));
  for (const key of ['isSubbed', 'isSubbedDate', 'doctorSelected'] as const)
    yield call(deviceStorage.remove, key);
}

function* restore(): SagaIterator {
  if (!(yield select(isPatient))) return;
  const stored: string | null = yield call(deviceStorage.get, 'isSubbed');
  const record = parseJson<Partial<StayRecord>>(stored);
  // Only the server knows whether the doctor still waits in the call. So we count a called patient as in
  // review: if the next check finds the call open, the patient is asked to join once more.
  if (joinableStay(record)) {
    const isCalled = record!.status === Status.INSTANT_STARTED;
    yield put(
      moveStay({ to: 'held', record: isCalled ? { ...record, status: Status.INSTANT_REVIEW } : record }),
    );
  }
  // The stay is over, but the patient may not have read why.
  else if (isUntold(record)) yield put(moveStay({ to: stageOf(record.status), record }));
  yield put(checkStay());
}

/**
 * Whether this is the end of a stay, of which the patient must be told. A decline without a reason means that the
 * patient has left, maybe on another phone.
 */
const isUntold = (record?: Partial<PatientRoomStay>): record is PatientRoomStay =>
  !!record?.status &&
  isOver(stageOf(record.status)) &&
  (record.status !== Status.INSTANT_DECLINED || !!record.decline_reason);

/** A booking whose answer was lost may have made a place that the phone does not know of. */
function* findLostBooking(): SagaIterator {
  const doubt: Doubt<AdmissionRequest> | undefined = yield select(bookRoomOnce.doubtIn);
  const last = doubt?.tries.at(-1)?.request;
  if (!last) return;
  try {
    const { stay: record }: Booked = yield call(bookRoomOnce.run, { ...last, checkOnly: true });
    yield put(moveStay({ to: 'held', record: { ...record, knownSince: now() } }));
  } catch {
    // The booking has made no place, or nobody can tell yet.
  }
}

/** For this long after the entry a doctor may call again, though the consultation counts as conducted. */
const LAST_CALL_MS = 3 * 3_600_000;

function* check(): SagaIterator {
  const { stage: before }: PatientStay = yield select(stayIn);
  if (before === 'none' || before === 'held') yield call(findLostBooking);
  if (yield select(isPatient)) yield call(findStayElsewhere);
  const { record }: PatientStay = yield select(stayIn);
  if (!record) return;
  const read: Partial<PatientRoomStay> = yield call(readStay, record.channelName);
  const { stage, record: held }: PatientStay = yield select(stayIn);
  if (held?.channelName !== record.channelName) return;
  if (read.status === Status.INSTANT_CONDUCTED && now() - (held.knownSince ?? 0) > LAST_CALL_MS)
    return yield put(moveStay({ to: 'none' }));
  if (stage === 'held') {
    const to = isUntold(read) ? stageOf(read.status) : joinableStay(read) ? 'held' : 'none';
    yield put(moveStay({ to, record: read }));
    // The server may have forgotten the stay for a moment only: we look for it in the appointments, now and
    // at each check.
    if (!read.status) yield call(findStayElsewhere);
    return;
  }
  // A patient who waits in line keeps the place until the server says what became of it.
  if (read.status && stage !== 'entering') yield put(moveStay({ to: stageOf(read.status), record: read }));
}

const LOOK_MS = 15_000;
/**
 * Reads the record now and then, or the patient could miss a decline or the call: an event of the room can be lost,
 * and after a restart we do not listen to the room at all.
 */
function* lookNowAndThen(): SagaIterator {
  while (heldStay(yield select())) {
    yield delay(LOOK_MS);
    yield put(checkStay());
  }
}

/** Checks a few times after an entry that seemed lost: a slow server or network may still make its booking. */
function* lookForLateBooking(): SagaIterator {
  for (const pause of [5000, 10_000, 20_000, 30_000]) {
    yield delay(pause);
    if (!(yield select(bookRoomOnce.doubtIn))) return;
    yield put(checkStay());
  }
}

/** Makes one check at a time. All that is asked for during a check is answered by a single further one. */
function* answerChecks(): SagaIterator {
  const due = yield actionChannel(
    [checkStay.type, leaveRoom.types.success, leaveRoom.types.failure],
    buffers.sliding(1),
  );
  for (;;) {
    yield take(due);
    try {
      yield call(check);
    } catch {
      // The next event of the room asks for another check, and so does a pull on the page.
    }
  }
}

/**
 * Checks when the app is opened again: another of the patient's phones may have given up the place meanwhile, and
 * the room does not always tell this.
 */
function* checkAtReturn(): SagaIterator {
  const states: EventChannel<AppStateStatus> = yield call(appStates);
  try {
    for (;;) if ((yield take(states)) === 'active') yield put(checkStay());
  } finally {
    states.close();
  }
}

export const keptStay: Handlers = [
  { types: [moveStay.type, leaveRoom.types.request, leaveRoom.types.success], work: keep, latest: true },
  { types: [setIsLoggedInTrue.type], work: restore, latest: true },
  { types: [moveStay.type], work: lookNowAndThen, latest: true },
  { types: [entryEnded.type], work: lookForLateBooking, latest: true },
  answerChecks,
  checkAtReturn,
];
