export { FetchPatientDataForDoctorViewInstantAppointmentReducer } from './currentPatientRecords';
export { DoctorRoomReducer } from './doctorRoom';
export { PusherDoctorDataReducer } from './doctorRoomRecord';
export { PatientStayReducer } from './patientStay';
export { PusherDoctorReducer } from './pusherDoctor';
export { PusherSpecialtyReducer } from './pusherSpecialty';
export { ChangePatientStatusReducer } from './roomWrites';
export { GetListOfAllPatientsInRoomReducer, GetPatientCountReducer } from './waitingLine';
