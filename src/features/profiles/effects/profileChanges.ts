/*
 * Ties the writes on a doctor's specialities and certificates, and on both roles' profile images,
 * to the own profile that each one changes, and exports the handlers as one list. Deletions and
 * image removals also pass a function that derives the new profile from the held one; saves,
 * updates and uploads pass none.
 */
import type { Handlers } from '@/foundation/request';
import type { Profile } from '@/records';
import { deleteCertificate, saveCertificate, updateCertificate } from '../state/doctorCertificate';
import {
  deleteSpeciality,
  saveSecondarySpeciality,
  saveSpeciality,
  updateSpeciality,
} from '../state/doctorSpeciality';
import { doctor, patient } from '../state/ownProfile';
import {
  doctorImageRemove,
  doctorImageUpload,
  patientImageRemove,
  patientImageUpload,
} from '../state/profileImage';
import { handleProfileChange } from './handleProfileChange';

/**
 * Copies the profile and its `user`, so the held objects are not mutated.
 */
const withoutImage = <Own extends Profile>(held: Own) => ({
  ...held,
  user: { ...held.user, imageUrl: null },
});

/**
 * With specialities 4 and 7 held, deleting 7 leaves 4. The `?.` keeps a missing list undefined.
 */
export const profileChanges: Handlers = [
  handleProfileChange(doctor, saveSpeciality),
  handleProfileChange(doctor, saveSecondarySpeciality),
  handleProfileChange(doctor, updateSpeciality),
  handleProfileChange(doctor, deleteSpeciality, (held, deleted) => ({
    ...held,
    specialities: held.specialities?.filter(({ id }) => id !== deleted),
  })),
  handleProfileChange(doctor, saveCertificate),
  handleProfileChange(doctor, updateCertificate),
  handleProfileChange(doctor, deleteCertificate, (held, deleted) => ({
    ...held,
    certifications: held.certifications?.filter(({ id }) => id !== deleted),
  })),
  handleProfileChange(patient, patientImageUpload),
  handleProfileChange(doctor, doctorImageUpload),
  handleProfileChange(patient, patientImageRemove, withoutImage),
  handleProfileChange(doctor, doctorImageRemove, withoutImage),
];
