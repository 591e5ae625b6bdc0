import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';
import { handle } from '@/foundation/request';
import { fetchDoctorProfileAction, fetchPatientProfileAction } from '@/store/actions';
import type { RootState } from '@/store/rootReducer';
import { changePhoneNumber } from '../state/changePhoneNumber';

function* readProfileAgain(): SagaIterator {
  const isPatient: boolean = yield select(
    (state: RootState) => state.LoginReducer.userRole === 'ROLE_PATIENT',
  );
  yield put(isPatient ? fetchPatientProfileAction() : fetchDoctorProfileAction());
}

export const watchChangePhoneNumber = () => handle(changePhoneNumber, readProfileAgain);
