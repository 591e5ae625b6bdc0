import { convertToLocalJSDate } from '@/foundation/format/dates';
import type { ClinicAvailability, DoctorDTO, Usd } from '@/records';
import { withCommission } from '../state/freeClinics';

/** The lowest price at a clinic with slots left. If it names no lowest fee, its cheapest slot counts. */
export function startingPrice({ minFee, availabilities }: ClinicAvailability, doctor: DoctorDTO): Usd {
  const named = Number.parseFloat(String(minFee));
  const fee = Number.isNaN(named) ? Math.min(...availabilities.map((slot) => Number(slot.fee))) : named;
  return withCommission(fee, doctor);
}

/** The earliest of the clinics' first slots; of two at one time, that of the clinic listed first. */
export function nearestOffer(clinics: ClinicAvailability[]) {
  const firsts = clinics.flatMap((clinic) =>
    clinic.availabilities.slice(0, 1).map(({ startTime }) => ({ clinic, startTime })),
  );
  const times = firsts.map(({ startTime }) => convertToLocalJSDate(startTime).getTime());
  return firsts[times.indexOf(Math.min(...times))];
}
