import { lazyScreen } from '@/components/lazyScreen';

/** The screens that only somebody who is not signed in sees. */
export const GuestScreens = {
  LandingScreen: lazyScreen(
    async () => (await import('@/features/accounts/screens/LandingScreen')).LandingScreen,
  ),
  LanguageScreen: lazyScreen(
    async () => (await import('@/features/accounts/screens/LanguageScreen')).LanguageScreen,
  ),
  LoginScreen: lazyScreen(async () => (await import('@/features/accounts/screens/LoginScreen')).LoginScreen),
  Onboarding: lazyScreen(async () => (await import('@/features/accounts/screens/Onboarding')).Onboarding),
  RegisterScreen: lazyScreen(
    async () => (await import('@/features/accounts/screens/RegisterScreen')).RegisterScreen,
  ),
};
