/** Where a doctor can be booked, read from the summary in the doctor's record. */
import { isBookable, listOrNone, recentAvailabilityOf } from '@/features/discovery/state/doctorRecord';
import { parseJson } from '@/foundation/format/parseJson';
import type { ClinicAvailability, ClinicId, DoctorDTO, Usd } from '@/records';

export interface Whereabouts {
  clinicId?: ClinicId;
  city?: string;
}

export const addressOf = (entry: ClinicAvailability) =>
  parseJson<{ city?: string; cityAr?: string }>(entry.clinicAddress);

/** The clinics in the wanted place that have a slot left, each with those slots only. */
export const freeClinics = (
  doctor: DoctorDTO,
  { clinicId, city }: Whereabouts,
  now: number,
): ClinicAvailability[] =>
  listOrNone(recentAvailabilityOf(doctor).clinicAvailabilities)
    .filter((entry) => entry?.clinicId != null && (clinicId ?? entry.clinicId) === entry.clinicId)
    .filter((entry) => !city || [addressOf(entry)?.city, addressOf(entry)?.cityAr].includes(city))
    .map((entry) => ({
      ...entry,
      availabilities: listOrNone(entry.availabilities).filter((slot) => isBookable(slot, now)),
    }))
    .filter(({ availabilities }) => availabilities.length > 0);

/** The price of a visit to a clinic. The server sends fee and commission as numbers or as numeric text. */
export const withCommission = (fee: Usd | string, doctor: DoctorDTO): Usd =>
  Number(fee) + (Number(doctor.bookingCommission) || 0);
