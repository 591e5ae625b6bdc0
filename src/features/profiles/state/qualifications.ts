/** How a doctor's specialities and certificates are read from the profile, which may lack either list. */
import type { TranslationKey } from '@/foundation/i18n';
import type { DoctorProfile, DoctorSpeciality, SpecialityId } from '@/records';

type Holder = Pick<DoctorProfile, 'specialities'>;

export const certificatesOf = ({ certifications }: DoctorProfile) => certifications ?? [];

export const primariesOf = ({ specialities }: Holder) =>
  (specialities ?? []).filter(({ isPrimary }) => isPrimary === 1);

export const subSpecialitiesOf = ({ specialities }: Holder) =>
  (specialities ?? []).filter(({ isPrimary }) => isPrimary === 0);

export const holdingOf = ({ specialities }: Holder, id: SpecialityId | null) =>
  specialities?.find(({ specialityId }) => specialityId === id);

export const childrenOf = (profile: Holder, primary: Pick<DoctorSpeciality, 'specialityId'>) =>
  subSpecialitiesOf(profile).filter(
    ({ primarySpecialityId }) => primarySpecialityId === primary.specialityId,
  );

/** Why the doctor cannot delete this speciality, or nothing if he can. */
export function reasonToKeep(profile: Holder, holdingId: number): TranslationKey | undefined {
  const primaries = primariesOf(profile);
  const primary = primaries.find(({ id }) => id === holdingId);
  if (!primary) return undefined;
  if (primaries.length === 1) return 'professionalProfile:onePrimarySpecialityIsMust';
  if (childrenOf(profile, primary).length > 0)
    return 'professionalProfile:requestDeniedForDeletingPrimarySpeciality';
  return undefined;
}
