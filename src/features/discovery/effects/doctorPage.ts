/*
 * Handles the doctor page and its slots as two separate operations, and joins both watchers into
 * one saga for the feature's groups.
 */
import { handleLatest, together } from '@/foundation/request';
import { doctorPage, doctorPageSlots } from '../state/doctorPage';

export const watchFetchDoctorDataForPatient = () => handleLatest(doctorPage);
export const watchUpdateAvailabilitiesInDoctorDataForPatient = () => handleLatest(doctorPageSlots);

export const fetchDoctorDataForPatientSaga = together(
  watchFetchDoctorDataForPatient,
  watchUpdateAvailabilitiesInDoctorDataForPatient,
);
