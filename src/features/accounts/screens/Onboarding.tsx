import { useEffect, useState } from 'react';
import { Block } from '@/components/Block';
import { Carousel } from '@/components/Carousel';
import { Loading } from '@/components/Loading';
import type { ScreenProps } from '@/foundation/routes';
import { COLORS } from '@/foundation/theme';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocationAndRate } from '@/store/useLocationAndRate';
import { useLocationErrorToast } from '@/store/useLocationErrorToast';
import { OnboardingFooter } from '../components/OnboardingFooter';
import { OnboardingSlide } from '../components/OnboardingSlide';
import { onboardingSlides } from '../rules/onboardingSlides';

const LOCATION_WAIT_MS = 3000;

export function Onboarding({ navigation }: ScreenProps<'Onboarding'>) {
  const { isLocationLoading, country_code } = useAppSelector((state) => state.LocalizationReducer);
  const [waitedEnough, setWaitedEnough] = useState(false);
  const [index, setIndex] = useState(0);
  const lang = country_code === 'LY' ? 'ar' : 'en';

  useLocationAndRate();
  useLocationErrorToast();
  useEffect(() => {
    const timer = setTimeout(() => setWaitedEnough(true), LOCATION_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Block flex backgroundColor={COLORS.WHITE}>
      {isLocationLoading && !waitedEnough ? (
        <Loading />
      ) : (
        <>
          <Carousel index={index} onIndexChange={setIndex} rightToLeft={lang === 'ar'}>
            {onboardingSlides.map((slide) => (
              <OnboardingSlide key={slide.image} slide={slide} lang={lang} />
            ))}
          </Carousel>
          <OnboardingFooter
            lang={lang}
            onLastSlide={index === onboardingSlides.length - 1}
            onNext={() => setIndex(index + 1)}
            onLeave={() => navigation.replace('Language')}
          />
        </>
      )}
    </Block>
  );
}
