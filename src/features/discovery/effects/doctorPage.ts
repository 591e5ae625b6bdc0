import type { SagaIterator } from 'redux-saga';
import { all, call } from 'redux-saga/effects';
import { handleLatest } from '@/foundation/request';
import { doctorPage, doctorPageSlots } from '../state/doctorPage';

export const watchFetchDoctorDataForPatient = () => handleLatest(doctorPage);
export const watchUpdateAvailabilitiesInDoctorDataForPatient = () => handleLatest(doctorPageSlots);

export function* fetchDoctorDataForPatientSaga(): SagaIterator {
  yield all([call(watchFetchDoctorDataForPatient), call(watchUpdateAvailabilitiesInDoctorDataForPatient)]);
}
