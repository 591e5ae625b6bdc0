/*
 * Handles the change of phone number, names both profiles as changed by it, and then requests the
 * user's own profile again.
 */
import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';
import { doctorProfile } from '@/features/profiles/state/doctorProfile';
import { handleInTurn } from '@/features/profiles/state/inTurn';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { fetchOwnProfileAction } from '@/store/actions';
import type { RootState } from '@/store/rootReducer';
import { changePhoneNumber } from '../state/changePhoneNumber';

/**
 * The inner `yield` runs first and delivers the role, which then goes into the action that is put.
 */
function* readProfileAgain(): SagaIterator {
  yield put(fetchOwnProfileAction(yield select((state: RootState) => state.LoginReducer.userRole)));
}

export const watchChangePhoneNumber = () =>
  handleInTurn(changePhoneNumber, { changes: [patientProfile, doctorProfile], then: readProfileAgain });
