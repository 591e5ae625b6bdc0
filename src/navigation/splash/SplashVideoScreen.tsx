import { useEffect } from 'react';
import { Block } from '@/components/Block';
import type { ScreenProps } from '@/foundation/routes';
import { AnimatedLogo } from './AnimatedLogo';
import { splashLogoAnimation } from './splashLogoAnimation';

/** On a first launch the slides follow the logo; a signed-in user's splash is ended by the root navigator. */
export function SplashVideoScreen({ navigation }: ScreenProps<'SplashVideo'>) {
  useEffect(() => {
    // By the clock, not by the animation, which need not report its end in a hidden window.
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
