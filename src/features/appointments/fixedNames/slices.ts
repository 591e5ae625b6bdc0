import { flagsOf, outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import type { AppointmentDTO } from '@/records';
import { allUpcomingAppointments } from '../state/allUpcomingAppointments';
import { appointmentDetails } from '../state/appointmentDetails';
import * as doctorActions from '../state/doctorActions';
import * as doctorLists from '../state/doctorAppointments';
import { doctorViewRefresh, patientDataForDoctor } from '../state/doctorView';
import * as patientActions from '../state/patientActions';
import * as patientLists from '../state/patientAppointments';
import * as unused from './operations';

type Observed = Parameters<typeof outcomeOf>[0];
const suffixOf = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);
const change = (write: Observed, name: string) =>
  outcomeOf(write, name, { suffix: suffixOf(name), fetchFirstTime: false });
/** The names of the flags leave out "doctor" or "patient", as in `isLoadingTodaysAppointments`. */
const listNaming = (field: string) => ({
  suffix: field.replace(/^(doctor|patient)/, ''),
  keepsFailure: true,
});
const list = (read: Observed, field: string) => flagsOf(read, field, listNaming(field));
const wholeList = (read: Observed, field: string) => outcomeOf(read, field, listNaming(field));

export const PatientUpcomingAppointmentsReducer = requestSlice(
  [flagsOf(allUpcomingAppointments, 'patientUpcomingAppointments')],
  {
    on: {
      [allUpcomingAppointments.types.toggle]: () => ({ patientUpcomingAppointments: null }),
    },
  },
);

const notRefreshing = { isLoadingUpdating: false, errorUpdating: false, successUpdating: false };
export const FetchAppointmentDetailsForPatientReducer = requestSlice(
  [flagsOf(appointmentDetails, 'appointmentData', { keepsFailure: true })],
  {
    initial: { ...notRefreshing, appointmentData: null as AppointmentDTO | null },
    on: {
      [appointmentDetails.types.reset]: () => notRefreshing,
      [unused.appointmentRefresh.types.request]: () => ({ isLoadingUpdating: true }),
      [unused.appointmentRefresh.types.success]: (
        { appointmentData },
        { payload }: { payload: AppointmentDTO },
      ) => ({
        isLoadingUpdating: false,
        successUpdating: true,
        // Another appointment may have been opened in the meantime.
        appointmentData: appointmentData?.appointmentId === payload.appointmentId ? payload : appointmentData,
      }),
      [unused.appointmentRefresh.types.failure]: () => ({ isLoadingUpdating: false, errorUpdating: true }),
      [unused.appointmentRefresh.types.toggle]: () => ({ ...notRefreshing, appointmentDataError: null }),
    },
  },
);

export const AppointmentStatusChangeReducer = requestSlice([
  change(doctorActions.approveAppointment, 'approveAppointment'),
  change(doctorActions.declineAppointment, 'declineAppointment'),
  change(doctorActions.cancelAppointment, 'cancelAppointment'),
  change(doctorActions.referAppointment, 'referAppointment'),
  change(doctorActions.conductedAppointment, 'conductedAppointment'),
  change(doctorActions.notConductedAppointment, 'notConductedAppointment'),
  change(doctorActions.updateDoctorCallPatientStatus, 'updateDoctorCallPatientStatus'),
  change(unused.markAppointmentAsPaymentCollected, 'markAppointmentAsPaymentCollected'),
  change(unused.markAppointmentAsPaymentNotCollected, 'markAppointmentAsPaymentNotCollected'),
]);

export const AppointmentActionsForPatientReducer = requestSlice([
  change(patientActions.editAppointment, 'editAppointment'),
  change(patientActions.cancelAppointmentByPatient, 'cancelAppointment'),
  change(patientActions.payAppointmentFee, 'payAppointmentFee'),
]);

export const DoctorAppointmentsReducer = requestSlice(
  [
    wholeList(unused.doctorAllAppointments, 'doctorAllAppointments'),
    list(doctorLists.doctorTodaysAppointments, 'doctorTodaysAppointments'),
    list(doctorLists.doctorUpcomingAppointments, 'doctorUpcomingAppointments'),
    list(doctorLists.doctorHistoryAppointments, 'doctorHistoryAppointments'),
    wholeList(unused.doctorClinicAppointments, 'doctorClinicAppointments'),
    wholeList(unused.doctorOnlineAppointments, 'doctorOnlineAppointments'),
    list(doctorLists.doctorCustomRangeAppointments, 'doctorCustomRangeAppointments'),
  ],
  {
    on: {
      [doctorLists.doctorCustomRangeAppointments.types.toggle]: () => ({
        successCustomRangeAppointments: true,
      }),
    },
  },
);

export const PatientAppointmentsReducer = requestSlice(
  [
    wholeList(unused.patientAllAppointments, 'patientAllAppointments'),
    list(patientLists.patientTodaysAppointments, 'patientTodaysAppointments'),
    list(patientLists.patientUpcomingAppointments, 'patientUpcomingAppointments'),
    list(patientLists.patientHistoryAppointments, 'patientHistoryAppointments'),
    wholeList(unused.patientClinicAppointments, 'patientClinicAppointments'),
    wholeList(unused.patientOnlineAppointments, 'patientOnlineAppointments'),
    list(patientLists.patientCustomRangeAppointments, 'patientCustomRangeAppointments'),
  ],
  {
    on: {
      [patientLists.patientCustomRangeAppointments.types.toggle]: () => ({
        successCustomRangeAppointments: true,
      }),
    },
  },
);

const refreshed = ({ patientDataProgress }: { patientDataProgress?: { status: string } }) => ({
  isLoading: patientDataProgress?.status === 'loading',
});
export const PatientDataForDoctorViewReducer = requestSlice([flagsOf(patientDataForDoctor, 'patientData')], {
  on: {
    [doctorViewRefresh.types.request]: () => ({ isLoading: true }),
    [doctorViewRefresh.types.success]: refreshed,
    [doctorViewRefresh.types.failure]: refreshed,
    [doctorViewRefresh.types.toggle]: refreshed,
  },
});

export const FetchReferredDoctorsForPatientReducer = requestSlice([
  outcomeOf(unused.referredDoctors, 'referredDoctors'),
]);
