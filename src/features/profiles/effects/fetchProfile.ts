import type { SagaIterator } from 'redux-saga';
import { call, race, take } from 'redux-saga/effects';
import { handleLatest, type Operation } from '@/foundation/request';
import { doctorPersonalProfileUpdate } from '../state/doctorPersonalProfileUpdate';
import { doctorProfile, doctorReviews } from '../state/doctorProfile';
import { patientProfile } from '../state/patientProfile';
import { patientProfileUpdate } from '../state/patientProfileUpdate';

/** A read still on its way when an update is saved would bring the old values back, so it is dropped. */
function* handleRead<Own>(read: Operation<void, Own>, updateSaved: string): SagaIterator {
  for (;;) yield race([call(() => handleLatest(read)), take(updateSaved)]);
}

export const watchFetchPatientProfile = () => handleRead(patientProfile, patientProfileUpdate.types.success);
export const watchFetchDoctorProfile = () =>
  handleRead(doctorProfile, doctorPersonalProfileUpdate.types.success);
export const watchFetchDoctorReviews = () => handleLatest(doctorReviews);
