import type { DoctorProfile, Speciality } from '@/records';
import { holdingOf } from '../state/qualifications';

/** What the doctor does not hold yet: the main specialities, or the children of the doctor's primaries. */
export const addableSpecialities = (
  catalogue: Speciality[],
  profile: Pick<DoctorProfile, 'specialities'>,
  isPrimary: 0 | 1,
) =>
  catalogue.filter(
    ({ id, parentId }) =>
      !holdingOf(profile, id) &&
      (isPrimary ? parentId == null : holdingOf(profile, parentId)?.isPrimary === 1),
  );
