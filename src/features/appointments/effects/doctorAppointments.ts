/*
 * Gives each of the doctor's seven appointment lists a watcher under `handleLatest`, and joins the
 * watchers into one saga. The lists differ in the request they are bound to, and not in how they
 * are handled here.
 */
import { handleLatest, together } from '@/foundation/request';
import {
  doctorAllAppointments,
  doctorClinicAppointments,
  doctorCustomRangeAppointments,
  doctorHistoryAppointments,
  doctorOnlineAppointments,
  doctorTodaysAppointments,
  doctorUpcomingAppointments,
} from '../state/doctorAppointments';

/**
 * Each list has its own watcher instead of one for all, so that requests for different lists are
 * handled apart from each other.
 */
export const watchDoctorTodaysAppointmentsSaga = () => handleLatest(doctorTodaysAppointments);
export const watchDoctorUpcomingAppointmentsSaga = () => handleLatest(doctorUpcomingAppointments);
export const watchDoctorHistoryAppointmentsSaga = () => handleLatest(doctorHistoryAppointments);
export const watchDoctorCustomRangeAppointmentsSaga = () => handleLatest(doctorCustomRangeAppointments);
export const watchDoctorAllAppointmentsSaga = () => handleLatest(doctorAllAppointments);
export const watchDoctorClinicAppointmentsSaga = () => handleLatest(doctorClinicAppointments);
export const watchDoctorOnlineAppointmentsSaga = () => handleLatest(doctorOnlineAppointments);

/**
 * A watcher has to be named here as well as defined above, or this saga does not include it.
 */
export const doctorAppointmentsSaga = together(
  watchDoctorTodaysAppointmentsSaga,
  watchDoctorUpcomingAppointmentsSaga,
  watchDoctorHistoryAppointmentsSaga,
  watchDoctorCustomRangeAppointmentsSaga,
  watchDoctorAllAppointmentsSaga,
  watchDoctorClinicAppointmentsSaga,
  watchDoctorOnlineAppointmentsSaga,
);
