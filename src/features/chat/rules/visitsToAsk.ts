import { canKeepChatting } from '@/features/appointments/shared/appointmentRules';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import type { AppointmentDTO, AppointmentId } from '@/records';
import { isExtensionPending } from '../state/chatTime';

/** Chat time lasts only a few days, so we ask about the latest visits alone. */
const LATEST = 3;

const endOf = ({ startTime, endTime }: AppointmentDTO) =>
  +convertToLocalJSDate(endTime ?? startTime ?? '') || 0;

const rankOf = (visit: AppointmentDTO) => (isExtensionPending(visit) ? Number.MAX_VALUE : endOf(visit));

/**
 * Picks those visits of a patient with a doctor about which we ask the server for chat time. Their chat is
 * linked to the first of `visits`.
 *
 * A closed chat offers more time for the first one picked: a visit whose paid extension waits for the doctor, or
 * else the one that ends last. If that one is still ahead, no more time is sold, since the chat opens when it
 * begins.
 */
export function visitsToAsk(visits: AppointmentDTO[]): AppointmentId[] {
  const possible = visits.filter(canKeepChatting);
  const latest = possible.sort((one, other) => rankOf(other) - rankOf(one)).slice(0, LATEST);
  return [...new Set([...latest, ...visits.slice(0, 1)].map(({ appointmentId }) => appointmentId))];
}
