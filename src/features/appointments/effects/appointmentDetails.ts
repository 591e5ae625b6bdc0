/*
 * Gives the first read of an appointment's details and their later refresh a watcher each, both
 * under `handleLatest`, and joins them into one saga.
 */
import { handleLatest, together } from '@/foundation/request';
import { appointmentDetails, appointmentRefresh } from '../state/appointmentDetails';

export const watchAppointmentDetailsForPatient = () => handleLatest(appointmentDetails);
export const watchUpdateAppointmentDetailsForPatient = () => handleLatest(appointmentRefresh);

export const fetchAppointmentDetailsForPatientSaga = together(
  watchAppointmentDetailsForPatient,
  watchUpdateAppointmentDetailsForPatient,
);
