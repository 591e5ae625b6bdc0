import { GlobalWrapper } from '@/components/GlobalWrapper';
import type { ScreenProps } from '@/foundation/routes';
import { logEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocationAndRate } from '@/store/useLocationAndRate';
import { useLocationErrorToast } from '@/store/useLocationErrorToast';
import { Landing } from './Landing';

export function LandingScreen({ navigation }: ScreenProps<'Landing'>) {
  const loading = useAppSelector((state) => state.LoginReducer.loading);
  useLocationAndRate();
  useLocationErrorToast();

  function register() {
    logEvent('onboarding', { type: 'Registration Started' });
    navigation.navigate('Register');
  }

  return (
    <GlobalWrapper scroll padding={0}>
      <Landing loading={loading} onLogin={() => navigation.navigate('Login')} onRegister={register} />
    </GlobalWrapper>
  );
}
