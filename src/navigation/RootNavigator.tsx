/*
 * Chooses which pages the outermost stack holds. Session and role come from the store, `tree`
 * turns them into a set of screens, and a change of either swaps that set. Two local flags add
 * what the store doesn't tell: whether the splash still shows, and whether anyone has been signed
 * in since this component mounted.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState, type ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LanguageScreen } from '@/features/accounts/screens/LanguageScreen';
import { Onboarding } from '@/features/accounts/screens/Onboarding';
import type { RouteParams } from '@/foundation/routes';
import { COLORS } from '@/foundation/theme';
import { workbench } from '@/platform/workbench';
import { useAppSelector } from '@/store/useAppSelector';
import { SignedInSplash } from './splash/SignedInSplash';
import { SplashVideoScreen } from './splash/SplashVideoScreen';
import { returningRouter } from './stacks/returningRouter';
import { DoctorTabs } from './tabs/DoctorTabs';
import { GuestTabs } from './tabs/GuestTabs';
import { PatientTabs } from './tabs/PatientTabs';

const SIGNED_IN_SPLASH_MS = 6000;

const { Navigator, Screen } = createNativeStackNavigator<RouteParams>();
// Keeps a page clear of an iPhone's home indicator. Pages inside the tabs have the tab bar for that.
const aboveHomeIndicator = ({ children }: { children: ReactNode }) => (
  <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
    {children}
  </SafeAreaView>
);
const guestTabs = <Screen name="NotAuthStack" getComponent={() => GuestTabs} />;
const firstLaunchPages = (
  <>
    <Screen name="SplashVideo" getComponent={() => SplashVideoScreen} />
    <Screen name="Language" getComponent={() => LanguageScreen} layout={aboveHomeIndicator} />
    <Screen name="Onboarding" getComponent={() => Onboarding} layout={aboveHomeIndicator} />
    {guestTabs}
  </>
);

/** The session decides which pages exist here, so signing in or out changes them without any `navigate`. */
export function RootNavigator({ showLangPage }: { showLangPage: boolean }) {
  const isLoggedIn = useAppSelector((state) => state.LoginReducer.isLoggedIn);
  const userRole = useAppSelector((state) => state.LoginReducer.userRole);
  // Only a session that exists at mount gets the splash. After a later sign-in the flag is still
  // false, and the dashboard shows at once.
  const [splashing, setSplashing] = useState(isLoggedIn && !workbench.skipsSplash);
  // Never goes back to false, so signing out leads to the guest tabs and not to the first-launch
  // pages, even while `showLangPage` is true. Setting state during render is allowed here because
  // the condition fails on the next pass.
  const [wasSignedIn, setWasSignedIn] = useState(isLoggedIn);
  if (isLoggedIn && !wasSignedIn) setWasSignedIn(true);
  // A session that ends while the splash shows ends the splash too, or the next sign-in would lead back to it.
  if (!isLoggedIn && splashing) setSplashing(false);

  // Runs once, from mount, so the splash lasts 6 seconds at most. Without a splash the timer
  // changes nothing.
  useEffect(() => {
    const timer = setTimeout(() => setSplashing(false), SIGNED_IN_SPLASH_MS);
    return () => clearTimeout(timer);
  }, []);

  function tree() {
    if (!isLoggedIn) return showLangPage && !wasSignedIn ? firstLaunchPages : guestTabs;
    // Shares its route name with the first-launch video. The two never meet, as that one needs a
    // signed-out user.
    if (splashing) return <Screen name="SplashVideo" getComponent={() => SignedInSplash} />;
    if (userRole === 'ROLE_DOCTOR') return <Screen name="Doctor-Dashboard" getComponent={() => DoctorTabs} />;
    if (userRole === 'ROLE_PATIENT')
      return <Screen name="Patient-Dashboard" getComponent={() => PatientTabs} />;
    // A signed-in user with any other role, or none yet, gets the guest tabs.
    return guestTabs;
  }

  return (
    <Navigator
      UNSTABLE_router={returningRouter}
      screenOptions={{ headerShown: false, contentStyle: { backgroundColor: COLORS.WHITE } }}
    >
      {tree()}
    </Navigator>
  );
}
