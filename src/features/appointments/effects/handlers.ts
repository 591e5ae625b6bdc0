import { appointmentReads } from './appointmentReads';
import { doctorActions } from './doctorActions';
import { patientActions } from './patientActions';
import { refusals } from './refusals';

export const appointmentsHandlers = [...appointmentReads, ...patientActions, ...doctorActions, refusals];
