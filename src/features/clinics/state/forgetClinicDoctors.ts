import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { doctorsOfAllClinics, doctorsOfClinic, doctorsOfSpeciality } from './clinicDoctors';

/** The lists carry each doctor's free slots, which a booking or a cancellation changes. */
export function* forgetClinicDoctors(): SagaIterator {
  for (const list of [doctorsOfClinic, doctorsOfSpeciality, doctorsOfAllClinics]) yield put(list.reset());
}
