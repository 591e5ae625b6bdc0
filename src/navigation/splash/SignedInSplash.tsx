import { useHomeReads } from '@/features/home/hooks/useHomeReads';
import type { ScreenProps } from '@/foundation/routes';
import type { Role } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { SplashVideoScreen } from './SplashVideoScreen';

function HomeReads({ role }: { role: Role }) {
  useHomeReads(role);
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
