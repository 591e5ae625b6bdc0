import { fullName } from '@/foundation/format/fullName';
import type { AppointmentDTO } from '@/records';
import { hasRegisteredPatient } from './appointmentRules';

/** The patient who booked or, if the appointment has no registered patient, the person who comes. */
export const patientNameOf = (appointment: AppointmentDTO) =>
  hasRegisteredPatient(appointment)
    ? fullName(appointment.patient)
    : fullName(appointment.patientMeta) || fullName(appointment.patient);
