import { Endpoints } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';
import type { DoctorProfile } from '@/records';
import { writeProfile } from './profileRequests';
import { profileUpdateAction } from './profileUpdateAction';

export const doctorPersonalProfileUpdate = operation({
  type: 'DOCTOR_PERSONAL_PROFILE_UPDATE',
  field: 'doctorPersonalProfileUpdate',
  run: (profile: DoctorProfile) => writeProfile(Endpoints.UPDATE_DOCTOR_PERSONAL_PROFILE_URL, profile),
});
const { types } = doctorPersonalProfileUpdate;

export const doctorPersonalProfileUpdateAction = profileUpdateAction<DoctorProfile>(types.request);
export const {
  success: doctorPersonalProfileUpdateSuccessAction,
  failure: doctorPersonalProfileUpdateErrorAction,
  toggle: doctorPersonalProfileUpdateUpdateSuccessOrErrorToggleAction,
} = doctorPersonalProfileUpdate;

const idle = {
  isLoadingUpdateProfile: false,
  successUpdatingProfile: false,
  doctorPersonalProfileUpdateErrorStatus: false,
};

export const UpdateDoctorPersonalProfileReducer = requestSlice([], {
  initial: {
    ...idle,
    doctorPersonalProfileUpdate: null as DoctorProfile | null,
    doctorPersonalProfileUpdateError: null as unknown,
  },
  on: {
    [types.request]: () => ({ ...idle, isLoadingUpdateProfile: true }),
    [types.success]: (_, { payload }: { payload: DoctorProfile }) => ({
      ...idle,
      doctorPersonalProfileUpdate: payload,
      successUpdatingProfile: true,
    }),
    [types.failure]: (_, { error }: { error: unknown }) => ({
      ...idle,
      doctorPersonalProfileUpdateError: error,
      doctorPersonalProfileUpdateErrorStatus: true,
    }),
    [types.toggle]: () => ({ ...idle, doctorPersonalProfileUpdateError: null }),
  },
});
