import { shownRating } from '@/features/discovery/state/doctorRecord';
import { fullName } from '@/foundation/format/fullName';
import { parseJson } from '@/foundation/format/parseJson';
import { searchable } from '@/foundation/format/searchable';
import type { Gender, InstantDoctor } from '@/records';

/** What the patient narrows the list by. */
export interface InstantDoctorFilters {
  search: string;
  gender: Gender | null;
  /** At least so many stars. */
  rating: number | null;
}

export const NO_FILTERS: InstantDoctorFilters = { search: '', gender: null, rating: null };

export const matchingDoctors = (doctors: InstantDoctor[], { search, gender, rating }: InstantDoctorFilters) =>
  doctors.filter(
    ({ doctorDTO: doctor }) =>
      searchable(fullName(doctor)).includes(searchable(search)) &&
      (!gender || doctor.gender === gender) &&
      (!rating || shownRating(doctor) >= rating),
  );

export const hasAvailability = ({ recentAvailability }: InstantDoctor) =>
  parseJson(recentAvailability) !== undefined;

/** Without a fee nobody could say what joining costs. */
export const canBeJoined = (item: InstantDoctor) => hasAvailability(item) && Number.isFinite(item.fee);
