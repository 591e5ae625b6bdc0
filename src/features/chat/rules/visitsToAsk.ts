import { canKeepChatting } from '@/features/appointments/shared/appointmentRules';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import type { AppointmentDTO, AppointmentId } from '@/records';
import { isExtensionPending } from '../state/chatTime';

/** An older visit has chat time only while no later one has taken place. */
const LATEST = 3;

const endOf = ({ startTime, endTime }: AppointmentDTO) =>
  +convertToLocalJSDate(endTime ?? startTime ?? '') || 0;

const rankOf = (visit: AppointmentDTO) => (isExtensionPending(visit) ? Number.MAX_VALUE : endOf(visit));

/**
 * Of the visits of one pair, those that can have chat time. A closed chat speaks of the first one: of a visit for which
 * more time has been paid and waits for the doctor, or else of the one that ends last. Where that is still ahead, no more
 * time is sold, since its start opens the chat. The first of `visits` is the one that the chat names.
 */
export function visitsToAsk(visits: AppointmentDTO[]): AppointmentId[] {
  const possible = visits.filter(canKeepChatting);
  const latest = possible.sort((one, other) => rankOf(other) - rankOf(one)).slice(0, LATEST);
  return [...new Set([...latest, ...visits.slice(0, 1)].map(({ appointmentId }) => appointmentId))];
}
