export {
  BookPusherAppointmentReducer,
  CancelPatientInstantAppointmentReducer,
  GetEndPusherAppointmentReducer,
  GetPatientDataInstantAppointmentReducer,
} from './instantAppointment';
export { PusherLeaveRoomReducer } from './leaveRoom';
export { GetPatientDataReducer } from './patientData';
export { PatientStayReducer } from './patientStay';
export { ChangeProblemDescriptionInstantAppointmentReducer } from './problemDescription';
export { FetchPatientDataForDoctorViewInstantAppointmentReducer } from './currentPatientRecords';
export { DoctorRoomReducer } from './doctorRoom';
export { PusherDoctorDataReducer } from './doctorRoomRecord';
export {
  ChangeAvailabilityStatusInstantAppointmentReducer,
  ChangePatientStatusReducer,
  DeclineAllAppointmentsReducer,
  StartPusherEncounterReducer,
} from './roomWrites';
export { GetListOfAllPatientsInRoomReducer, GetPatientCountReducer } from './waitingLine';
export { PusherDoctorReducer } from './pusherDoctor';
export { PusherSpecialtyReducer } from './pusherSpecialty';
