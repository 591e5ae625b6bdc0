import { APPROVED, PENDING } from '@/features/appointments/state/AppointmentStatus';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import type { Unanswered } from '@/foundation/request';
import type { AppointmentDTO, BookAppointmentData } from '@/records';
import type { BookAppointmentRequest } from './types';

/** By how much `sentAt` may still be off: not every answer tells the server's time. */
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
  // A doctor can offer one time at two clinics and online, and the patient may hold another of them already.
  const isElsewhere = !!appointment.clinic && appointment.clinic.id !== data.clinic.id;
  if (data.startTime) return appointment.startTime === data.startTime && !isElsewhere;
  if (!appointment.chatOnly) return false;
  // Messaging has no slot to know it by, and a server may keep the words in a form of its own.
  if (olderIds) return !olderIds.includes(appointment.appointmentId);
  // The same words may have been sent on an earlier day.
  // One that names no date counts as ours: "nothing was charged" is said only when it is sure.
  const isOlder = convertToLocalJSDate(appointment.createdAt ?? '').getTime() < sentAt - CLOCK_TOLERANCE_MS;
  return hasWordsOf(appointment, data) && !isOlder;
}
