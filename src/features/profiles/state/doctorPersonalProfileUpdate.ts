import { Endpoints } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';
import type { DoctorProfile } from '@/records';
import { writeProfile } from './profileRequests';
import { profileUpdateAction } from './profileUpdateAction';

export const doctorPersonalProfileUpdate = operation({
  type: 'DOCTOR_PERSONAL_PROFILE_UPDATE',
  field: 'doctorPersonalProfileUpdate',
  fetchFirstTime: false,
  fields: {
    isLoading: 'isLoadingUpdateProfile',
    success: 'successUpdatingProfile',
    error: 'doctorPersonalProfileUpdateErrorStatus',
  },
  run: (profile: DoctorProfile) => writeProfile(Endpoints.UPDATE_DOCTOR_PERSONAL_PROFILE_URL, profile),
});

export const doctorPersonalProfileUpdateAction = profileUpdateAction<DoctorProfile>(
  doctorPersonalProfileUpdate.types.request,
);

export const UpdateDoctorPersonalProfileReducer = requestSlice([doctorPersonalProfileUpdate]);
