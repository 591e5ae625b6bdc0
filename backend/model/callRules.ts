/*
 * Decides whether the video call of an appointment is open, and records who enters it.
 * requireOpenCall only checks, status before time, while noteCaller changes the appointment and
 * repeats none of those checks.
 */
import { Refusal } from '../refusals';
import { news, tell } from './appointmentNews';
import { Payment, requireStatus, Status } from './appointments';
import type { Appointment, Person, State } from './State';
import { HOUR, MINUTE } from './time';

const OPENS_BEFORE = 10 * MINUTE;
const CLOSES_AFTER = HOUR;
const HAS_CALL: number[] = [
  Status.APPROVED,
  Status.INSTANT_STARTED,
  Status.INSTANT_APPROVED,
  Status.INSTANT_CONDUCTED,
];

export function requireOpenCall({ status, clinic, paymentStatus, start, end }: Appointment) {
  // A fee that is still PENDING does not shut the call; NOT_PAID does, and so does any clinic.
  requireStatus(HAS_CALL.includes(status) && !clinic && paymentStatus !== Payment.NOT_PAID);
  const now = Date.now();
  // Both limits are inclusive: a visit from 14:00 to 14:30 has its call open from 13:50 to 15:30.
  if (start - OPENS_BEFORE <= now && now <= end + CLOSES_AFTER) return;
  throw new Refusal('too_late', {
    en: 'The call is open from 10 minutes before the appointment until an hour after it.',
    ar: 'المكالمة متاحة من 10 دقائق قبل الموعد إلى ساعة بعد انتهائه.',
  });
}

/** Once the patient enters an instant call, the visit counts as joined. Once the doctor enters, the patient is told. */
export function noteCaller(state: State, appointment: Appointment, caller: Person) {
  const { patient, doctor, status } = appointment;
  if (caller === patient && status === Status.INSTANT_STARTED) appointment.status = Status.INSTANT_APPROVED;
  if (caller !== doctor || appointment.callAnnounced) return;
  // The flag stays set, so a doctor who reconnects does not notify the patient again.
  appointment.callAnnounced = true;
  tell(state, appointment, news.callOpened(appointment), { from: doctor, to: patient });
}
