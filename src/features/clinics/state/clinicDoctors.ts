/** The store holds one list of the server three times: doctors of one clinic, of one speciality, of all clinics. */
import { ApiClient, Endpoints, withQuery } from '@/foundation/api';
import { pagedOperation, requestSlice } from '@/foundation/request';
import type { ClinicId, DoctorDTO, PageRecord, SpecialityId } from '@/records';

/**
 * run reads only query and pageNumber, so a clinic or speciality given in its own field alone
 * leaves the URL unchanged.
 */
export interface ClinicDoctorsRequest {
  /** All that narrows the list, clinic and speciality included, as encoded pairs. */
  query?: string;
  pageNumber?: number;
  clinicId?: ClinicId;
  specialityId?: SpecialityId;
}

/**
 * Spread into the three operations below, so a change to the request or to idOf reaches all of
 * them. They differ in their action names and in the fields they name.
 */
const pages = {
  // With a query, page 0 is handed on as null: query "a=1" gives null for page 0 and 2 for page 2,
  // while an empty query gives 0 for page 0.
  run: ({ query = '', pageNumber = 0 }: ClinicDoctorsRequest) =>
    ApiClient.getRequestDataWithoutAuth<PageRecord<DoctorDTO>>(
      withQuery(`${Endpoints.GET_ALL_DOCTORS_FOR_CLINIC_PAGINATED_URL}?${query}`, {
        pageNumber: query && pageNumber === 0 ? null : pageNumber,
      }),
    ),
  idOf: (doctor: DoctorDTO) => doctor.id,
};

export const doctorsOfClinic = pagedOperation({
  ...pages,
  type: 'GET_ALL_DOCTORS_FOR_CLINIC',
  field: 'allDoctorsClinic',
  pagination: 'paginationDataByClinicId',
});

/**
 * The names are spelled out because they have a double underscore before "By" where the type has a
 * single one.
 */
export const doctorsOfSpeciality = pagedOperation({
  ...pages,
  type: 'GET_ALL_DOCTORS_FOR_CLINIC_By_SPECIALITY_ID',
  names: {
    success: 'GET_ALL_DOCTORS_FOR_CLINIC__By_SPECIALITY_ID_SUCCESS',
    failure: 'GET_ALL_DOCTORS_FOR_CLINIC__By_SPECIALITY_ID_ERROR',
    toggle: 'GET_ALL_DOCTORS_FOR_CLINIC__By_SPECIALITY_ID_SUCCESS_OR_ERROR_TOGGLE',
  },
  field: 'allSpecialityDoctors',
  pagination: 'paginationDataBySpecialityId',
});

export const doctorsOfAllClinics = pagedOperation({
  ...pages,
  type: 'GET_ALL_DOCTORS_FOR_CLINIC_PAGINATED',
  names: { reset: 'RESET_GET_ALL_DOCTORS_FOR_PAGINATED_CLINIC' },
  field: 'allDoctorsClinicPaginated',
  pagination: 'paginationData',
});

/**
 * Two lists share this slice, so their field and pagination names must stay different.
 */
export const GetAllDoctorsForClinicReducer = requestSlice([doctorsOfClinic, doctorsOfSpeciality]);
export const GetAllDoctorsForClinicReducerPaginated = requestSlice([doctorsOfAllClinics]);
