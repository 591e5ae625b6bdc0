import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { handle } from '@/foundation/request';
import { fetchPatientProfileAction } from '@/store/actions';
import { bloodDonor } from '../state/bloodDonor';

/** The profile is what shows the status. */
function* readProfile(): SagaIterator {
  yield put(fetchPatientProfileAction());
}

export const watchBloodDonorStatusProfile = () => handle(bloodDonor, { then: readProfile });
