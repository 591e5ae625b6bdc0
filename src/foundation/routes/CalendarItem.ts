import type { AppointmentDTO, AppointmentId, Recurrence } from '@/records';

/** An entry of the doctor's calendar, as one page hands it to the next: published hours or an appointment. */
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
