import { APPROVED, PENDING } from '@/features/appointments/state/AppointmentStatus';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import type { Unanswered } from '@/foundation/request';
import type { AppointmentDTO, BookAppointmentData } from '@/records';
import type { BookAppointmentRequest } from './types';

/** How far `sentAt` may be from the server's time: it comes from the phone's clock, which can be wrong. */
const CLOCK_TOLERANCE_MS = 15 * 60_000;

export const hasWordsOf = ({ problemDetails }: AppointmentDTO, asked: BookAppointmentData) =>
  problemDetails?.trim() === asked.problemDetails.trim();

/** Whether this appointment is the one that the booking asked for. */
export function isMadeBy(
  appointment: AppointmentDTO,
  { request: { data, olderIds }, sentAt }: Unanswered<BookAppointmentRequest>,
): boolean {
  const { doctor, status } = appointment;
  if (doctor?.id !== data.doctorId || (status !== PENDING && status !== APPROVED)) return false;
  // A doctor can offer the same time online and at two clinics, and the patient may have booked another of these
  // before.
  const isElsewhere = !!appointment.clinic && appointment.clinic.id !== data.clinic.id;
  if (data.startTime) return appointment.startTime === data.startTime && !isElsewhere;
  if (!appointment.chatOnly) return false;
  // A visit by messages has no slot, and the server may store its text in another form. So any new one is ours.
  if (olderIds) return !olderIds.includes(appointment.appointmentId);
  // Without `olderIds`, words and date decide, since the same words may have been sent on an earlier day. Without
  // a date it counts as ours: we say "nothing was charged" only when we are sure.
  const isOlder = convertToLocalJSDate(appointment.createdAt ?? '').getTime() < sentAt - CLOCK_TOLERANCE_MS;
  return hasWordsOf(appointment, data) && !isOlder;
}
