/*
 * Collects the feature's sagas in one list, so a new one has to be added here.
 */
import { fetchDoctorDataForPatientSaga } from './doctorPage';
import { fetchDoctorProfileForPatientSaga } from './doctorProfileForPatient';
import { getAllDoctorsSaga } from './doctorRoster';

export const discoveryGroups = [
  fetchDoctorDataForPatientSaga,
  fetchDoctorProfileForPatientSaga,
  getAllDoctorsSaga,
];
