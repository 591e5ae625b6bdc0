import { useReturns } from '@/components/useReturns';
import { useHomeReads } from '@/features/home/hooks/useHomeReads';
import type { ScreenProps } from '@/foundation/routes';
import type { Role } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { SplashVideoScreen } from './SplashVideoScreen';

function HomeReads({ role }: { role: Role }) {
  // Who comes back to the logo must not find a home from before.
  useHomeReads(role, useReturns());
  return null;
}

/** Beneath the logo the home's data are on their way. */
export function SignedInSplash(props: ScreenProps<'SplashVideo'>) {
  const role = useAppSelector((state) => state.LoginReducer.userRole);
  return (
    <>
      {role && <HomeReads role={role} />}
      <SplashVideoScreen {...props} />
    </>
  );
}
