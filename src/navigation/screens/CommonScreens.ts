import { lazyScreen } from '@/components/lazyScreen';

/** The screens that the stacks of both roles register. */
export const CommonScreens = {
  BookAppointmentOptionsScreen: lazyScreen(
    async () =>
      (await import('@/features/discovery/screens/BookAppointmentOptionsScreen'))
        .BookAppointmentOptionsScreen,
  ),
  ChangePasswordScreen: lazyScreen(
    async () => (await import('@/features/accounts/screens/ChangePasswordScreen')).ChangePasswordScreen,
  ),
  ChangePhoneNumberScreen: lazyScreen(
    async () => (await import('@/features/accounts/screens/ChangePhoneNumberScreen')).ChangePhoneNumberScreen,
  ),
  DoctorsListingScreen: lazyScreen(
    async () => (await import('@/features/discovery/screens/DoctorsListingScreen')).DoctorsListingScreen,
  ),
  ViewDoctorProfileScreen: lazyScreen(
    async () =>
      (await import('@/features/discovery/screens/ViewDoctorProfileScreen')).ViewDoctorProfileScreen,
  ),
};
