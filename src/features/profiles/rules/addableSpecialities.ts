import type { DoctorProfile, Speciality } from '@/records';
import { holdingOf } from '../state/qualifications';

/** The specialities that a doctor can still add: primary ones, or the children of his own primary ones. */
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
