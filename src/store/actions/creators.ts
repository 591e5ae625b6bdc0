// Foundation
export {
  fetchArCountryName,
  fetchArCountryNameErrorAction,
  fetchArCountryNameSuccessAction,
  fetchExchangeRateAction,
  fetchExchangeRateErrorAction,
  fetchExchangeRateSuccessAction,
  fetchLocationAction,
  fetchLocationErrorAction,
  fetchLocationSuccessAction,
  forceLibyaAction,
  setShowLocationMessage,
} from '@/foundation/location';

// App shell
export { setMainNavigationButtonVisible, setVisible } from '@/features/shell/state/bottomBar';
export { setStatusBarColor } from '@/features/shell/state/statusBar';

// Accounts
export * from '@/features/accounts/state/loginActions';
export {
  changePasswordAction,
  changePasswordErrorAction,
  changePasswordSuccessAction,
  changePasswordUpdateSuccessOrErrorToggleAction,
} from '@/features/accounts/state/changePassword';
export {
  changePhoneNumberAction,
  changePhoneNumberErrorAction,
  changePhoneNumberSuccessAction,
  changePhoneNumberUpdateSuccessOrErrorToggleAction,
} from '@/features/accounts/state/changePhoneNumber';

// Doctor discovery
export {
  fetchDoctorDataForPatientAction,
  fetchDoctorDataForPatientErrorAction,
  fetchDoctorDataForPatientSuccessAction,
  fetchDoctorDataForPatientSuccessOrErrorToggleAction,
  resetDoctorDataForPatientAction,
  updateAvailabilitiesInDoctorDataForPatientAction,
  updateAvailabilitiesInDoctorDataForPatientErrorAction,
  updateAvailabilitiesInDoctorDataForPatientSuccessAction,
} from '@/features/discovery/state/doctorPage';
export {
  fetchDoctorProfileForPatientAction,
  fetchDoctorProfileForPatientErrorAction,
  fetchDoctorProfileForPatientSuccessAction,
  fetchDoctorProfileForPatientSuccessOrErrorToggleAction,
} from '@/features/discovery/state/doctorProfileForPatient';

// Booking
export * from '@/features/booking/state/appointmentBookingActions';
export {
  validatePromoCodeAction,
  validatePromoCodeErrorAction,
  validatePromoCodeSuccessAction,
  validatePromoCodeSuccessAndErrorToggleAction,
} from '@/features/booking/state/promoCode';

// Profiles
export {
  deleteDoctorSpecialityAction,
  doctorSecondarySpecialityErrorAction,
  doctorSpecialityErrorAction,
  doctorSpecialitySucceessOrErrorToggleAction,
  doctorSpecialitySuccessAction,
  fetchAllSpecialitiesAction,
  fetchAllSpecialitiesSuccessAction,
  fetchAllSpecialitiesWithDoctorCount,
  fetchAllSpecialitiesWithDoctorCountSuccessAction,
  fetchSecondarySpecialitiesAction,
  fetchSecondarySpecialitiesSuccessAction,
  saveDoctorSpecialityAction,
  saveDoctorSpecialitySecondaryAction,
  updateDoctorSpecialityAction,
} from '@/features/profiles/state/doctorSpeciality';
export {
  clearDoctorData,
  doctorProfileProfessionalPersonalReviewSuccessOrErrorToggleAction,
  doctorProfileProfessionalSuccess,
  fetchDoctorProfileAction,
  fetchDoctorProfileErrorAction,
  fetchDoctorProfileSpecialitySuccessAction,
  fetchDoctorProfileSuccessAction,
  fetchDoctorReviewsAction,
  fetchDoctorReviewsSuccessAction,
} from '@/features/profiles/state/doctorProfile';
export {
  doctorPersonalProfileUpdateAction,
  doctorPersonalProfileUpdateErrorAction,
  doctorPersonalProfileUpdateSuccessAction,
  doctorPersonalProfileUpdateUpdateSuccessOrErrorToggleAction,
} from '@/features/profiles/state/doctorPersonalProfileUpdate';
export { fetchOwnProfileAction } from '@/features/profiles/state/fetchOwnProfileAction';
export {
  clearPatientData,
  fetchPatientProfileAction,
  fetchPatientProfileErrorAction,
  fetchPatientProfileSuccessAction,
  fetchPatientProfileSuccessOrErrorToggleAction,
} from '@/features/profiles/state/patientProfile';
export {
  patientProfileUpdateAction,
  patientProfileUpdateErrorAction,
  patientProfileUpdateSuccessAction,
  patientProfileUpdateSuccessOrErrorToggleAction,
  patientSocialProfileUpdateErrorAction,
  patientSocialProfileUpdateSuccessAction,
} from '@/features/profiles/state/patientProfileUpdate';
