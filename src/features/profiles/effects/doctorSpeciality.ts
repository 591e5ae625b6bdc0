import { handleLatest, together } from '@/foundation/request';
import {
  allSpecialities,
  deleteSpeciality,
  saveSecondarySpeciality,
  saveSpeciality,
  secondarySpecialities,
  specialitiesWithCount,
  updateSpeciality,
} from '../state/doctorSpeciality';
import { doctor } from '../state/ownProfile';
import { handleProfileChange } from './handleProfileChange';

export const watchFetchAllSpecialities = () => handleLatest(allSpecialities);
export const watchFetchAllSpecialitiesWithDoctorCount = () => handleLatest(specialitiesWithCount);
export const watchFetchSecondarySpecialities = () => handleLatest(secondarySpecialities);
export const watchSaveDoctorSpeciality = () => handleProfileChange(doctor, saveSpeciality);
export const watchSaveDoctorSpecialitySecondary = () => handleProfileChange(doctor, saveSecondarySpeciality);
export const watchUpdateDoctorSpeciality = () => handleProfileChange(doctor, updateSpeciality);
export const watchDeleteDoctorSpeciality = () =>
  handleProfileChange(doctor, deleteSpeciality, (held, deleted) => ({
    ...held,
    specialities: held.specialities?.filter(({ id }) => id !== deleted),
  }));

export const doctorSpecialitySaga = together(
  watchFetchAllSpecialities,
  watchFetchAllSpecialitiesWithDoctorCount,
  watchFetchSecondarySpecialities,
  watchSaveDoctorSpeciality,
  watchSaveDoctorSpecialitySecondary,
  watchUpdateDoctorSpeciality,
  watchDeleteDoctorSpeciality,
);
