import { canKeepChatting, isAhead } from '@/features/appointments/shared/appointmentRules';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import type { AppointmentDTO, AppointmentId } from '@/records';
import { isExtensionPending } from '../state/chatTime';

/** Chat time lasts only a few days, so we ask about the latest visits alone. */
const LATEST = 3;
const DAY_MS = 24 * 3_600_000;

const endOf = ({ startTime, endTime }: AppointmentDTO) =>
  +convertToLocalJSDate(endTime ?? startTime ?? '') || 0;

const rankOf = (visit: AppointmentDTO) => (isExtensionPending(visit) ? Number.MAX_VALUE : endOf(visit));

/**
 * Picks those visits of a patient with a doctor about which we ask the server for chat time. Their chat is
 * linked to the first of `visits`.
 *
 * A closed chat offers more time for the first one picked: a visit whose paid extension waits for the doctor, or
 * else the one that ends last. If that one begins within a day, no more time is sold, since its start opens the
 * chat. A later follow-up does not count yet.
 */
export function visitsToAsk(visits: AppointmentDTO[], now: number): AppointmentId[] {
  const possible = visits.filter((visit) => canKeepChatting(visit) && !isAhead(visit, now + DAY_MS));
  const latest = possible.sort((one, other) => rankOf(other) - rankOf(one)).slice(0, LATEST);
  return [...new Set([...latest, ...visits.slice(0, 1)].map(({ appointmentId }) => appointmentId))];
}
