import { allUpcomingAppointments } from './allUpcomingAppointments';
import { patientAppointments } from './patientAppointments';

/** Every list of the patient's appointments. A write names them in `changes`, so that they are read again. */
export const patientLists = [...patientAppointments, allUpcomingAppointments];
