import { canKeepChatting, isAhead } from '@/features/appointments/shared/appointmentRules';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import type { AppointmentDTO, AppointmentId } from '@/records';
import { isExtensionPending } from '../state/chatTime';

/** An older visit has chat time only while no later one has taken place. */
const LATEST = 3;

const endOf = ({ startTime, endTime }: AppointmentDTO) =>
  +convertToLocalJSDate(endTime ?? startTime ?? '') || 0;

const rankOf = (visit: AppointmentDTO) => (isExtensionPending(visit) ? Number.MAX_VALUE : endOf(visit));

/**
 * Of the visits of one pair, those that can have chat time. A closed chat speaks of the first one, and sells more time for
 * it: the one that ends last, unless more time has been paid for another and waits for the doctor. The first of `visits` is
 * named by the chat, and may be ahead.
 */
export function visitsToAsk(visits: AppointmentDTO[], now: number): AppointmentId[] {
  const named = visits.slice(0, 1);
  const possible = visits.filter((it) => canKeepChatting(it) && (named.includes(it) || !isAhead(it, now)));
  const latest = possible.sort((one, other) => rankOf(other) - rankOf(one)).slice(0, LATEST);
  return [...new Set([...latest, ...named].map(({ appointmentId }) => appointmentId))];
}
