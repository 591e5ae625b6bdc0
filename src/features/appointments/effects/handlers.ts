/*
 * Flattens the reads and both roles' actions into one list, reads first.
 */
import { appointmentReads } from './appointmentReads';
import { doctorActions } from './doctorActions';
import { patientActions } from './patientActions';

export const appointmentsHandlers = [...appointmentReads, ...patientActions, ...doctorActions];
