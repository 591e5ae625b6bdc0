import { combineReducers } from 'redux';
import { LanguageReducer } from '@/features/accounts/state/LanguageReducer';
import { LoginReducer } from '@/features/accounts/state/LoginReducer';
import { UserChangePasswordReducer } from '@/features/accounts/state/changePassword';
import { UserChangePhoneNumberReducer } from '@/features/accounts/state/changePhoneNumber';
import { ForgetPassword } from '@/features/accounts/state/forgetPassword';
import { PreRegisterValidateReducer } from '@/features/accounts/state/preRegisterValidate';
import { resetPassFinalReducer } from '@/features/accounts/state/resetPassFinal';
import { validateResetKeyReducer } from '@/features/accounts/state/validateResetKey';
import { FetchDoctorDataForPatientReducer } from '@/features/discovery/state/doctorPage';
import { DoctorProfileForPatientReducer } from '@/features/discovery/state/doctorProfileForPatient';
import { UpdateDoctorPersonalProfileReducer } from '@/features/profiles/state/doctorPersonalProfileUpdate';
import { DoctorProfileReducer } from '@/features/profiles/state/doctorProfile';
import { DoctorSpecialityReducer } from '@/features/profiles/state/doctorSpeciality';
import { PatientProfileReducer } from '@/features/profiles/state/patientProfile';
import { UpdatePatientProfileReducer } from '@/features/profiles/state/patientProfileUpdate';
import { AppointmentBookingReducer } from '@/features/booking/state/AppointmentBookingReducer';
import { ValidatePromoCodeReducer } from '@/features/booking/state/promoCode';
import { BottomBarReducer } from '@/features/shell/state/bottomBar';
import { statusBarReducer } from '@/features/shell/state/statusBar';
import { LocalizationReducer } from '@/foundation/location';

export const rootReducer = combineReducers({
  // Foundation
  LocalizationReducer,

  // App shell
  BottomBarReducer,
  statusBarReducer,

  // Accounts
  LanguageReducer,
  LoginReducer,
  PreRegisterValidateReducer,
  ForgetPassword,
  validateResetKeyReducer,
  resetPassFinalReducer,
  UserChangePasswordReducer,
  UserChangePhoneNumberReducer,

  // Doctor discovery
  FetchDoctorDataForPatientReducer,
  DoctorProfileForPatientReducer,

  // Booking
  AppointmentBookingReducer,
  ValidatePromoCodeReducer,

  // Profiles
  DoctorProfileReducer,
  DoctorSpecialityReducer,
  UpdateDoctorPersonalProfileReducer,
  PatientProfileReducer,
  UpdatePatientProfileReducer,
});

export type RootState = ReturnType<typeof rootReducer>;
