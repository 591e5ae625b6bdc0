/*
 * Gives the action creators of the discovery operations names of their own. Nothing new is created
 * here: each name is bound to the very function that the operation holds, so an action made with
 * it is handled by the reducer that holds the operation.
 */
import { doctorList } from './doctorList';
import { doctorPage, doctorPageSlots } from './doctorPage';
import { doctorProfileForPatient } from './doctorProfileForPatient';
import { clinicDoctorRoster, doctorRoster } from './doctorRoster';

/**
 * These go with the search by pages, so each request asks for one page.
 */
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

/**
 * No reset is taken out here, and the operation gives no name for one.
 */
export const {
  request: fetchDoctorProfileForPatientAction,
  success: fetchDoctorProfileForPatientSuccessAction,
  failure: fetchDoctorProfileForPatientErrorAction,
  toggle: fetchDoctorProfileForPatientSuccessOrErrorToggleAction,
} = doctorProfileForPatient;

/**
 * These ask for a whole list by availability, unlike the fetchAllDoctors names above. Both
 * operations use a field called allDoctors, but in different slices.
 */
export const {
  request: getAllDoctorsAction,
  success: getAllDoctorsSuccessAction,
  failure: getAllDoctorsErrorAction,
  toggle: getAllDoctorsUpdateSuccessOrErrorToggleAction,
} = doctorRoster;

/**
 * The same function as resetAllDoctorsAction, so it empties the paged list and not the roster.
 */
export const resetAllDoctors = doctorList.reset;

export const {
  request: getAllDoctorsForClinicAction,
  success: getAllDoctorsForClinicSuccessAction,
  failure: getAllDoctorsForClinicErrorAction,
  toggle: getAllDoctorsForClinicSuccessOrErrorToggleAction,
  reset: resetGetAllDoctorsForClinicAction,
} = clinicDoctorRoster;
