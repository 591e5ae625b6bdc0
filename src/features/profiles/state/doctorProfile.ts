import { ApiClient, Endpoints, pathOf, usableList } from '@/foundation/api';
import { localAction, notSignedIn, readOperation, requestSlice } from '@/foundation/request';
import type { DoctorId, DoctorProfile, DoctorReview } from '@/records';
import { readProfile } from './profileRequests';

/** The profile and the reviews fail, are acknowledged and are cleared together. */
const sharedNames = {
  failure: 'FETCH_DOCTOR_PROFILE_ERROR',
  toggle: 'DOCTOR_PROFILE_PROFESSIONAL_PERSONAL_REVIEW_SUCESS_OR_ERROR_TOGGLE',
  reset: 'CLEAR_DOCTOR_DATA',
};

export const doctorProfile = readOperation({
  type: 'FETCH_DOCTOR_PROFILE',
  names: sharedNames,
  field: 'doctorProfile',
  run: () => readProfile<DoctorProfile>(Endpoints.FETCH_DOCTOR_PROFILE_URL),
});

/** For settling a doubt: it throws where it cannot tell. */
export async function readBackDoctorProfile() {
  const profile = await readProfile<DoctorProfile>(Endpoints.FETCH_DOCTOR_PROFILE_URL);
  if (profile === notSignedIn) throw new Error('Nobody is signed in');
  return profile;
}

export const doctorReviews = readOperation({
  type: 'FETCH_DOCTOR_REVIEWS',
  names: { ...sharedNames, success: 'FETCH_DOCTOR_REVIEWS_SUCESS' },
  field: 'doctorReviews',
  run: (doctorId: DoctorId) =>
    ApiClient.getRequestData<DoctorReview[]>(Endpoints.FETCH_DOCTOR_REVIEWS_URL + pathOf(doctorId)).then(
      usableList,
    ),
});

/** Carries the profile as it was read again after a change of specialities or certificates, if it could be. */
export const doctorProfileProfessionalSuccess = localAction<DoctorProfile | null>(
  'DOCTOR_PROFILE_PROFESSIONAL_SUCESS',
);
export const fetchDoctorProfileSpecialitySuccessAction = localAction<DoctorProfile>(
  'FETCH_DOCTOR_PROFILE_SPECIALITY_SUCCESS',
);

const initial = {
  doctorProfile: null as DoctorProfile | null,
  doctorProfileError: null as unknown,
  doctorProfileSuccess: false,
  doctorProfileProfessionalSuccess: false,
  isLoading: false,
  error: false,
  fetchFirstTime: true,
  doctorReviews: null as DoctorReview[] | null,
  isLoadingDoctorReviews: false,
};
const idle = { isLoading: false, doctorProfileSuccess: false, error: false, fetchFirstTime: false };

export const DoctorProfileReducer = requestSlice([doctorProfile.progress, doctorReviews.progress], {
  initial,
  on: {
    [doctorProfile.types.request]: () => ({ ...idle, isLoading: true }),
    [doctorProfile.types.success]: (_, { payload }: { payload: DoctorProfile }) => ({
      ...idle,
      doctorProfile: payload,
      doctorProfileSuccess: true,
    }),
    [doctorProfileProfessionalSuccess.type]: (state, { payload }: { payload: DoctorProfile | null }) => ({
      ...idle,
      doctorProfile: payload ?? state.doctorProfile,
      doctorProfileProfessionalSuccess: true,
    }),
    [doctorReviews.types.request]: () => ({ ...idle, isLoading: true, isLoadingDoctorReviews: true }),
    [doctorReviews.types.success]: (_, { payload }: { payload: DoctorReview[] }) => ({
      ...idle,
      doctorReviews: payload,
      isLoadingDoctorReviews: false,
    }),
    [sharedNames.failure]: (_, { error }: { error: unknown }) => ({
      ...idle,
      doctorProfileError: error,
      error: true,
    }),
    [sharedNames.toggle]: () => ({
      ...idle,
      doctorProfileError: null,
      doctorProfileProfessionalSuccess: false,
      isLoadingDoctorReviews: false,
    }),
    [sharedNames.reset]: () => initial,
  },
});
