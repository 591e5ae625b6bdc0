import type { SagaIterator } from 'redux-saga';
import { call, race, take } from 'redux-saga/effects';
import { handleLatest, type Operation } from '@/foundation/request';
import { doctorProfile, doctorReviews } from '../state/doctorProfile';
import { patientProfile } from '../state/patientProfile';
import { profileWritten } from '../state/profileWrites';

/** A read still on its way when a write is done would bring the old values back, so it is dropped. */
function* handleRead<Own>(read: Operation<void, Own>): SagaIterator {
  for (;;) yield race([call(() => handleLatest(read)), take(profileWritten.type)]);
}

export const watchFetchPatientProfile = () => handleRead(patientProfile);
export const watchFetchDoctorProfile = () => handleRead(doctorProfile);
export const watchFetchDoctorReviews = () => handleLatest(doctorReviews);
