import { watchChangeLanguage } from '@/features/accounts/effects/changeLanguage';
import { watchChangePhoneNumber } from '@/features/accounts/effects/changePhoneNumber';
import {
  watchChangePassword,
  watchForgetPassword,
  watchResetPassFinal,
  watchValidateResetKey,
} from '@/features/accounts/effects/password';
import { watchPreRegisterValidate } from '@/features/accounts/effects/preRegisterValidate';
import { watchSession } from '@/features/accounts/effects/session';
import { fetchDoctorDataForPatientSaga } from '@/features/discovery/effects/doctorPage';
import { fetchDoctorProfileForPatientSaga } from '@/features/discovery/effects/doctorProfileForPatient';
import { doctorSpecialitySaga } from '@/features/profiles/effects/doctorSpeciality';
import {
  watchFetchDoctorProfile,
  watchFetchDoctorReviews,
  watchFetchPatientProfile,
} from '@/features/profiles/effects/fetchProfile';
import {
  watchDoctorPersonalProfileUpdate,
  watchPatientProfileUpdate,
} from '@/features/profiles/effects/updateProfile';
import { appointmentBookingSaga } from '@/features/booking/effects/appointmentBooking';
import { watchValidatePromoCode } from '@/features/booking/effects/promoCode';
import { localizationSaga } from '@/foundation/location';
import type { HandlerGroup } from './runEffects';

/** These live as long as the store: signing in and out, and the language. */
export const lastingGroups: HandlerGroup[] = [watchSession, watchChangeLanguage];

/** These belong to one session: at sign-out their runs are dropped and they start afresh. */
export const sessionGroups: HandlerGroup[] = [
  // Foundation
  localizationSaga,
  // Accounts
  watchPreRegisterValidate,
  watchChangePassword,
  watchChangePhoneNumber,
  watchForgetPassword,
  watchValidateResetKey,
  watchResetPassFinal,
  // Doctor discovery
  fetchDoctorDataForPatientSaga,
  fetchDoctorProfileForPatientSaga,
  // Booking
  appointmentBookingSaga,
  watchValidatePromoCode,
  // Profiles
  doctorSpecialitySaga,
  watchFetchDoctorProfile,
  watchFetchDoctorReviews,
  watchDoctorPersonalProfileUpdate,
  watchFetchPatientProfile,
  watchPatientProfileUpdate,
];
