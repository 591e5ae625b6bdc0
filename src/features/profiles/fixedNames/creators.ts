/*
 * Collects the action creators of the profile operations in one object, under the names by which
 * callers read them. Some entries are creators taken over as they are, some pick a single creator
 * from an operation, and the rest are spread in from `creatorsOf` or `plainCreatorsOf`, which get
 * a base name, the operation and names for particular steps. Nothing is dispatched here: the
 * object only maps names to creators, and the operations themselves live in the state modules and
 * in `operations`.
 */
import { creatorsOf, plainCreatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { deleteCertificate, saveCertificate, updateCertificate } from '../state/doctorCertificate';
import {
  doctorPersonalProfileUpdate,
  doctorPersonalProfileUpdateAction,
} from '../state/doctorPersonalProfileUpdate';
import { doctorProfile, doctorProfileProfessionalSuccess } from '../state/doctorProfile';
import {
  allSpecialities,
  deleteSpeciality,
  saveSecondarySpeciality,
  saveSpeciality,
  secondarySpecialities,
  specialitiesWithCount,
  updateSpeciality,
} from '../state/doctorSpeciality';
import { patientProfile } from '../state/patientProfile';
import {
  patientProfileUpdate,
  patientProfileUpdateAction,
  patientSocialProfileUpdateErrorAction,
  patientSocialProfileUpdateSuccessAction,
} from '../state/patientProfileUpdate';
import {
  doctorImageRemove,
  doctorImageUpload,
  patientImageRemove,
  patientImageUpload,
} from '../state/profileImage';
import {
  doctorReviews,
  doctorSpecialitySuccessAction,
  fetchDoctorProfileSpecialitySuccessAction,
  toggleDoctorPersonalProfileImageCroppingStatus,
  togglePatientProfileImageCroppingStatus,
} from './operations';

/**
 * The keys are what callers depend on, so a spelling such as
 * `doctorSpecialitySucceessOrErrorToggleAction` has to stay as it is. Order matters too: when a
 * later entry or spread yields a key that is already present, the later one wins at run time. Both
 * profile updates pass `request: null` and have their request creator listed by its own name at
 * the top. Speciality writes, and the saving and updating of a certificate, expose only their
 * request; the certificate outcome creators come from the deletion, under names that mention no
 * single operation.
 */
export const profilesCreators = {
  doctorPersonalProfileUpdateAction,
  doctorProfileProfessionalSuccess,
  doctorSpecialitySuccessAction,
  fetchDoctorProfileSpecialitySuccessAction,
  patientProfileUpdateAction,
  patientSocialProfileUpdateErrorAction,
  patientSocialProfileUpdateSuccessAction,
  toggleDoctorPersonalProfileImageCroppingStatus,
  togglePatientProfileImageCroppingStatus,
  ...creatorsOf('doctorPersonalProfileUpdate', doctorPersonalProfileUpdate, {
    request: null,
    toggle: 'doctorPersonalProfileUpdateUpdateSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('fetchDoctorProfile', doctorProfile, {
    toggle: 'doctorProfileProfessionalPersonalReviewSuccessOrErrorToggleAction',
    reset: 'clearDoctorData',
  }),
  fetchDoctorReviewsAction: doctorReviews.request,
  fetchDoctorReviewsSuccessAction: doctorReviews.success,
  ...creatorsOf('fetchAllSpecialities', allSpecialities, {
    failure: 'doctorSpecialityErrorAction',
    toggle: 'doctorSpecialitySucceessOrErrorToggleAction',
  }),
  fetchAllSpecialitiesWithDoctorCount: specialitiesWithCount.request,
  fetchAllSpecialitiesWithDoctorCountSuccessAction: specialitiesWithCount.success,
  ...creatorsOf('fetchSecondarySpecialities', secondarySpecialities, {
    failure: 'doctorSecondarySpecialityErrorAction',
    toggle: null,
  }),
  saveDoctorSpecialityAction: saveSpeciality.request,
  saveDoctorSpecialitySecondaryAction: saveSecondarySpeciality.request,
  updateDoctorSpecialityAction: updateSpeciality.request,
  deleteDoctorSpecialityAction: deleteSpeciality.request,
  ...creatorsOf('fetchPatientProfile', patientProfile, { reset: 'clearPatientData' }),
  ...creatorsOf('patientProfileUpdate', patientProfileUpdate, { request: null }),
  ...plainCreatorsOf('uploadPatientProfileImage', patientImageUpload, {
    toggle: 'uploadPatientProfileImageSuccesOrErrorToggle',
  }),
  ...plainCreatorsOf('uploadDoctorPersonalProfileImage', doctorImageUpload, {
    toggle: 'toggleDoctorProfileImageSuccessOrFailureStatus',
  }),
  ...creatorsOf('patientProfileImageRemove', patientImageRemove),
  ...creatorsOf('doctorPersonalProfileImageRemove', doctorImageRemove),
  saveDoctorCertificateAction: saveCertificate.request,
  updateDoctorCertificateAction: updateCertificate.request,
  ...creatorsOf('deleteDoctorCertificate', deleteCertificate, {
    success: 'doctorCertificateSuccessAction',
    failure: 'doctorCertificateErrorAction',
    toggle: 'doctorCertificateSuccessOrErrorToggleAction',
  }),
};
