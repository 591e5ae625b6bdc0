/** One list of the server, held three times: the doctors of one clinic, of one speciality, and of all clinics. */
import { ApiClient, Endpoints, withQuery } from '@/foundation/api';
import { localAction, pagedOperation, requestSlice } from '@/foundation/request';
import type { ClinicId, DoctorDTO, PageRecord, SpecialityId } from '@/records';

export interface ClinicDoctorsRequest {
  /** All that narrows the list, clinic and speciality included, as encoded pairs. */
  query?: string;
  pageNumber?: number;
  clinicId?: ClinicId;
  specialityId?: SpecialityId;
}

const pages = {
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
  suffix: 'Clinic',
  pagination: 'paginationDataByClinicId',
  fields: { allDoctorsClinicError: 'allDoctorsErrorClinic' },
});

export const doctorsOfSpeciality = pagedOperation({
  ...pages,
  type: 'GET_ALL_DOCTORS_FOR_CLINIC_By_SPECIALITY_ID',
  names: {
    success: 'GET_ALL_DOCTORS_FOR_CLINIC__By_SPECIALITY_ID_SUCCESS',
    failure: 'GET_ALL_DOCTORS_FOR_CLINIC__By_SPECIALITY_ID_ERROR',
    toggle: 'GET_ALL_DOCTORS_FOR_CLINIC__By_SPECIALITY_ID_SUCCESS_OR_ERROR_TOGGLE',
  },
  field: 'allSpecialityDoctors',
  suffix: 'SpecialityDoctors',
  pagination: 'paginationDataBySpecialityId',
});

export const doctorsOfAllClinics = pagedOperation({
  ...pages,
  type: 'GET_ALL_DOCTORS_FOR_CLINIC_PAGINATED',
  names: { reset: 'RESET_GET_ALL_DOCTORS_FOR_PAGINATED_CLINIC' },
  field: 'allDoctorsClinicPaginated',
  suffix: 'ClinicPaginated',
  pagination: 'paginationData',
  fields: {
    isLoadingClinicPaginated: 'isLoadingPaginatedClinic',
    allDoctorsClinicPaginatedError: 'allDoctorsErrorClinicPaginated',
  },
});

export const searchFlags = {
  setSearchToTrueByClinicId: localAction('SET_SEARCH_TO_TRUE_BY_CLINICID'),
  setSearchToFalseByClinicId: localAction('SET_SEARCH_TO_FALSE_BY_CLINICID'),
  setSearchToTrueBySpecialityId: localAction('SET_SEARCH_TO_TRUE_BY_SPECIALITY_ID'),
  setSearchToFalseBySpecialityId: localAction('SET_SEARCH_TO_FALSE_BY_SPECIALITY_ID'),
  setSearchToTrue: localAction('SET_SEARCH_TO_TRUE'),
  setSearchToFalse: localAction('SET_SEARCH_TO_FALSE'),
};

type Asked = { payload: ClinicDoctorsRequest };
const noClinic = { clinicId: null as ClinicId | null, search: false };
const noSpeciality = { specialityId: null as SpecialityId | null, searchSpecialityId: false };

export const GetAllDoctorsForClinicReducer = requestSlice([doctorsOfClinic, doctorsOfSpeciality], {
  initial: { ...noClinic, ...noSpeciality, resetSuccess: false, resetSpecialityDoctorsSuccess: false },
  on: {
    [doctorsOfClinic.types.request]: (_, { payload }: Asked) => ({
      clinicId: payload.clinicId ?? null,
      resetSuccess: false,
    }),
    [doctorsOfClinic.types.toggle]: () => ({ resetSuccess: false }),
    [doctorsOfClinic.types.reset]: () => ({ ...noClinic, resetSuccess: true }),
    [searchFlags.setSearchToTrueByClinicId.type]: () => ({ search: true, paginationDataByClinicId: null }),
    [searchFlags.setSearchToFalseByClinicId.type]: () => ({ search: false }),

    [doctorsOfSpeciality.types.request]: (_, { payload }: Asked) => ({
      specialityId: payload.specialityId ?? null,
      resetSpecialityDoctorsSuccess: false,
    }),
    [doctorsOfSpeciality.types.toggle]: () => ({ resetSpecialityDoctorsSuccess: false }),
    [doctorsOfSpeciality.types.reset]: () => ({ ...noSpeciality, resetSpecialityDoctorsSuccess: true }),
    [searchFlags.setSearchToTrueBySpecialityId.type]: () => ({
      searchSpecialityId: true,
      paginationDataBySpecialityId: null,
    }),
    [searchFlags.setSearchToFalseBySpecialityId.type]: () => ({ searchSpecialityId: false }),
  },
});

export const GetAllDoctorsForClinicReducerPaginated = requestSlice([doctorsOfAllClinics], {
  initial: { search: false, resetSuccessPaginated: false },
  on: {
    [doctorsOfAllClinics.types.reset]: () => ({ search: false }),
    [searchFlags.setSearchToTrue.type]: () => ({ search: true, paginationData: null }),
    [searchFlags.setSearchToFalse.type]: () => ({ search: false }),
  },
});
