import { fetchDoctorDataForPatientSaga } from './doctorPage';
import { fetchDoctorProfileForPatientSaga } from './doctorProfileForPatient';

export const discoveryGroups = [fetchDoctorDataForPatientSaga, fetchDoctorProfileForPatientSaga];
