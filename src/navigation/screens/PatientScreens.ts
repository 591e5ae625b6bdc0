import { lazyScreen } from '@/components/lazyScreen';

/** The patient's own screens; guests browse some of them too. */
export const PatientScreens = {
  BookOnlineAppointmentScreen: lazyScreen(
    async () =>
      (await import('@/features/booking/screens/BookOnlineAppointmentScreen')).BookOnlineAppointmentScreen,
  ),
  DoctorFilterScreen: lazyScreen(
    async () => (await import('@/features/discovery/screens/DoctorFilterScreen')).DoctorFilterScreen,
  ),
  MoreScreen: lazyScreen(async () => (await import('@/features/home/screens/MoreScreen')).MoreScreen),
  PatientAccountSettingsScreen: lazyScreen(
    async () =>
      (await import('@/features/accounts/screens/PatientAccountSettingsScreen')).PatientAccountSettingsScreen,
  ),
  PatientSettingsScreen: lazyScreen(
    async () => (await import('@/features/accounts/screens/PatientSettingsScreen')).PatientSettingsScreen,
  ),
  SelectTimeScreen: lazyScreen(
    async () => (await import('@/features/booking/screens/SelectTimeScreen')).SelectTimeScreen,
  ),
  SpecialitiesScreen: lazyScreen(
    async () => (await import('@/features/discovery/screens/SpecialitiesScreen')).SpecialitiesScreen,
  ),
};
