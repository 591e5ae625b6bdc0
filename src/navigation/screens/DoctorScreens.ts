import { lazyScreen } from '@/components/lazyScreen';

/** The doctor's own screens. */
export const DoctorScreens = {
  DoctorAccountSettingsScreen: lazyScreen(
    async () =>
      (await import('@/features/accounts/screens/DoctorAccountSettingsScreen')).DoctorAccountSettingsScreen,
  ),
  DoctorSettingsScreen: lazyScreen(
    async () => (await import('@/features/accounts/screens/DoctorSettingsScreen')).DoctorSettingsScreen,
  ),
  MoreDoctorScreen: lazyScreen(
    async () => (await import('@/features/home/screens/MoreDoctorScreen')).MoreDoctorScreen,
  ),
};
