/*
 * Takes the action creators out of the clinic operations and exports them under flat names. Most
 * are the operations' own functions, renamed, so a change to an operation's type needs no edit
 * here. Because they are taken off their object, they must not depend on being called as its
 * methods. Two requests are wrapped in functions that shape their arguments, and the membership
 * creators are passed on at the end, so one import path serves both groups.
 */
import { clinicCities } from './clinicCities';
import { clinicDirectory, type ClinicSearch } from './clinicDirectory';
import { doctorsOfAllClinics, doctorsOfClinic, doctorsOfSpeciality, searchFlags } from './clinicDoctors';
import { clinicSlots } from './clinicSlots';
import { clinicSpecialities } from './clinicSpecialities';

/**
 * Called with nothing, it asks for page 0 with an empty name and city. The defaults replace
 * undefined but not null, so a caller that clears a field should leave it out or pass an empty
 * string.
 */
export const getAllClinicsAction = ({ pageNumber = 0, clinicName = '', city = '' }: ClinicSearch = {}) =>
  clinicDirectory.request({ pageNumber, clinicName, city });

/**
 * The request is left out because the wrapper above takes its place.
 */
export const {
  success: getAllClinicsSuccessAction,
  failure: getAllClinicsErrorAction,
  toggle: getAllClinicsSuccessOrErrorToggleAction,
  reset: resetAllClinics,
} = clinicDirectory;

export const {
  request: getAllSpecialitiesForClinicWithDoctorCountAction,
  success: getAllSpecialitiesForClinicWithDoctorCountSuccessAction,
  failure: getAllSpecialitiesForClinicWithDoctorCountErrorAction,
  toggle: getAllSpecialitiesForClinicWithDoctorCountSuccessOrErrorToggleAction,
} = clinicSpecialities;

export const {
  request: fetchAllClinicsCitiesAction,
  success: fetchAllClinicsCitiesSuccessAction,
  failure: fetchAllClinicsCitiesErrorAction,
  toggle: fetchAllClinicsCitiesSuccessOrErrorToggleAction,
  reset: fetchAllClinicsCitiesReset,
} = clinicCities;

export const {
  request: getAllDoctorsForClinicByIdAction,
  success: getAllDoctorsForClinicByIdSuccessAction,
  failure: getAllDoctorsForClinicByIdErrorAction,
  toggle: getAllDoctorsForClinicByIdSuccessOrErrorToggleAction,
  reset: resetGetAllDoctorsForClinicById,
} = doctorsOfClinic;

export const {
  request: getAllDoctorsForClinicBySpecialityIdAction,
  success: getAllDoctorsForClinicBySpecialityIdSuccessAction,
  failure: getAllDoctorsForClinicBySpecialityIdErrorAction,
  toggle: getAllDoctorsForClinicBySpecialityIdSuccessOrErrorToggleAction,
  reset: resetGetAllDoctorsForClinicBySpecialityId,
} = doctorsOfSpeciality;

/**
 * Takes the bare query string and wraps it in the request object. No page number goes with it, so
 * run falls back to page 0; another page has to be named inside the query.
 */
export const getAllDoctorsForClinicPaginatedAction = (query: string) =>
  doctorsOfAllClinics.request({ query });

export const {
  success: getAllDoctorsForClinicPaginatedSuccessAction,
  failure: getAllDoctorsForClinicPaginatedErrorAction,
  toggle: getAllDoctorsForClinicPaginatedSuccessOrErrorToggleAction,
  reset: resetGetAllDoctorsForClinicPaginated,
} = doctorsOfAllClinics;

export const {
  setSearchToTrue,
  setSearchToFalse,
  setSearchToTrueByClinicId,
  setSearchToFalseByClinicId,
  setSearchToTrueBySpecialityId,
  setSearchToFalseBySpecialityId,
} = searchFlags;

export const {
  request: fetchDoctorDataForPatientClinicAction,
  success: fetchDoctorDataForPatientSuccessClinicAction,
  failure: fetchDoctorDataForPatientErrorClinicAction,
  toggle: fetchDoctorDataForPatientSuccessOrErrorToggleClinicAction,
  reset: fetchDoctorDataForPatientResetClinic,
} = clinicSlots;

export * from './membershipCreators';
