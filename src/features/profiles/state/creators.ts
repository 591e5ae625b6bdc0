import type { Role } from '@/records';
import { deleteCertificate, saveCertificate, updateCertificate } from './doctorCertificate';
import { doctorPersonalProfileUpdate } from './doctorPersonalProfileUpdate';
import { doctorProfile, doctorReviews } from './doctorProfile';
import {
  allSpecialities,
  specialitiesWithCount,
  secondarySpecialities,
  saveSpeciality,
  saveSecondarySpeciality,
  updateSpeciality,
  deleteSpeciality,
} from './doctorSpeciality';
import { patientProfile } from './patientProfile';
import { patientProfileUpdate } from './patientProfileUpdate';
import { doctorImageRemove, doctorImageUpload, patientImageRemove, patientImageUpload } from './profileImage';

export const {
  success: doctorPersonalProfileUpdateSuccessAction,
  failure: doctorPersonalProfileUpdateErrorAction,
  toggle: doctorPersonalProfileUpdateUpdateSuccessOrErrorToggleAction,
} = doctorPersonalProfileUpdate;

export const {
  request: fetchDoctorProfileAction,
  success: fetchDoctorProfileSuccessAction,
  failure: fetchDoctorProfileErrorAction,
  toggle: doctorProfileProfessionalPersonalReviewSuccessOrErrorToggleAction,
  reset: clearDoctorData,
} = doctorProfile;

export const { request: fetchDoctorReviewsAction, success: fetchDoctorReviewsSuccessAction } = doctorReviews;

export const {
  request: fetchAllSpecialitiesAction,
  success: fetchAllSpecialitiesSuccessAction,
  failure: doctorSpecialityErrorAction,
  toggle: doctorSpecialitySucceessOrErrorToggleAction,
} = allSpecialities;

export const {
  request: fetchAllSpecialitiesWithDoctorCount,
  success: fetchAllSpecialitiesWithDoctorCountSuccessAction,
} = specialitiesWithCount;

export const {
  request: fetchSecondarySpecialitiesAction,
  success: fetchSecondarySpecialitiesSuccessAction,
  failure: doctorSecondarySpecialityErrorAction,
} = secondarySpecialities;

export const { request: saveDoctorSpecialityAction } = saveSpeciality;

export const { request: saveDoctorSpecialitySecondaryAction } = saveSecondarySpeciality;

export const { request: updateDoctorSpecialityAction } = updateSpeciality;

export const { request: deleteDoctorSpecialityAction } = deleteSpeciality;

export const {
  request: fetchPatientProfileAction,
  success: fetchPatientProfileSuccessAction,
  failure: fetchPatientProfileErrorAction,
  toggle: fetchPatientProfileSuccessOrErrorToggleAction,
  reset: clearPatientData,
} = patientProfile;

export const {
  success: patientProfileUpdateSuccessAction,
  failure: patientProfileUpdateErrorAction,
  toggle: patientProfileUpdateSuccessOrErrorToggleAction,
} = patientProfileUpdate;

export const {
  request: uploadPatientProfileImage,
  success: uploadPatientProfileImageSuccess,
  failure: uploadPatientProfileImageError,
  toggle: uploadPatientProfileImageSuccesOrErrorToggle,
} = patientImageUpload;

export const {
  request: uploadDoctorPersonalProfileImage,
  success: uploadDoctorPersonalProfileImageSuccess,
  failure: uploadDoctorPersonalProfileImageError,
  toggle: toggleDoctorProfileImageSuccessOrFailureStatus,
} = doctorImageUpload;

export const {
  request: patientProfileImageRemoveAction,
  success: patientProfileImageRemoveSuccessAction,
  failure: patientProfileImageRemoveErrorAction,
  toggle: patientProfileImageRemoveSuccessOrErrorToggleAction,
} = patientImageRemove;

export const {
  request: doctorPersonalProfileImageRemoveAction,
  success: doctorPersonalProfileImageRemoveSuccessAction,
  failure: doctorPersonalProfileImageRemoveErrorAction,
  toggle: doctorPersonalProfileImageRemoveSuccessOrErrorToggleAction,
} = doctorImageRemove;

export const { request: saveDoctorCertificateAction } = saveCertificate;

export const { request: updateDoctorCertificateAction } = updateCertificate;

export const {
  request: deleteDoctorCertificateAction,
  success: doctorCertificateSuccessAction,
  failure: doctorCertificateErrorAction,
  toggle: doctorCertificateSuccessOrErrorToggleAction,
} = deleteCertificate;

/** Reads the profile of whoever is signed in. */
export const fetchOwnProfileAction = (role: Role | null) =>
  (role === 'ROLE_PATIENT' ? patientProfile : doctorProfile).request();

export { doctorPersonalProfileUpdateAction } from './doctorPersonalProfileUpdate';
export { doctorProfileProfessionalSuccess, fetchDoctorProfileSpecialitySuccessAction } from './doctorProfile';
export { doctorSpecialitySuccessAction } from './doctorSpeciality';
export {
  patientProfileUpdateAction,
  patientSocialProfileUpdateErrorAction,
  patientSocialProfileUpdateSuccessAction,
} from './patientProfileUpdate';
export {
  toggleDoctorPersonalProfileImageCroppingStatus,
  togglePatientProfileImageCroppingStatus,
} from './profileImage';
