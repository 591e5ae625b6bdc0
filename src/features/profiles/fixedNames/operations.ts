/*
 * Defines the read of a doctor's reviews and four local actions, which the creators and slices of
 * this folder use.
 */
import { ApiClient, Endpoints, pathOf, usableList } from '@/foundation/api';
import { handleLatest, localAction, operation } from '@/foundation/request';
import type { DoctorId, DoctorProfile, DoctorReview } from '@/records';
import { sharedNames } from '../state/doctorProfile';

/**
 * The spread comes first, so the success name given here wins over one in `sharedNames`. A failed
 * review read thus carries the same failure name as the doctor profile.
 */
export const doctorReviews = operation({
  type: 'FETCH_DOCTOR_REVIEWS',
  names: { ...sharedNames, success: 'FETCH_DOCTOR_REVIEWS_SUCESS' },
  // The list passes through `usableList` before it becomes the result.
  run: (doctorId: DoctorId) =>
    ApiClient.getRequestData<DoctorReview[]>(Endpoints.FETCH_DOCTOR_REVIEWS_URL + pathOf(doctorId)).then(
      usableList,
    ),
});

export const fetchDoctorProfileSpecialitySuccessAction = localAction<DoctorProfile>(
  'FETCH_DOCTOR_PROFILE_SPECIALITY_SUCCESS',
);
export const doctorSpecialitySuccessAction = localAction<unknown>('DOCTOR_SPECIALITY_SUCCESS');
export const togglePatientProfileImageCroppingStatus = localAction(
  'TOOGLE_PATIENT_PROFILE_IMAGE_CROPPING_STATUS',
);
export const toggleDoctorPersonalProfileImageCroppingStatus = localAction(
  'TOOGLE_DOCTOR_PERSONAL_PROFILE_IMAGE_CROPPING_STATUS',
);

export const unusedProfilesHandlers = [handleLatest(doctorReviews)];
