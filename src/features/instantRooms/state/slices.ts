export {
  BookPusherAppointmentReducer,
  CancelPatientInstantAppointmentReducer,
  GetEndPusherAppointmentReducer,
  GetPatientDataInstantAppointmentReducer,
} from './instantAppointment';
export { PusherLeaveRoomReducer } from './leaveRoom';
export { GetPatientDataReducer } from './patientData';
export { ChangeProblemDescriptionInstantAppointmentReducer } from './problemDescription';
