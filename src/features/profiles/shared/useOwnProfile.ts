import type { Profile } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { notYet, useRead, type Reading, type ReadOptions } from '@/store/useRead';
import { doctorProfile } from '../state/doctorProfile';
import { patientProfile } from '../state/patientProfile';

/** The profile of whoever is signed in, patient or doctor. Without `options` it is read only when missing. */
export function useOwnProfile(options: ReadOptions = { when: 'missing' }): Reading<Profile> {
  const role = useAppSelector((state) => state.LoginReducer.userRole);
  const onlyFor = (own: typeof role) => (role === own ? undefined : notYet);
  const patient = useRead(
    patientProfile,
    (state) => state.PatientProfileReducer,
    onlyFor('ROLE_PATIENT'),
    options,
  );
  const doctor = useRead(
    doctorProfile,
    (state) => state.DoctorProfileReducer,
    onlyFor('ROLE_DOCTOR'),
    options,
  );
  return role === 'ROLE_PATIENT' ? patient : doctor;
}
