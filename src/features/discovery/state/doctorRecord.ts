/** These functions read the record of a doctor that the server gives to patients. None of them changes it. */
import { convertToLocalJSDate } from '@/foundation/format/dates';
import { parseJson } from '@/foundation/format/parseJson';
import type { AvailabilitySlot, DoctorDTO, DoctorSpeciality, RecentAvailability, Usd } from '@/records';

type WithAvailability = Partial<Pick<DoctorDTO, 'recentAvailability'>>;
type WithSpecialities = Partial<Pick<DoctorDTO, 'specialities'>>;

export const listOrNone = <Item>(list: Item[] | undefined): Item[] => (Array.isArray(list) ? list : []);

export const primarySpeciality = (doctor: WithSpecialities): DoctorSpeciality | undefined =>
  doctor.specialities?.find(({ isPrimary }) => isPrimary);

export const secondarySpecialities = (doctor: WithSpecialities): DoctorSpeciality[] =>
  doctor.specialities?.filter(({ isPrimary }) => !isPrimary) ?? [];

/** A doctor whom nobody has rated yet shows five stars. */
export const shownRating = (doctor: Partial<Pick<DoctorDTO, 'avgRating'>>) => doctor.avgRating || 5;

/** A summary that is missing or no JSON counts as no availability. */
export const recentAvailabilityOf = (doctor: WithAvailability): Partial<RecentAvailability> =>
  parseJson<Partial<RecentAvailability>>(doctor.recentAvailability) ?? {};

/** All online slots of the summary, taken and past ones included. */
export const onlineSlots = (doctor: WithAvailability): AvailabilitySlot[] =>
  listOrNone(recentAvailabilityOf(doctor).onlineAvailabilities?.availabilities);

export const isBookable = (slot: AvailabilitySlot, now: number) =>
  slot?.isSlotFree && slot.fee != null && +convertToLocalJSDate(slot.startTime) >= now;

/** The online slots that can still be booked, the nearest first. */
export const freeOnlineSlots = (doctor: WithAvailability, now: number) =>
  onlineSlots(doctor).filter((slot) => isBookable(slot, now));

/** The doctor's lowest fee online. A visit by messages alone costs this much, since it takes no slot. */
export function minOnlineFee(doctor: WithAvailability): Usd | undefined {
  // The server sends it as a number or as numeric text.
  const fee = Number.parseFloat(String(recentAvailabilityOf(doctor).onlineAvailabilities?.minFee));
  return Number.isNaN(fee) ? undefined : fee;
}

export const consultsForFree = (doctor: WithAvailability) => recentAvailabilityOf(doctor).maxFee === 0;
