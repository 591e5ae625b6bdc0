import type { Role } from '@/records';
import { fetchDoctorProfileAction } from './doctorProfile';
import { fetchPatientProfileAction } from './patientProfile';

/** Reads the profile of whoever is signed in. */
export const fetchOwnProfileAction = (role: Role | null) =>
  role === 'ROLE_PATIENT' ? fetchPatientProfileAction() : fetchDoctorProfileAction();
