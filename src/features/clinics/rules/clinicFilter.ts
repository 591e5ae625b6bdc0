/*
 * Narrows a list of clinics already on the phone by city and name, and derives the city choices
 * from such a list.
 */
import { searchable } from '@/foundation/format/searchable';
import { isRTL } from '@/foundation/i18n';
import type { Clinic } from '@/records';
import { allLocations, cityOf } from '../state/clinicCities';

export interface ClinicFilter {
  location: string;
  search: string;
}

/** "All locations", then the cities of these clinics, each once. */
export function cityChoicesOf(clinics: Clinic[]) {
  // flatMap drops the empty array, so a clinic without a city adds no entry.
  const cities = new Set(clinics.flatMap(({ clinicAddress }) => clinicAddress?.city || []));
  return [allLocations(), ...cities].map((name) => ({ id: name, name }));
}

export function filterClinics(clinics: Clinic[], { location, search }: ClinicFilter) {
  // Undefined for "All locations", which lets each clinic pass the city test.
  const city = cityOf(location);
  const matches = (name?: string | null) => searchable(name).includes(searchable(search));
  return clinics.filter(
    ({ name, nameAr, clinicAddress }) =>
      (!city || clinicAddress?.city === city) && (matches(name) || (isRTL && matches(nameAr))),
  );
}
