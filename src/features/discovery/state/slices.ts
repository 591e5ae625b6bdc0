export { FetchDoctorDataForPatientReducer } from './doctorPage';
export { DoctorProfileForPatientReducer } from './doctorProfileForPatient';
export { GetAllDoctorsReducer } from './doctorRoster';
