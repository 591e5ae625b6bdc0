/*
 * Gathers the action creators for finding doctors into one record. The doctor search has a request
 * creator of its own, which copies a fixed set of members; `creatorsOf` derives the others from
 * their operations.
 */
import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { doctorList } from '../state/doctorList';
import { doctorPage } from '../state/doctorPage';
import { clinicDoctorRoster, doctorPageSlots, doctorProfileForPatient, doctorRoster } from './operations';

type Search = Parameters<typeof doctorList.request>[0];

/**
 * A member missing from a search is still passed on, as undefined: `{ pageNumber: 2 }` becomes a
 * record of seven names, six of them undefined. A name that is not listed here never reaches the
 * request.
 */
const KNOWN = [
  'specialityId',
  'pageNumber',
  'fullName',
  'gender',
  'rating',
  'fee',
  'modeOfConsultation',
] as const satisfies (keyof Search)[];

/** Passes on the known members of `search`, and nothing else. */
const fetchAllDoctorsAction = (search: Search) =>
  doctorList.request(Object.fromEntries(KNOWN.map((name) => [name, search[name]])) as unknown as Search);

export const discoveryCreators = {
  resetAllDoctors: doctorList.reset,
  fetchAllDoctorsAction,
  ...creatorsOf('fetchAllDoctors', doctorList, { request: null, reset: 'resetAllDoctorsAction' }),
  ...creatorsOf('fetchDoctorDataForPatient', doctorPage, { reset: 'resetDoctorDataForPatientAction' }),
  ...creatorsOf('updateAvailabilitiesInDoctorDataForPatient', doctorPageSlots, { toggle: null }),
  ...creatorsOf('fetchDoctorProfileForPatient', doctorProfileForPatient),
  ...creatorsOf('getAllDoctors', doctorRoster, { toggle: 'getAllDoctorsUpdateSuccessOrErrorToggleAction' }),
  ...creatorsOf('getAllDoctorsForClinic', clinicDoctorRoster, { reset: 'resetGetAllDoctorsForClinicAction' }),
};
