import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { handleInTurn } from '@/features/profiles/state/inTurn';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { fetchPatientProfileAction } from '@/store/actions';
import { bloodDonor } from '../state/bloodDonor';

/** The profile is what shows the status. */
function* readProfile(): SagaIterator {
  yield put(fetchPatientProfileAction());
}

export const watchBloodDonorStatusProfile = () =>
  handleInTurn(bloodDonor, { changes: [patientProfile], then: readProfile });
