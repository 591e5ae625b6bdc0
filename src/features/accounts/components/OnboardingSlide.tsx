import { StyleSheet, useWindowDimensions, type TextStyle } from 'react-native';
import { Block } from '@/components/Block';
import { PageDots } from '@/components/Carousel/PageDots';
import { Illustration } from '@/components/Illustration';
import { ScrollArea } from '@/components/ScrollArea';
import { Text } from '@/components/Text';
import { FONTS, SIZES } from '@/foundation/theme';
import type { LangKey } from '@/records';
import { onboardingSlides, type Slide } from '../rules/onboardingSlides';

interface OnboardingSlideProps {
  slide: Slide;
  /** The language of the slide, which may not be the layout's. */
  lang: LangKey;
}

/** The room for all but the picture, which shrinks on a low phone so that nobody has to scroll. */
const REST_HEIGHT = 400;
const LEAST_PICTURE = 160;

export function OnboardingSlide({ slide, lang }: OnboardingSlideProps) {
  const { width, height } = useWindowDimensions();
  const side = Math.min(width / 1.2, height / 2, Math.max(height - REST_HEIGHT, LEAST_PICTURE));
  const rightToLeft = lang === 'ar';
  const written: TextStyle = { writingDirection: rightToLeft ? 'rtl' : 'ltr' };

  return (
    <ScrollArea contentContainerStyle={styles.page}>
      <Block style={styles.picture}>
        <Illustration name={slide.image} width={side} height={side} />
      </Block>
      <PageDots
        count={onboardingSlides.length}
        index={onboardingSlides.indexOf(slide)}
        rightToLeft={rightToLeft}
      />
      <Block style={styles.words}>
        <Text h2 bold ternary center role="heading" style={[written, { fontFamily: FONTS[lang].bold }]}>
          {slide[lang].title}
        </Text>
        <Text
          h3
          medium
          secondary
          center
          style={[styles.subtitle, written, { fontFamily: FONTS[lang].semiBold }]}
        >
          {slide[lang].subtitle}
        </Text>
      </Block>
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.BASE * 1.5,
    padding: SIZES.BASE * 1.5,
  },
  // Otherwise a mouse would drag the picture instead of the slide.
  picture: { pointerEvents: 'none' },
  // Room for the longest text, so that the pictures of all slides are at one height.
  words: { gap: SIZES.BASE * 0.75, minHeight: SIZES.BASE * 11, maxWidth: 420 },
  subtitle: { lineHeight: SIZES.H3 * 1.55 },
});
