export { FetchDoctorDataForPatientReducer } from './doctorPage';
