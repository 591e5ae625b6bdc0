/*
 * Binds the request for all upcoming appointments to `handleLatest` and exports that watcher as a
 * saga.
 */
import { handleLatest, together } from '@/foundation/request';
import { allUpcomingAppointments } from '../state/allUpcomingAppointments';

export const watchPatientAllAppointmentsSaga = () => handleLatest(allUpcomingAppointments);

export const patientUpcomingAppointmentsSaga = together(watchPatientAllAppointmentsSaga);
