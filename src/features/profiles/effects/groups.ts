import { doctorCertificateSaga } from './doctorCertificate';
import { doctorSpecialitySaga } from './doctorSpeciality';
import { watchFetchDoctorProfile, watchFetchDoctorReviews, watchFetchPatientProfile } from './fetchProfile';
import {
  watchDoctorPersonalProfileImageRemove,
  watchDoctorPersonalProfileImageUpload,
  watchPatientProfileImageRemove,
  watchPatientProfileImageUpload,
} from './profileImage';
import { watchDoctorPersonalProfileUpdate, watchPatientProfileUpdate } from './updateProfile';

export const profilesGroups = [
  doctorCertificateSaga,
  doctorSpecialitySaga,
  watchFetchDoctorProfile,
  watchFetchDoctorReviews,
  watchDoctorPersonalProfileUpdate,
  watchDoctorPersonalProfileImageUpload,
  watchDoctorPersonalProfileImageRemove,
  watchFetchPatientProfile,
  watchPatientProfileUpdate,
  watchPatientProfileImageUpload,
  watchPatientProfileImageRemove,
];
