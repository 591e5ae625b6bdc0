import { instantBooking, instantCancellation, instantEnd, instantPatientData } from './instantAppointment';
import { leaveRoom } from './leaveRoom';
import { patientData } from './patientData';
import { problemDescriptionChange } from './problemDescription';

export { checkStay } from './patientStay';

export const {
  request: getPatientDataAction,
  success: getPatientDataSuccessAction,
  failure: getPatientDataErrorAction,
  toggle: getPatientDataSuccessOrErrorToggleAction,
  reset: resetPatientData,
} = patientData;

export const {
  request: changeProblemDescriptionInstantAppointmentAction,
  success: changeProblemDescriptionInstantAppointmentSuccessAction,
  failure: changeProblemDescriptionInstantAppointmentErrorAction,
  toggle: changeProblemDescriptionInstantAppointmentSuccessOrErrorToggleAction,
} = problemDescriptionChange;

export const {
  request: pusherLeaveRoomAction,
  success: pusherLeaveRoomSuccessAction,
  failure: pusherLeaveRoomErrorAction,
  toggle: pusherLeaveRoomSuccessOrErrorToggleAction,
} = leaveRoom;

export const {
  request: bookPusherAppointmentAction,
  success: bookPusherAppointmentSuccessAction,
  failure: bookPusherAppointmentErrorAction,
  toggle: bookPusherAppointmentSuccessOrErrorToggleAction,
} = instantBooking;

export const {
  request: cancelPatientInstantAppointmentAction,
  success: cancelPatientInstantAppointmentSuccessAction,
  failure: cancelPatientInstantAppointmentErrorAction,
  toggle: cancelPatientInstantAppointmentSuccessOrErrorToggleAction,
} = instantCancellation;

export const {
  request: endPatientAppointmentAction,
  success: endPatientAppointmentSuccessAction,
  failure: endPatientAppointmentErrorAction,
  toggle: endPatientAppointmentSuccessOrErrorToggleAction,
} = instantEnd;

export const {
  request: getPatientDataInstantAppointmentAction,
  success: getPatientDataInstantAppointmentSuccessAction,
  failure: getPatientDataInstantAppointmentErrorAction,
  toggle: getPatientDataInstantAppointmentSuccessOrErrorToggleAction,
} = instantPatientData;
