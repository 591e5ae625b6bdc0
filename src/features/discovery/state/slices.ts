export { FetchDoctorDataForPatientReducer } from './doctorPage';
export { DoctorProfileForPatientReducer } from './doctorProfileForPatient';
