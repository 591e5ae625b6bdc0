import { currentPatientRecords } from './currentPatientRecords';
import { doctorRoomRecord } from './doctorRoomRecord';
import { instantBooking, instantCancellation, instantEnd, instantPatientData } from './instantAppointment';
import { leaveRoom } from './leaveRoom';
import { patientData } from './patientData';
import { problemDescriptionChange } from './problemDescription';
import { availabilityChange, declineAll, encounterStart, patientStatusChange } from './roomWrites';
import { patientCount, waitingList } from './waitingLine';
import { pusherDoctor } from './pusherDoctor';
import { pusherSpecialty } from './pusherSpecialty';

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

export const {
  request: pusherDoctorDataAction,
  success: pusherDoctorDataSuccessAction,
  failure: pusherDoctorDataErrorAction,
  toggle: pusherDoctorDataSuccessOrErrorToggleAction,
  reset: resetPusherDoctorDataAction,
} = doctorRoomRecord;

export const {
  request: changeAvailabilityStatusInstantAppointmentAction,
  success: changeAvailabilityStatusInstantAppointmentSuccessAction,
  failure: changeAvailabilityStatusInstantAppointmentErrorAction,
  toggle: changeAvailabilityStatusInstantAppointmentSuccessOrErrorToggleAction,
} = availabilityChange;

export const {
  request: changePatientStatusAction,
  success: changePatientStatusSuccessAction,
  failure: changePatientStatusErrorAction,
  toggle: changePatientStatusSuccessOrErrorToggleAction,
  reset: resetChannelAppointment,
} = patientStatusChange;

export const {
  request: startPusherEncounterAction,
  success: startPusherEncounterSuccessAction,
  failure: startPusherEncounterErrorAction,
  toggle: startPusherEncounterSuccessOrErrorToggleAction,
  reset: resetStartPusherEncounterAction,
} = encounterStart;

export const {
  request: getPatientCountAction,
  success: getPatientCountSuccessAction,
  failure: getPatientCountErrorAction,
  toggle: getPatientCountSuccessOrErrorToggleAction,
  reset: resetPatientCountAction,
} = patientCount;

export const {
  request: getListOfPatientsInRoomAction,
  success: getListOfPatientsInRoomSuccessAction,
  failure: getListOfPatientsInRoomErrorAction,
  toggle: getListOfPatientsInRoomSuccessOrErrorToggleAction,
} = waitingList;

export const {
  request: declineAllAppointmentsAction,
  success: declineAllAppointmentsSuccessAction,
  failure: declineAllAppointmentsErrorAction,
  toggle: declineAllAppointmentsSuccessOrErrorToggleAction,
} = declineAll;

export const {
  request: fetchPatientDataForDoctorViewInstantAppointmentAction,
  success: fetchPatientDataForDoctorViewInstantAppointmentSuccessAction,
  failure: fetchPatientDataForDoctorViewInstantAppointmentErrorAction,
  toggle: fetchPatientDataForDoctorViewInstantAppointmentSuccessOrErrorToggleAction,
  reset: resetFetchPatientDataForDoctorViewInstantAppointmentAction,
} = currentPatientRecords;

export const {
  request: pusherSpecialtyAction,
  success: pusherSpecialtySuccessAction,
  failure: pusherSpecialtyErrorAction,
  toggle: pusherSpecialtySuccessOrErrorToggleAction,
  reset: pusherSpecialtyResetAction,
} = pusherSpecialty;

export const {
  request: pusherDoctorAction,
  success: pusherDoctorSuccessAction,
  failure: pusherDoctorErrorAction,
  toggle: pusherDoctorSuccessOrErrorToggleAction,
  reset: resetPusherDoctorAction,
} = pusherDoctor;
