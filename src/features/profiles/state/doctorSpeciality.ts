import { ApiClient, Endpoints, pathOf, usableList } from '@/foundation/api';
import { localAction, operation, readOperation, requestSlice } from '@/foundation/request';
import type { DoctorProfile, Speciality, SpecialityId, SpecialityWithDoctorCount } from '@/records';
import { doctorProfileProfessionalSuccess } from './doctorProfile';
import { readProfile } from './profileRequests';

const shared = { failure: 'DOCTOR_SPECIALITY_ERROR', toggle: 'DOCTOR_SPECIALITY_SUCCESS_OR_ERROR_TOGGLE' };
const readList = <Item>(url: string) => ApiClient.getRequestDataWithoutAuth<Item[]>(url).then(usableList);

export const allSpecialities = readOperation({
  type: 'FETCH_ALL_SPECIALITIES',
  names: shared,
  field: 'allSpecialities',
  run: () => readList<Speciality>(Endpoints.FETCH_ALL_SPECIALITIES_URL),
});

export const specialitiesWithCount = readOperation({
  type: 'FETCH_ALL_SPECIALITIES_WITH_COUNT',
  names: { failure: shared.failure },
  field: 'allSpecialitiesWithCount',
  run: () => readList<SpecialityWithDoctorCount>(Endpoints.SPECIALITIES_WITH_DOCTOR_COUNT),
});

export const secondarySpecialities = readOperation({
  type: 'FETCH_SECONDARY_SPECIALITIES',
  field: 'secondarySpecialities',
  run: ({ id }: { id: SpecialityId }) =>
    readList<SpecialityWithDoctorCount>(Endpoints.FETCH_ALL_SUB_SPECIALITIES_URL + pathOf(id)),
});

/** A change of what the doctor holds ends with the fresh profile: the profile slice reports the success. */
const specialityChange = <Payload>(type: string, send: (payload: Payload) => Promise<unknown>) =>
  operation({
    type,
    names: { ...shared, success: doctorProfileProfessionalSuccess.type },
    field: 'doctorProfile',
    run: async (payload: Payload) => {
      await send(payload);
      return readProfile<DoctorProfile>(Endpoints.FETCH_DOCTOR_PROFILE_URL);
    },
  });
const add = (body: string) => ApiClient.postRequestData(Endpoints.SAVE_DOCTOR_PROFILE_URL, body, true);

export const saveSpeciality = specialityChange('SAVE_DOCTOR_SPECIALITY', add);
export const saveSecondarySpeciality = specialityChange('SAVE_DOCTOR_SPECIALITY_SECONDARY', add);
export const updateSpeciality = specialityChange('UPDATE_DOCTOR_SPECIALITY', (body: string) =>
  ApiClient.putRequestDataWithoutResponse(Endpoints.UPDATE_DOCTOR_PROFILE_URL, body),
);
export const deleteSpeciality = specialityChange('DELETE_DOCTOR_SPECIALITY', (holdingId: number) =>
  ApiClient.deleteRequest(Endpoints.DELETE_DOCTOR_PROFILE_URL + pathOf(holdingId)),
);

export const doctorSpecialitySuccessAction = localAction<unknown>('DOCTOR_SPECIALITY_SUCCESS');

const noWrite = {
  isLoadingSaveDoctorSpeciality: false,
  isLoadingSaveDoctorSpecialitySecondary: false,
  isLoadingUpdateDoctorSpeciality: false,
  isLoadingDeleteDoctorSpeciality: false,
};
const idle = { isLoading: false, doctorSpecialitySuccess: false, error: false };
const succeeded = { ...idle, doctorSpecialitySuccess: true };
const reading = () => ({ ...idle, isLoading: true });
const writing = (flag: keyof typeof noWrite) => () => ({ [flag]: true, isLoading: false, error: false });

type Counts = { payload: SpecialityWithDoctorCount[] };
type Failure = { error: unknown };

/** Seven operations share one set of flags here, so the slice names every step itself. */
export const DoctorSpecialityReducer = requestSlice(
  [allSpecialities.progress, specialitiesWithCount.progress, secondarySpecialities.progress],
  {
    initial: {
      ...idle,
      ...noWrite,
      allSpecialities: [] as Speciality[],
      allSpecialitiesWithCount: [] as SpecialityWithDoctorCount[],
      secondarySpecialities: [] as SpecialityWithDoctorCount[],
      doctorSecondarySpecialitySuccess: false,
      doctorSecondarySpecialityError: false,
      doctorSpecialityError: null as unknown,
      fetchFirstTime: true,
      fetchFirstTimeDoctorCount: true,
    },
    on: {
      [allSpecialities.types.request]: reading,
      [allSpecialities.types.success]: (_, { payload }: { payload: Speciality[] }) => ({
        ...succeeded,
        allSpecialities: payload,
        fetchFirstTime: false,
      }),

      [specialitiesWithCount.types.request]: reading,
      [specialitiesWithCount.types.success]: (_, { payload }: Counts) => ({
        ...succeeded,
        allSpecialitiesWithCount: payload,
        fetchFirstTimeDoctorCount: false,
      }),
      [specialitiesWithCount.types.toggle]: () => ({
        ...idle,
        allSpecialitiesWithCount: [],
        fetchFirstTimeDoctorCount: false,
      }),

      [secondarySpecialities.types.request]: () => ({
        isLoading: true,
        doctorSecondarySpecialitySuccess: false,
        error: false,
      }),
      [secondarySpecialities.types.success]: (_, { payload }: Counts) => ({
        isLoading: false,
        doctorSecondarySpecialitySuccess: true,
        secondarySpecialities: payload,
      }),
      [secondarySpecialities.types.failure]: (_, { error }: Failure) => ({
        isLoading: false,
        doctorSecondarySpecialityError: true,
        doctorSpecialityError: error,
      }),

      [saveSpeciality.types.request]: writing('isLoadingSaveDoctorSpeciality'),
      [saveSecondarySpeciality.types.request]: writing('isLoadingSaveDoctorSpecialitySecondary'),
      [updateSpeciality.types.request]: writing('isLoadingUpdateDoctorSpeciality'),
      [deleteSpeciality.types.request]: writing('isLoadingDeleteDoctorSpeciality'),

      [doctorSpecialitySuccessAction.type]: () => ({ ...succeeded, ...noWrite }),
      [shared.failure]: (_, { error }: Failure) => ({
        ...idle,
        ...noWrite,
        error: true,
        doctorSpecialityError: error,
        fetchFirstTime: false,
        fetchFirstTimeDoctorCount: false,
      }),
      [shared.toggle]: () => ({
        ...idle,
        ...noWrite,
        doctorSecondarySpecialitySuccess: false,
        doctorSpecialityError: null,
      }),
    },
  },
);
