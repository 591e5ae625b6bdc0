import { handleLatest, together } from '@/foundation/request';
import {
  patientAllAppointments,
  patientClinicAppointments,
  patientCustomRangeAppointments,
  patientHistoryAppointments,
  patientOnlineAppointments,
  patientTodaysAppointments,
  patientUpcomingAppointments,
} from '../state/patientAppointments';

export const watchPatientTodaysAppointmentsSaga = () => handleLatest(patientTodaysAppointments);
export const watchPatientUpcomingAppointmentsSaga = () => handleLatest(patientUpcomingAppointments);
export const watchPatientHistoryAppointmentsSaga = () => handleLatest(patientHistoryAppointments);
export const watchPatientCustomRangeAppointmentsSaga = () => handleLatest(patientCustomRangeAppointments);
export const watchPatientAllAppointmentsSaga = () => handleLatest(patientAllAppointments);
export const watchPatientClinicAppointmentsSaga = () => handleLatest(patientClinicAppointments);
export const watchPatientOnlineAppointmentsSaga = () => handleLatest(patientOnlineAppointments);

export const patientAppointmentsSaga = together(
  watchPatientTodaysAppointmentsSaga,
  watchPatientUpcomingAppointmentsSaga,
  watchPatientHistoryAppointmentsSaga,
  watchPatientCustomRangeAppointmentsSaga,
  watchPatientAllAppointmentsSaga,
  watchPatientClinicAppointmentsSaga,
  watchPatientOnlineAppointmentsSaga,
);
