import type { Action } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select, takeLatest } from 'redux-saga/effects';
import { now } from '@/foundation/clock';
import { getCurrentDateTimeUTC } from '@/foundation/format/dates';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { hearOfStay, stayIn, type PatientStay } from '../state/patientStay';

const MINUTE_MS = 60_000;
const PATIENCE_MS = 10 * MINUTE_MS;

const isAboutDoctor = (action: Action) =>
  action.type === hearOfStay.type &&
  (action as ReturnType<typeof hearOfStay>).payload.isDoctorAway !== undefined;

function* awaitDoctor({ payload }: ReturnType<typeof hearOfStay>): SagaIterator {
  if (!payload.isDoctorAway) return yield call(deviceStorage.remove, 'removeRoomTime');
  yield call(deviceStorage.set, 'removeRoomTime', getCurrentDateTimeUTC());
  // We compare times, since a timer stops while the phone sleeps.
  const since = now();
  do {
    yield delay(MINUTE_MS);
    const { isDoctorAway, stage }: PatientStay = yield select(stayIn);
    // A consultation that has begun goes on without the room.
    if (!isDoctorAway || stage === 'calledIn') return;
  } while (now() - since < PATIENCE_MS);
  yield put(hearOfStay({ question: 'ended' }));
}

/** A doctor who does not come back within ten minutes has left, and the patient is told so. */
export function* watchDoctorAbsence(): SagaIterator {
  yield takeLatest(isAboutDoctor, awaitDoctor);
}
