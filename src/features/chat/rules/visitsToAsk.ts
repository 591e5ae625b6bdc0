import { canKeepChatting, isAhead } from '@/features/appointments/shared/appointmentRules';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import type { AppointmentDTO, AppointmentId } from '@/records';

/** An older visit has chat time only while no later one has taken place. */
const LATEST = 3;

const endOf = ({ startTime, endTime }: AppointmentDTO) =>
  +convertToLocalJSDate(endTime ?? startTime ?? '') || 0;

/**
 * Of the visits of one pair, those that can have chat time: the one that ends last first, which is also the one for
 * which more time is sold. The first of `visits` is named by the chat, and comes last.
 */
export function visitsToAsk(visits: AppointmentDTO[], now: number): AppointmentId[] {
  const begun = visits.filter((visit) => canKeepChatting(visit) && !isAhead(visit, now));
  const latest = begun.sort((one, other) => endOf(other) - endOf(one)).slice(0, LATEST);
  return [...new Set([...latest, ...visits.slice(0, 1)].map(({ appointmentId }) => appointmentId))];
}
