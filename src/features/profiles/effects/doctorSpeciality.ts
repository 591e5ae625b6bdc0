import type { SagaIterator } from 'redux-saga';
import { all, call } from 'redux-saga/effects';
import { handle, handleLatest } from '@/foundation/request';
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

export function* doctorSpecialitySaga(): SagaIterator {
  yield all([
    call(watchFetchAllSpecialities),
    call(watchFetchAllSpecialitiesWithDoctorCount),
    call(watchFetchSecondarySpecialities),
    call(watchSaveDoctorSpeciality),
    call(watchSaveDoctorSpecialitySecondary),
    call(watchUpdateDoctorSpeciality),
    call(watchDeleteDoctorSpeciality),
  ]);
}
