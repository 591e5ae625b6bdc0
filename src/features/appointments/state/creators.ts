/*
 * Gives the action creators of the patient's operations, and of the reads they share, their own
 * exported names. Each block takes one operation apart, so a creator exported here is the very
 * function that the operation holds, and it makes the same actions for the reducers. The creators
 * are called without their operation and so cannot rely on `this`. The doctor's creators are
 * passed on by `export *`; a name exported directly here would hide an equal one from there
 * without an error.
 */
import { allUpcomingAppointments } from './allUpcomingAppointments';
import { appointmentDetails, appointmentRefresh } from './appointmentDetails';
import { cancelAppointmentByPatient, editAppointment, payAppointmentFee } from './patientActions';
import {
  patientAllAppointments,
  patientClinicAppointments,
  patientCustomRangeAppointments,
  patientHistoryAppointments,
  patientOnlineAppointments,
  patientTodaysAppointments,
  patientUpcomingAppointments,
} from './patientAppointments';
import { referredDoctors } from './referredDoctors';

export * from './doctorCreators';

/**
 * A block with `reset` also offers a way to dispatch that operation's reset; the blocks without it
 * export no such creator.
 */
export const {
  request: fetchPatientTodaysAppointmentsAction,
  success: fetchPatientTodaysAppointmentsSuccessAction,
  failure: fetchPatientTodaysAppointmentsErrorAction,
  toggle: fetchPatientTodaysAppointmentsSuccessOrErrorToggleAction,
  reset: resetTodaysAppointmentsAction,
} = patientTodaysAppointments;

/**
 * Belongs to `patientUpcomingAppointments`. The similar names with "AllUpcoming" further down come
 * from another operation, which reads the whole list at once.
 */
export const {
  request: fetchPatientUpcomingAppointmentsAction,
  success: fetchPatientUpcomingAppointmentsSuccessAction,
  failure: fetchPatientUpcomingAppointmentsErrorAction,
  toggle: fetchPatientUpcomingAppointmentsSuccessOrErrorToggleAction,
  reset: resetUpcomingAppointmentsAction,
} = patientUpcomingAppointments;

export const {
  request: fetchPatientHistoryAppointmentsAction,
  success: fetchPatientHistoryAppointmentsSuccessAction,
  failure: fetchPatientHistoryAppointmentsErrorAction,
  toggle: fetchPatientHistoryAppointmentsSuccessOrErrorToggleAction,
  reset: resetHistoryAppointmentsAction,
} = patientHistoryAppointments;

export const {
  request: fetchPatientCustomRangeAppointmentsAction,
  success: fetchPatientCustomRangeAppointmentsSuccessAction,
  failure: fetchPatientCustomRangeAppointmentsErrorAction,
  toggle: fetchPatientCustomRangeAppointmentsSuccessOrErrorToggleAction,
  reset: resetFetchPatientCustomRangeAppointmentsAction,
} = patientCustomRangeAppointments;

export const {
  request: fetchPatientAllAppointmentsAction,
  success: fetchPatientAllAppointmentsSuccessAction,
  failure: fetchPatientAllAppointmentsErrorAction,
  toggle: fetchPatientAllAppointmentsSuccessOrErrorToggleAction,
  reset: resetPatientAllAppointmentsAction,
} = patientAllAppointments;

/**
 * No `reset` is taken here, nor for the online appointments below.
 */
export const {
  request: fetchPatientClinicAppointmentsAction,
  success: fetchPatientClinicAppointmentsSuccessAction,
  failure: fetchPatientClinicAppointmentsErrorAction,
  toggle: fetchPatientClinicAppointmentsSuccessOrErrorToggleAction,
} = patientClinicAppointments;

export const {
  request: fetchPatientOnlineAppointmentsAction,
  success: fetchPatientOnlineAppointmentsSuccessAction,
  failure: fetchPatientOnlineAppointmentsErrorAction,
  toggle: fetchPatientOnlineAppointmentsSuccessOrErrorToggleAction,
} = patientOnlineAppointments;

/**
 * The results go into `PatientUpcomingAppointmentsReducer`, whose name resembles the other
 * upcoming list but which is built from this operation alone.
 */
export const {
  request: fetchPatientAllUpcomingAppointmentsAction,
  success: fetchPatientAllUpcomingAppointmentsSuccessAction,
  failure: fetchPatientAllUpcomingAppointmentsErrorAction,
  toggle: fetchPatientAllUpcomingAppointmentsSuccessOrErrorToggleAction,
} = allUpcomingAppointments;

export const {
  request: fetchReferredDoctorsForPatientAction,
  success: fetchReferredDoctorsForPatientSuccessAction,
  failure: fetchReferredDoctorsForPatientErrorAction,
  toggle: fetchReferredDoctorsForPatientSuccessOrErrorToggleAction,
} = referredDoctors;

/**
 * The request takes `{ appointmentId: 2 }`, which the operation's `about` turns into '2' to tell
 * one appointment from another. The reset has the action type 'CLEAR_APPOINTMENT_DATA'.
 */
export const {
  request: fetchAppointmentDetailsForPatientAction,
  success: fetchAppointmentDetailsForPatientSuccessAction,
  failure: fetchAppointmentDetailsForPatientErrorAction,
  toggle: fetchAppointmentDetailsForPatientSuccessOrErrorToggleAction,
  reset: clearAppointmentDataAction,
} = appointmentDetails;

/**
 * A success of this operation replaces the open appointment only if it is about the same one: with
 * 2 open, a refresh of 1 changes nothing.
 */
export const {
  request: updateAppointmentDetailsForPatientViewAction,
  success: updateAppointmentDetailsForPatientViewSuccessAction,
  failure: updateAppointmentDetailsForPatientViewErrorAction,
  toggle: updateAppointmentDetailsForPatientUpdateSuccessOrErrorToggleAction,
} = appointmentRefresh;

/**
 * The name given to `reset` does not mention editing, yet it belongs to `editAppointment` and not
 * to the open appointment, which `clearAppointmentDataAction` clears.
 */
export const {
  request: editAppointmentAction,
  success: editAppointmentSuccessAction,
  failure: editAppointmentErrorAction,
  toggle: editAppointmentSuccessOrErrorToggleAction,
  reset: resetAppointmentActionForPatient,
} = editAppointment;

/**
 * The names say "ByPatient" because the doctor has a separate operation, `cancelAppointment`, with
 * its own request.
 */
export const {
  request: cancelAppointmentByPatientAction,
  success: cancelAppointmentByPatientSuccessAction,
  failure: cancelAppointmentByPatientErrorAction,
  toggle: cancelAppointmentByPatientSuccessOrErrorToggleAction,
} = cancelAppointmentByPatient;

export const {
  request: payAppointmentFeeByPatientAction,
  success: payAppointmentFeeByPatientSuccessAction,
  failure: payAppointmentFeeByPatientErrorAction,
  toggle: payAppointmentFeeByPatientSuccessOrErrorToggleAction,
} = payAppointmentFee;
