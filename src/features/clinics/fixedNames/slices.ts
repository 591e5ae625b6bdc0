/*
 * Builds the clinic reducers from the requests. flagsOf supplies the fields that follow a request,
 * under fixed names, and the `on` handlers add what is particular to a slice. A handler returns
 * just the fields it changes, and the others keep their values. The slices do not act on each
 * other, but one action type can be handled in more than one place, so the field names within a
 * slice must not clash.
 */
import { flagsOf, outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import type { Clinic, ClinicId, PageRecord, SpecialityId } from '@/records';
import { clinicCities } from '../state/clinicCities';
import { clinicDirectory } from '../state/clinicDirectory';
import {
  doctorsOfAllClinics,
  doctorsOfClinic,
  doctorsOfSpeciality,
  type ClinicDoctorsRequest,
} from '../state/clinicDoctors';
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
 * The second argument names the field for the data, and the suffix ends the names of the flags.
 * `fields` renames single ones: below, the suffix AllClinics gives successAllClinics, which is
 * then stored as successAllClinic.
 */
export const FetchClinicCitiesReducer = requestSlice([
  flagsOf(clinicCities, 'clinicCities', { suffix: 'ClinicCities' }),
]);

/**
 * Used for a request, a failure and a reset, so the details of an old page never stand beside a
 * list they do not belong to.
 */
const unpaged = () => ({ clinicPaginationInfo: null });
/** `clinicPaginationInfo` describes the page that was read last, until another one is requested. */
export const GetAllClinicsReducer = requestSlice(
  [
    flagsOf(clinicDirectory, 'allClinics', {
      suffix: 'AllClinics',
      fields: { successAllClinics: 'successAllClinic', fetchFirstTimeAllClinics: 'fetchFirstTimeClinic' },
    }),
  ],
  {
    initial: { clinicPaginationInfo: null as object | null },
    on: {
      [clinicDirectory.types.request]: unpaged,
      [clinicDirectory.types.success]: (
        _,
        { payload }: { payload: PageRecord<Clinic> & { startsAt?: number } },
      ) => {
        // Takes the clinics and startsAt out and keeps the rest: a payload with content, startsAt
        // 20 and number 2 leaves `{ number: 2 }`.
        const { content, startsAt, ...clinicPaginationInfo } = payload;
        return { clinicPaginationInfo };
      },
      [clinicDirectory.types.failure]: unpaged,
      [clinicDirectory.types.reset]: unpaged,
    },
  },
);

type Asked = { payload: ClinicDoctorsRequest };
/**
 * Serves as the initial state and as what a reset goes back to, so the two cannot drift apart.
 */
const noClinic = { clinicId: null as ClinicId | null, search: false };
const noSpeciality = { specialityId: null as SpecialityId | null, searchSpecialityId: false };

/**
 * Holds two lists side by side, one by clinic and one by speciality. Each has its own id, search
 * flag and reset flag, so a request for one leaves those of the other alone.
 */
export const GetAllDoctorsForClinicReducer = requestSlice(
  [
    flagsOf(doctorsOfClinic, 'allDoctorsClinic', {
      suffix: 'Clinic',
      fields: { allDoctorsClinicError: 'allDoctorsErrorClinic' },
    }),
    flagsOf(doctorsOfSpeciality, 'allSpecialityDoctors', { suffix: 'SpecialityDoctors' }),
  ],
  {
    initial: { ...noClinic, ...noSpeciality, resetSuccess: false, resetSpecialityDoctorsSuccess: false },
    on: {
      // Remembers which clinic was asked for, with null if the request names none.
      [doctorsOfClinic.types.request]: (_, { payload }: Asked) => ({
        clinicId: payload.clinicId ?? null,
        resetSuccess: false,
      }),
      [doctorsOfClinic.types.toggle]: () => ({ resetSuccess: false }),
      // Clears the clinic and the search, then reports the reset. The report stays true until the
      // next request or toggle takes it back.
      [doctorsOfClinic.types.reset]: () => ({ ...noClinic, resetSuccess: true }),
      // Starting a search also drops the page details of the list before it. Ending one changes
      // the flag alone.
      [searchFlags.setSearchToTrueByClinicId.type]: () => ({ search: true, paginationDataByClinicId: null }),
      [searchFlags.setSearchToFalseByClinicId.type]: () => ({ search: false }),

      // From here on the speciality goes through the same cycle as the clinic above, in its own
      // fields.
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
  },
);

/**
 * useClinicDoctors spreads this slice over the one above. A field that both have, such as
 * `search`, is there read from this one, so the fields of the lists need different names.
 */
export const GetAllDoctorsForClinicReducerPaginated = requestSlice(
  [
    flagsOf(doctorsOfAllClinics, 'allDoctorsClinicPaginated', {
      suffix: 'ClinicPaginated',
      fields: {
        isLoadingClinicPaginated: 'isLoadingPaginatedClinic',
        allDoctorsClinicPaginatedError: 'allDoctorsErrorClinicPaginated',
      },
    }),
  ],
  {
    initial: { search: false, resetSuccessPaginated: false },
    on: {
      // A reset ends the search too, so the next list does not start out as a search result.
      [doctorsOfAllClinics.types.reset]: () => ({ search: false }),
      [searchFlags.setSearchToTrue.type]: () => ({ search: true, paginationData: null }),
      [searchFlags.setSearchToFalse.type]: () => ({ search: false }),
    },
  },
);

export const FetchDoctorDataForPatientClinicReducer = requestSlice([
  flagsOf(clinicSlots, 'doctorDataClinic', { fields: { doctorDataClinicError: 'doctorDataError' } }),
]);

export const GetAllClinicSpecialitiesReducer = requestSlice([flagsOf(clinicSpecialities, 'allSpecialities')]);

export const DoctorClinicReducer = requestSlice([flagsOf(doctorClinics, 'doctorClinic')]);

/**
 * The flags of newClinics when nothing is going on. The toggle below sets them together with the
 * error and leaves the clinics that were read.
 */
const atRest = { isLoadingNewClinics: false, successNewClinics: false, errorNewClinics: false };
export const GetNewClinicsReducer = requestSlice(
  [flagsOf(newClinics, 'newClinics', { suffix: 'NewClinics' })],
  {
    on: { [updateNewClinicsToggle.type]: () => ({ ...atRest, newClinicsError: null }) },
  },
);

/**
 * Kept in a constant because the toggle needs its initial fields again, to put the whole outcome
 * back to the start.
 */
const added = outcomeOf(addClinicForDoctor, 'AddClinics', {
  suffix: 'AddClinics',
  fields: { isLoadingAddClinics: 'isLoadingclinicAdded', successAddClinics: 'clinicAddedSuccess' },
});
export const AddClinicsReducer = requestSlice([added], {
  on: { [addClinicForDoctor.types.toggle]: () => added.initial },
});

const unmoved = {
  clinicStatusLoading: false,
  successDoctorClinicStatus: null as unknown,
  errorDoctorClinicStatus: null as unknown,
};
/** `clinicStatusLoading` stays true after a failure, until the toggle clears it. */
export const DoctorClinicStatusReducer = requestSlice([], {
  initial: unmoved,
  on: {
    // Sets the flag alone, so an earlier outcome stays readable until a later action replaces it.
    [updateDoctorClinicStatus.types.request]: () => ({ clinicStatusLoading: true }),
    // Starts from the resting values, which ends the loading and clears an earlier error, and then
    // stores the answer.
    [updateDoctorClinicStatus.types.success]: (_, { payload }: { payload: unknown }) => ({
      ...unmoved,
      successDoctorClinicStatus: payload,
    }),
    [updateDoctorClinicStatus.types.failure]: (_, { payload }: { payload: unknown }) => ({
      errorDoctorClinicStatus: payload,
    }),
    [updateDoctorClinicStatus.types.toggle]: () => unmoved,
  },
});
