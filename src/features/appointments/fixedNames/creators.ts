import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { allUpcomingAppointments } from '../state/allUpcomingAppointments';
import { appointmentDetails } from '../state/appointmentDetails';
import * as doctorActions from '../state/doctorActions';
import * as doctorLists from '../state/doctorAppointments';
import { doctorViewRefresh, patientDataForDoctor } from '../state/doctorView';
import * as patientActions from '../state/patientActions';
import * as patientLists from '../state/patientAppointments';
import * as unused from './operations';

export const appointmentsCreators = {
  ...creatorsOf('fetchPatientAllAppointments', unused.patientAllAppointments),
  ...creatorsOf('fetchPatientClinicAppointments', unused.patientClinicAppointments),
  ...creatorsOf('fetchPatientOnlineAppointments', unused.patientOnlineAppointments),
  ...creatorsOf('fetchPatientAllUpcomingAppointments', allUpcomingAppointments),
  ...creatorsOf('fetchReferredDoctorsForPatient', unused.referredDoctors),
  ...creatorsOf('fetchAppointmentDetailsForPatient', appointmentDetails, {
    reset: 'clearAppointmentDataAction',
  }),
  ...creatorsOf('updateAppointmentDetailsForPatientView', unused.appointmentRefresh, {
    toggle: 'updateAppointmentDetailsForPatientUpdateSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('editAppointment', patientActions.editAppointment, {
    reset: 'resetAppointmentActionForPatient',
  }),
  ...creatorsOf('cancelAppointmentByPatient', patientActions.cancelAppointmentByPatient),
  ...creatorsOf('payAppointmentFeeByPatient', patientActions.payAppointmentFee),
  ...creatorsOf('fetchDoctorTodaysAppointments', doctorLists.doctorTodaysAppointments, {
    reset: 'resetTodaysAppointmentsAction',
  }),
  ...creatorsOf('fetchDoctorUpcomingAppointments', doctorLists.doctorUpcomingAppointments, {
    reset: 'resetUpcomingAppointmentsAction',
  }),
  ...creatorsOf('fetchDoctorHistoryAppointments', doctorLists.doctorHistoryAppointments, {
    reset: 'resetHistoryAppointmentsAction',
  }),
  ...creatorsOf('fetchDoctorCustomRangeAppointments', doctorLists.doctorCustomRangeAppointments, {
    reset: 'resetFetchDoctorCustomRangeAppointmentsAction',
  }),
  ...creatorsOf('fetchDoctorAllAppointments', unused.doctorAllAppointments, {
    reset: 'fetchDoctorAllClinicOnlineAppointmentsResetAction',
  }),
  ...creatorsOf('fetchDoctorClinicAppointments', unused.doctorClinicAppointments),
  ...creatorsOf('fetchDoctorOnlineAppointments', unused.doctorOnlineAppointments),
  ...creatorsOf('fetchPatientDataForDoctorView', patientDataForDoctor, {
    reset: 'resetFetchPatientDataForDoctorViewAction',
  }),
  ...creatorsOf('updateAppointmentDetailsForDoctorView', doctorViewRefresh, { toggle: null }),
  ...creatorsOf('approveAppointment', doctorActions.approveAppointment, { reset: 'resetAppointmentAction' }),
  ...creatorsOf('declineAppointment', doctorActions.declineAppointment),
  ...creatorsOf('cancelAppointment', doctorActions.cancelAppointment),
  ...creatorsOf('referAppointment', doctorActions.referAppointment),
  ...creatorsOf('conductedAppointment', doctorActions.conductedAppointment),
  ...creatorsOf('notConductedAppointment', doctorActions.notConductedAppointment),
  ...creatorsOf('updateDoctorCallPatientStatus', doctorActions.updateDoctorCallPatientStatus),
  ...creatorsOf('markAppointmentAsPaymentCollected', unused.markAppointmentAsPaymentCollected),
  ...creatorsOf('markAppointmentAsPaymentNotCollected', unused.markAppointmentAsPaymentNotCollected),
};

/** Action creators whose names must stay, too, although the store's `ActionCreators` does not list them. */
export const appointmentsCreatorsApart = {
  ...creatorsOf('fetchPatientTodaysAppointments', patientLists.patientTodaysAppointments),
  ...creatorsOf('fetchPatientUpcomingAppointments', patientLists.patientUpcomingAppointments),
  ...creatorsOf('fetchPatientHistoryAppointments', patientLists.patientHistoryAppointments),
  ...creatorsOf('fetchPatientCustomRangeAppointments', patientLists.patientCustomRangeAppointments, {
    reset: 'resetFetchPatientCustomRangeAppointmentsAction',
  }),
  resetPatientAllAppointmentsAction: unused.patientAllAppointments.reset,
};
