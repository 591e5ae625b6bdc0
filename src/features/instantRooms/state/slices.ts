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
