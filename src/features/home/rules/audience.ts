import type { Banner, DoctorProfile, Profile, Role, TargetGroup } from '@/records';

export const primarySpecialityOf = (doctor: DoctorProfile) =>
  doctor.specialities?.find((held) => held?.isPrimary);

export function targetGroupOf(profile: Profile, role: Role | null, age?: number): TargetGroup {
  const person = {
    gender: profile.gender === 'F' ? 'female' : 'male',
    age,
  } as const;
  if (role === 'ROLE_PATIENT') return { ...person, userType: 'patients' };
  const specialityId = primarySpecialityOf(profile as DoctorProfile)?.specialityId;
  return { ...person, specialityId, userType: 'doctors' };
}

/** A banner is for a doctor if it is for every country, for the doctor's own, or for the doctor's speciality. */
export function isForDoctor({ country_list, SpecialityId }: Banner, doctor: DoctorProfile) {
  if (country_list === null) return true;
  if (doctor.countryLocated && country_list?.split('_')[1] === doctor.countryLocated) return true;
  return SpecialityId != null && SpecialityId === primarySpecialityOf(doctor)?.specialityId;
}
