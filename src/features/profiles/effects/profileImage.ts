/*
 * Wraps four pairings of an own profile and an image operation in functions, so each handler is
 * built when its function is called, not on import. The two removals also pass a function that
 * nulls `imageUrl` in a copy.
 */
import type { Profile } from '@/records';
import { doctor, patient } from '../state/ownProfile';
import {
  doctorImageRemove,
  doctorImageUpload,
  patientImageRemove,
  patientImageUpload,
} from '../state/profileImage';
import { handleProfileChange } from './handleProfileChange';

const withoutImage = <Own extends Profile>(held: Own) => ({
  ...held,
  user: { ...held.user, imageUrl: null },
});

export const watchPatientProfileImageUpload = () => handleProfileChange(patient, patientImageUpload);
export const watchDoctorPersonalProfileImageUpload = () => handleProfileChange(doctor, doctorImageUpload);
export const watchPatientProfileImageRemove = () =>
  handleProfileChange(patient, patientImageRemove, withoutImage);
export const watchDoctorPersonalProfileImageRemove = () =>
  handleProfileChange(doctor, doctorImageRemove, withoutImage);
