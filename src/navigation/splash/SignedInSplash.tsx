import { useReturns } from '@/components/useReturns';
import { useHomeReads } from '@/features/home/hooks/useHomeReads';
import type { ScreenProps } from '@/foundation/routes';
import type { Role } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { SplashVideoScreen } from './SplashVideoScreen';

function HomeReads({ role }: { role: Role }) {
  // A user who left the app during the splash and comes back must not find outdated data on the home page.
  useHomeReads(role, useReturns());
  return null;
}

/** Loads the home page's data while the logo shows. */
export function SignedInSplash(props: ScreenProps<'SplashVideo'>) {
  const role = useAppSelector((state) => state.LoginReducer.userRole);
  return (
    <>
      {role && <HomeReads role={role} />}
      <SplashVideoScreen {...props} />
    </>
  );
}
