import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';
import { doctorProfile } from '@/features/profiles/state/doctorProfile';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { handle } from '@/foundation/request';
import { fetchOwnProfileAction } from '@/store/actions';
import type { RootState } from '@/store/rootReducer';
import { changePhoneNumber } from '../state/changePhoneNumber';

function* readProfileAgain(): SagaIterator {
  yield put(fetchOwnProfileAction(yield select((state: RootState) => state.LoginReducer.userRole)));
}

export const watchChangePhoneNumber = () =>
  handle(changePhoneNumber, { changes: [patientProfile, doctorProfile], then: readProfileAgain });
