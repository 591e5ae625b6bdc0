import { allUpcomingAppointments } from './allUpcomingAppointments';
import { patientAppointments } from './patientAppointments';

/** Every list of the patient's appointments: the `changes` of a write that makes or changes one. */
export const patientLists = [...patientAppointments, allUpcomingAppointments];
