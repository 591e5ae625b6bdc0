import type { AppointmentDTO, AppointmentId, Recurrence } from '@/records';

/** An entry of the doctor's calendar, as one of its pages hands it to the next: a window or an appointment. */
export type CalendarItem = Pick<
  AppointmentDTO,
  'startTime' | 'endTime' | 'timeSlot' | 'clinic' | 'fee' | 'appointmentGeneralMeta'
> & {
  recursive?: Recurrence;
  /** The colour of the entry. */
  bg: string;
  /** Already translated. */
  status: string;
} & ({ availability: true; availabilityId: number } | { appointment: true; appointmentId: AppointmentId });
