import { Endpoints } from '@/foundation/api';
import { operation } from '@/foundation/request';
import type { DoctorProfile } from '@/records';
import { writeProfile } from './profileRequests';
import { profileUpdateAction } from './profileUpdateAction';

export const doctorPersonalProfileUpdate = operation({
  type: 'DOCTOR_PERSONAL_PROFILE_UPDATE',
  run: (profile: DoctorProfile) => writeProfile(Endpoints.UPDATE_DOCTOR_PERSONAL_PROFILE_URL, profile),
});

export const doctorPersonalProfileUpdateAction = profileUpdateAction<DoctorProfile>(
  doctorPersonalProfileUpdate.types.request,
);
