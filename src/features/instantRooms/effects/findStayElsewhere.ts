import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { now } from '@/foundation/clock';
import type { PatientRoomStay } from '@/records';
import { findStay } from '../state/findStay';
import { moveStay, stayIn } from '../state/patientStay';

/** Looks for a place that was booked on another of the patient's phones, so that this phone has it too. */
export function* findStayElsewhere(): SagaIterator {
  if ((yield select(stayIn)).stage !== 'none') return;
  try {
    const record: PatientRoomStay | undefined = yield call(findStay);
    if (record && (yield select(stayIn)).stage === 'none')
      yield put(moveStay({ to: 'held', record: { ...record, knownSince: now() } }));
  } catch {
    // The next check looks again.
  }
}
