import {
  approveAppointment,
  cancelAppointment,
  conductedAppointment,
  declineAppointment,
  markAppointmentAsPaymentCollected,
  markAppointmentAsPaymentNotCollected,
  notConductedAppointment,
  referAppointment,
  updateDoctorCallPatientStatus,
} from './doctorActions';
import {
  doctorAllAppointments,
  doctorClinicAppointments,
  doctorCustomRangeAppointments,
  doctorHistoryAppointments,
  doctorOnlineAppointments,
  doctorTodaysAppointments,
  doctorUpcomingAppointments,
} from './doctorAppointments';
import { doctorViewRefresh, patientDataForDoctor } from './doctorView';

export const {
  request: fetchDoctorTodaysAppointmentsAction,
  success: fetchDoctorTodaysAppointmentsSuccessAction,
  failure: fetchDoctorTodaysAppointmentsErrorAction,
  toggle: fetchDoctorTodaysAppointmentsSuccessOrErrorToggleAction,
} = doctorTodaysAppointments;

export const {
  request: fetchDoctorUpcomingAppointmentsAction,
  success: fetchDoctorUpcomingAppointmentsSuccessAction,
  failure: fetchDoctorUpcomingAppointmentsErrorAction,
  toggle: fetchDoctorUpcomingAppointmentsSuccessOrErrorToggleAction,
} = doctorUpcomingAppointments;

export const {
  request: fetchDoctorHistoryAppointmentsAction,
  success: fetchDoctorHistoryAppointmentsSuccessAction,
  failure: fetchDoctorHistoryAppointmentsErrorAction,
  toggle: fetchDoctorHistoryAppointmentsSuccessOrErrorToggleAction,
} = doctorHistoryAppointments;

export const {
  request: fetchDoctorCustomRangeAppointmentsAction,
  success: fetchDoctorCustomRangeAppointmentsSuccessAction,
  failure: fetchDoctorCustomRangeAppointmentsErrorAction,
  toggle: fetchDoctorCustomRangeAppointmentsSuccessOrErrorToggleAction,
  reset: resetFetchDoctorCustomRangeAppointmentsAction,
} = doctorCustomRangeAppointments;

export const {
  request: fetchDoctorAllAppointmentsAction,
  success: fetchDoctorAllAppointmentsSuccessAction,
  failure: fetchDoctorAllAppointmentsErrorAction,
  toggle: fetchDoctorAllAppointmentsSuccessOrErrorToggleAction,
  reset: fetchDoctorAllClinicOnlineAppointmentsResetAction,
} = doctorAllAppointments;

export const {
  request: fetchDoctorClinicAppointmentsAction,
  success: fetchDoctorClinicAppointmentsSuccessAction,
  failure: fetchDoctorClinicAppointmentsErrorAction,
  toggle: fetchDoctorClinicAppointmentsSuccessOrErrorToggleAction,
} = doctorClinicAppointments;

export const {
  request: fetchDoctorOnlineAppointmentsAction,
  success: fetchDoctorOnlineAppointmentsSuccessAction,
  failure: fetchDoctorOnlineAppointmentsErrorAction,
  toggle: fetchDoctorOnlineAppointmentsSuccessOrErrorToggleAction,
} = doctorOnlineAppointments;

export const {
  request: fetchPatientDataForDoctorViewAction,
  success: fetchPatientDataForDoctorViewSuccessAction,
  failure: fetchPatientDataForDoctorViewErrorAction,
  toggle: fetchPatientDataForDoctorViewSuccessOrErrorToggleAction,
  reset: resetFetchPatientDataForDoctorViewAction,
} = patientDataForDoctor;

export const {
  request: updateAppointmentDetailsForDoctorViewAction,
  success: updateAppointmentDetailsForDoctorViewSuccessAction,
  failure: updateAppointmentDetailsForDoctorViewErrorAction,
} = doctorViewRefresh;

export const {
  request: approveAppointmentAction,
  success: approveAppointmentSuccessAction,
  failure: approveAppointmentErrorAction,
  toggle: approveAppointmentSuccessOrErrorToggleAction,
  reset: resetAppointmentAction,
} = approveAppointment;

export const {
  request: declineAppointmentAction,
  success: declineAppointmentSuccessAction,
  failure: declineAppointmentErrorAction,
  toggle: declineAppointmentSuccessOrErrorToggleAction,
} = declineAppointment;

export const {
  request: cancelAppointmentAction,
  success: cancelAppointmentSuccessAction,
  failure: cancelAppointmentErrorAction,
  toggle: cancelAppointmentSuccessOrErrorToggleAction,
} = cancelAppointment;

export const {
  request: referAppointmentAction,
  success: referAppointmentSuccessAction,
  failure: referAppointmentErrorAction,
  toggle: referAppointmentSuccessOrErrorToggleAction,
} = referAppointment;

export const {
  request: conductedAppointmentAction,
  success: conductedAppointmentSuccessAction,
  failure: conductedAppointmentErrorAction,
  toggle: conductedAppointmentSuccessOrErrorToggleAction,
} = conductedAppointment;

export const {
  request: notConductedAppointmentAction,
  success: notConductedAppointmentSuccessAction,
  failure: notConductedAppointmentErrorAction,
  toggle: notConductedAppointmentSuccessOrErrorToggleAction,
} = notConductedAppointment;

export const {
  request: updateDoctorCallPatientStatusAction,
  success: updateDoctorCallPatientStatusSuccessAction,
  failure: updateDoctorCallPatientStatusErrorAction,
  toggle: updateDoctorCallPatientStatusSuccessOrErrorToggleAction,
} = updateDoctorCallPatientStatus;

export const {
  request: markAppointmentAsPaymentCollectedAction,
  success: markAppointmentAsPaymentCollectedSuccessAction,
  failure: markAppointmentAsPaymentCollectedErrorAction,
  toggle: markAppointmentAsPaymentCollectedSuccessOrErrorToggleAction,
} = markAppointmentAsPaymentCollected;

export const {
  request: markAppointmentAsPaymentNotCollectedAction,
  success: markAppointmentAsPaymentNotCollectedSuccessAction,
  failure: markAppointmentAsPaymentNotCollectedErrorAction,
  toggle: markAppointmentAsPaymentNotCollectedSuccessOrErrorToggleAction,
} = markAppointmentAsPaymentNotCollected;
