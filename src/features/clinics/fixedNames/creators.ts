/*
 * Offers the clinic requests as action creators under fixed names. Most come from creatorsOf,
 * which takes a base name, the request and the names that differ from its usual pattern. Some are
 * written by hand because their arguments have another shape than the payload. All end up in one
 * object, so each name has to be unique.
 */
import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import type { ClinicId, DoctorClinicStatus, DoctorId } from '@/records';
import { clinicCities } from '../state/clinicCities';
import { clinicDirectory, type ClinicSearch } from '../state/clinicDirectory';
import { doctorsOfAllClinics, doctorsOfClinic, doctorsOfSpeciality } from '../state/clinicDoctors';
import { clinicSlots } from '../state/clinicSlots';
import { clinicSpecialities } from '../state/clinicSpecialities';
import {
  addClinicForDoctor,
  doctorClinics,
  newClinics,
  updateDoctorClinicStatus,
} from '../state/memberships';
import { searchFlags, updateNewClinicsToggle } from './localActions';

/**
 * The groups with `request: null` are those whose request creator is written by hand here. The
 * spreads come later in the object, so a generated creator of the same name would replace the one
 * by hand.
 */
export const clinicsCreators = {
  // Fills in what the caller leaves out: `{ pageNumber: 2 }` keeps page 2 and gets the default
  // name and city, and no argument at all asks for page 0. A null is not replaced, since defaults
  // stand in for undefined alone.
  getAllClinicsAction: ({ pageNumber = 0, clinicName = '', city = '' }: ClinicSearch = {}) =>
    clinicDirectory.request({ pageNumber, clinicName, city }),
  getAllDoctorsForClinicPaginatedAction: (query: string) => doctorsOfAllClinics.request({ query }),
  updateNewClinicsUpdateSuccessOrErrorToggleAction: updateNewClinicsToggle,
  // Turns three arguments in a fixed order into the payload, whose keys keep this exact spelling.
  updateDoctorClinicStatusAction: (clinicID: ClinicId, Status: DoctorClinicStatus, profileId: DoctorId) =>
    updateDoctorClinicStatus.request({ clinicID, Status, profileId }),
  ...creatorsOf('getAllClinics', clinicDirectory, { request: null, reset: 'resetAllClinics' }),
  ...creatorsOf('getAllSpecialitiesForClinicWithDoctorCount', clinicSpecialities),
  ...creatorsOf('fetchAllClinicsCities', clinicCities, { reset: 'fetchAllClinicsCitiesReset' }),
  ...creatorsOf('getAllDoctorsForClinicById', doctorsOfClinic, { reset: 'resetGetAllDoctorsForClinicById' }),
  ...creatorsOf('getAllDoctorsForClinicBySpecialityId', doctorsOfSpeciality, {
    reset: 'resetGetAllDoctorsForClinicBySpecialityId',
  }),
  ...creatorsOf('getAllDoctorsForClinicPaginated', doctorsOfAllClinics, {
    request: null,
    reset: 'resetGetAllDoctorsForClinicPaginated',
  }),
  ...creatorsOf('fetchDoctorDataForPatientClinic', clinicSlots, {
    success: 'fetchDoctorDataForPatientSuccessClinicAction',
    failure: 'fetchDoctorDataForPatientErrorClinicAction',
    toggle: 'fetchDoctorDataForPatientSuccessOrErrorToggleClinicAction',
    reset: 'fetchDoctorDataForPatientResetClinic',
  }),
  ...searchFlags,
  ...creatorsOf('fetchClinicDoctor', doctorClinics, {
    failure: 'fetchClinicDoctorActionError',
    toggle: 'fetchClinicDoctorActionErrorOrToggleAction',
    reset: 'resetClinicDoctorAction',
  }),
  ...creatorsOf('getNewClinics', newClinics, {
    toggle: 'getNewClinicsUpdateSuccessOrErrorToggleAction',
    reset: 'resetNewClinicsAction',
  }),
  ...creatorsOf('addClinicForDoctor', addClinicForDoctor),
  ...creatorsOf('updateDoctorClinic', updateDoctorClinicStatus, {
    request: null,
    toggle: 'updateDoctorClinicStatusOrErrorToggleAction',
  }),
};
