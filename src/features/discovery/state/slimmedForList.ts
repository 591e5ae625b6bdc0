import { now } from '@/foundation/clock';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import type { DoctorDTO } from '@/records';
import { isBookable, onlineSlots, recentAvailabilityOf } from './doctorRecord';

/** How many free slots of each day are kept. One is not enough, since it may begin while the list is open. */
const KEPT_PER_DAY = 3;

/**
 * Cuts down the summary of a doctor's slots, which is some ten times as long as the rest of the record. The
 * list of doctors, and the booking that it opens, read only the fees and each day's first free slot there. So
 * later slots and clinics are left out.
 */
export function slimmedForList(doctor: DoctorDTO): DoctorDTO {
  const slots = onlineSlots(doctor);
  const free = slots.filter((slot) => isBookable(slot, now()));
  const days = free.map(({ startTime }) => convertToLocalJSDate(startTime).toDateString());
  const earliest = free.filter((_, place) => days[place] !== days[place - KEPT_PER_DAY]);
  const { maxFee, onlineAvailabilities } = recentAvailabilityOf(doctor);
  // A taken slot still tells the card that the doctor consults online.
  const availabilities = earliest.length > 0 ? earliest : slots.slice(0, 1);
  const summary = { maxFee, onlineAvailabilities: { ...onlineAvailabilities, availabilities } };
  return { ...doctor, recentAvailability: JSON.stringify(summary) };
}
