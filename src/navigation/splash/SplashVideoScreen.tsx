import { useEffect } from 'react';
import { Block } from '@/components/Block';
import type { ScreenProps } from '@/foundation/routes';
import { AnimatedLogo } from './AnimatedLogo';
import { splashLogoAnimation } from './splashLogoAnimation';

/** On a first launch the slides follow the logo. For a signed-in user the root navigator ends the splash. */
export function SplashVideoScreen({ navigation }: ScreenProps<'SplashVideo'>) {
  useEffect(() => {
    // We go by the clock, because in a hidden window the animation may never report its end.
    const timer = setTimeout(() => {
      if (navigation.getState().routeNames.includes('Onboarding')) navigation.replace('Onboarding');
    }, splashLogoAnimation.durationMs);
    return () => clearTimeout(timer);
  }, [navigation]);

  return (
    <Block flex middle>
      <AnimatedLogo />
    </Block>
  );
}
