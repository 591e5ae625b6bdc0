import { doctorSpecialitySaga } from './doctorSpeciality';
import { watchFetchDoctorProfile, watchFetchDoctorReviews, watchFetchPatientProfile } from './fetchProfile';
import { watchDoctorPersonalProfileUpdate, watchPatientProfileUpdate } from './updateProfile';

export const profilesGroups = [
  doctorSpecialitySaga,
  watchFetchDoctorProfile,
  watchFetchDoctorReviews,
  watchDoctorPersonalProfileUpdate,
  watchFetchPatientProfile,
  watchPatientProfileUpdate,
];
