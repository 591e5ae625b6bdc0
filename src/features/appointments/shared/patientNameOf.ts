import { fullName } from '@/foundation/format/fullName';
import type { AppointmentDTO } from '@/records';
import { hasRegisteredPatient } from './appointmentRules';

/** Who booked, or who comes when nobody registered stands behind the appointment. */
export const patientNameOf = (appointment: AppointmentDTO) =>
  hasRegisteredPatient(appointment)
    ? fullName(appointment.patient)
    : fullName(appointment.patientMeta) || fullName(appointment.patient);
