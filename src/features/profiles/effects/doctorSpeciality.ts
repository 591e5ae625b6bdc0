import { handle, handleLatest, together } from '@/foundation/request';
import {
  allSpecialities,
  deleteSpeciality,
  saveSecondarySpeciality,
  saveSpeciality,
  secondarySpecialities,
  specialitiesWithCount,
  updateSpeciality,
} from '../state/doctorSpeciality';

export const watchFetchAllSpecialities = () => handleLatest(allSpecialities);
export const watchFetchAllSpecialitiesWithDoctorCount = () => handleLatest(specialitiesWithCount);
export const watchFetchSecondarySpecialities = () => handleLatest(secondarySpecialities);
export const watchSaveDoctorSpeciality = () => handle(saveSpeciality);
export const watchSaveDoctorSpecialitySecondary = () => handle(saveSecondarySpeciality);
export const watchUpdateDoctorSpeciality = () => handle(updateSpeciality);
export const watchDeleteDoctorSpeciality = () => handle(deleteSpeciality);

export const doctorSpecialitySaga = together(
  watchFetchAllSpecialities,
  watchFetchAllSpecialitiesWithDoctorCount,
  watchFetchSecondarySpecialities,
  watchSaveDoctorSpeciality,
  watchSaveDoctorSpecialitySecondary,
  watchUpdateDoctorSpeciality,
  watchDeleteDoctorSpeciality,
);
