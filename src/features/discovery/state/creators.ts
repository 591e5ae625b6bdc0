import { doctorList } from './doctorList';
import { doctorPage, doctorPageSlots } from './doctorPage';
import { doctorProfileForPatient } from './doctorProfileForPatient';

export const {
  request: fetchAllDoctorsAction,
  success: fetchAllDoctorsSuccessAction,
  failure: fetchAllDoctorsErrorAction,
  toggle: fetchAllDoctorsSuccessOrErrorToggleAction,
  reset: resetAllDoctorsAction,
} = doctorList;

export const {
  request: fetchDoctorDataForPatientAction,
  success: fetchDoctorDataForPatientSuccessAction,
  failure: fetchDoctorDataForPatientErrorAction,
  toggle: fetchDoctorDataForPatientSuccessOrErrorToggleAction,
  reset: resetDoctorDataForPatientAction,
} = doctorPage;

export const {
  request: updateAvailabilitiesInDoctorDataForPatientAction,
  success: updateAvailabilitiesInDoctorDataForPatientSuccessAction,
  failure: updateAvailabilitiesInDoctorDataForPatientErrorAction,
} = doctorPageSlots;

export const {
  request: fetchDoctorProfileForPatientAction,
  success: fetchDoctorProfileForPatientSuccessAction,
  failure: fetchDoctorProfileForPatientErrorAction,
  toggle: fetchDoctorProfileForPatientSuccessOrErrorToggleAction,
} = doctorProfileForPatient;
