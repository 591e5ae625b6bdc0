import { Endpoints } from '@/foundation/api';
import { localAction, readOperation, requestSlice } from '@/foundation/request';
import type { DoctorProfile } from '@/records';
import { readBackProfile, readProfile } from './profileRequests';

/** The reads of the profile and of the reviews share these three action types. */
export const sharedNames = {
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

export const readBackDoctorProfile = () => readBackProfile<DoctorProfile>(Endpoints.FETCH_DOCTOR_PROFILE_URL);

/** Carries the profile that was read after a change of specialities or certificates, or null if that read failed. */
export const doctorProfileProfessionalSuccess = localAction<DoctorProfile | null>(
  'DOCTOR_PROFILE_PROFESSIONAL_SUCESS',
);

export const DoctorProfileReducer = requestSlice([doctorProfile], {
  on: {
    [doctorProfileProfessionalSuccess.type]: (
      held,
      { payload }: ReturnType<typeof doctorProfileProfessionalSuccess>,
    ) => ({ doctorProfile: payload ?? held.doctorProfile }),
  },
});
