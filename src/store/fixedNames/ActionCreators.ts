import { accountsCreators } from '@/features/accounts/fixedNames/creators';
import { appointmentsCreators } from '@/features/appointments/fixedNames/creators';
import { bookingCreators } from '@/features/booking/fixedNames/creators';
import { calendarCreators } from '@/features/calendar/fixedNames/creators';
import { chatCreators } from '@/features/chat/fixedNames/creators';
import { clinicalNotesCreators } from '@/features/clinicalNotes/fixedNames/creators';
import { clinicsCreators } from '@/features/clinics/fixedNames/creators';
import { discoveryCreators } from '@/features/discovery/fixedNames/creators';
import { encounterCreators } from '@/features/encounter/fixedNames/creators';
import { healthRecordsCreators } from '@/features/healthRecords/fixedNames/creators';
import { homeCreators } from '@/features/home/fixedNames/creators';
import { instantRoomsCreators } from '@/features/instantRooms/fixedNames/creators';
import { notificationsCreators } from '@/features/notifications/fixedNames/creators';
import { profilesCreators } from '@/features/profiles/fixedNames/creators';
import { shellCreators } from '@/features/shell/fixedNames/creators';
import { walletCreators } from '@/features/wallet/fixedNames/creators';
import {
  fetchArCountryName,
  forceLibyaAction,
  setShowLocationMessage,
} from '@/foundation/fixedNames/LocalizationReducer';
import {
  fetchArCountryNameErrorAction,
  fetchArCountryNameSuccessAction,
  fetchExchangeRateAction,
  fetchExchangeRateErrorAction,
  fetchExchangeRateSuccessAction,
  fetchLocationAction,
  fetchLocationErrorAction,
  fetchLocationSuccessAction,
} from '@/foundation/location';

/** Nothing in the app uses this list, but other code relies on its names: see `src/fixedNames/README.md`. */
export const ActionCreators = {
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
  ...accountsCreators,
  ...appointmentsCreators,
  ...bookingCreators,
  ...calendarCreators,
  ...chatCreators,
  ...clinicalNotesCreators,
  ...clinicsCreators,
  ...discoveryCreators,
  ...encounterCreators,
  ...healthRecordsCreators,
  ...homeCreators,
  ...instantRoomsCreators,
  ...notificationsCreators,
  ...profilesCreators,
  ...shellCreators,
  ...walletCreators,
};
