import { Endpoints } from '@/foundation/api';
import { localAction, operation } from '@/foundation/request';
import type { PatientProfile } from '@/records';
import { writeProfile } from './profileRequests';
import { profileUpdateAction } from './profileUpdateAction';

export const SOCIAL_UPDATE_ERROR = 'PATIENT_SOCIAL_PROFILE_UPDATE_ERROR';

export const patientProfileUpdate = operation({
  type: 'PATIENT_PROFILE_UPDATE',
  run: (profile: PatientProfile) => writeProfile(Endpoints.UPDATE_PATIENT_PROFILE_URL, profile),
});
const { types } = patientProfileUpdate;

export const patientProfileUpdateAction = profileUpdateAction<PatientProfile>(types.request);
export const patientSocialProfileUpdateSuccessAction = localAction('PATIENT_SOCIAL_PROFILE_UPDATE_SUCCESS');
export const patientSocialProfileUpdateErrorAction = (error: unknown) => ({
  type: SOCIAL_UPDATE_ERROR,
  error,
});
