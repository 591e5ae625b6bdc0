/** What happens to appointments and instant rooms when nobody does anything. */
import { cancel, cancelAsUnpaid, conduct, markNotConducted, PATIENT_DID_NOT_JOIN } from './appointmentMoves';
import { news, tell } from './appointmentNews';
import { CHAT_TIME, NOTICE_FOR_PAYING_LATER, owesFee, Status } from './appointments';
import { closeEndedRooms } from './instantRooms';
import type { Appointment, State } from './State';
import { DAY, HOUR, MINUTE } from './time';

const FEE_REMINDER = 3 * DAY;
const START_REMINDER = 10 * MINUTE;

/**
 * `due` may lie in the future: `nextMove` only proposes, and `runClock` calls `run` once that time
 * has come.
 */
interface Duty {
  due: number;
  run(): void;
}

/** What the clock will do next with this appointment, if anything. */
function nextMove(state: State, appointment: Appointment): Duty | undefined {
  const { status, start, end, createdAt, clinic, modes } = appointment;
  const conductedAt = (due: number) => ({ due, run: () => conduct(state, appointment) });
  const payBy = start - NOTICE_FOR_PAYING_LATER;
  // A booking made at or after `payBy` is exempt, or the next run would cancel it at once; its
  // status decides instead.
  if (owesFee(appointment) && createdAt < payBy) {
    return { due: payBy, run: () => cancelAsUnpaid(state, appointment) };
  }
  switch (status) {
    case Status.PENDING:
      return { due: start, run: () => cancel(state, appointment) };
    case Status.APPROVED:
      if (clinic) return conductedAt(end + HOUR);
      // `approve` sets the start of a chat to the moment of approval, so the chat time counts from
      // there.
      if (modes.chatOnly) return conductedAt(start + CHAT_TIME);
      // A null reason without a remark blames the silent doctor, so the patient's fee is refunded
      // rather than paid out.
      return { due: end + DAY, run: () => markNotConducted(state, appointment, { reason: null }) };
    case Status.INSTANT_APPROVED:
      return conductedAt(end + HOUR);
    case Status.INSTANT_STARTED:
      return {
        due: end + HOUR,
        run: () => markNotConducted(state, appointment, { reason: PATIENT_DID_NOT_JOIN }),
      };
    default:
      return undefined;
  }
}

function remind(state: State, appointment: Appointment, until: number) {
  const { status, start, createdAt, patient, doctor, modes } = appointment;
  // Begins after the last run, so that no reminder is repeated, and after the booking, so that
  // none is sent for a time already past by then.
  const isDue = (time: number) => Math.max(state.reminders.sentUntil, createdAt) < time && time <= until;
  if (owesFee(appointment) && isDue(start - FEE_REMINDER)) {
    tell(state, appointment, news.feeDue(appointment), { to: patient });
  }
  if (status === Status.APPROVED && !modes.chatOnly && isDue(start - START_REMINDER)) {
    for (const to of [patient, doctor]) tell(state, appointment, news.startsSoon(appointment), { to });
  }
}

export function runClock(state: State) {
  const now = Date.now();
  closeEndedRooms(state);
  for (const appointment of state.appointments) {
    const move = nextMove(state, appointment);
    // Reminders go before the move, which changes the status they depend on. Capped at the move's
    // due time, a late run sends none for a moment after an unpaid appointment should have ended.
    remind(state, appointment, Math.min(now, move?.due ?? now));
    if (move && move.due <= now) move.run();
  }
  // Set after the loop, since `remind` still needs the old value.
  state.reminders.sentUntil = Math.max(state.reminders.sentUntil, now);
}

/** Moves appointments and rooms into the past instead of the clock ahead, so that all devices still agree on "now". */
export function passTime(state: State, span: number) {
  for (const appointment of state.appointments) {
    appointment.start -= span;
    appointment.end -= span;
    appointment.createdAt -= span;
    if (appointment.chatExtendedAt) appointment.chatExtendedAt -= span;
  }
  for (const room of state.instantRooms.open) room.end -= span;
  // Moves back too, or reminders within the span would be lost. With 11:00 as the last run and a
  // span of two hours, one due at 12:00 moves to 10:00, which counts as new only because this
  // becomes 9:00.
  state.reminders.sentUntil -= span;
  runClock(state);
}
