/*
 * Draws the bar below the onboarding slides: a skip link and an arrow, or a single start button on
 * the last slide. The slides may be in another language than the layout, so the bar compares the
 * two and turns its row and arrow to suit the slides. Skipping and starting both end in `onLeave`.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { isRTL, t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { LangKey } from '@/records';

interface OnboardingFooterProps {
  /** The language of the slides, which may not be the layout's. */
  lang: LangKey;
  onLastSlide: boolean;
  onNext: () => void;
  onLeave: () => void;
}

export function OnboardingFooter({ lang, onLastSlide, onNext, onLeave }: OnboardingFooterProps) {
  // Compared with `isRTL` below, English slides in a right-to-left layout give true === true and
  // Arabic slides in a left-to-right one give false === false; both count as against the layout.
  // The two matching pairs give false.
  const english = lang === 'en';
  // The arrow points the way the slides run, which may be against the layout.
  const againstLayout = english === isRTL;

  if (onLastSlide) {
    return (
      <Block row middle style={styles.footer}>
        <Button
          main
          secondary
          width="60%"
          text={english ? 'Get Started' : t('OnboardingWizard:getStarted')}
          onPress={onLeave}
        />
      </Block>
    );
  }
  // Just one of two corrections applies at a time: against the layout the row is reversed and the
  // arrow stays as drawn, otherwise the row stays and the arrow is mirrored.
  return (
    <Block row space="between" style={[styles.footer, againstLayout && styles.turned]}>
      <Touchable role="button" onPress={onLeave} style={styles.skip}>
        <Text h2 bold secondary>
          {english ? 'Skip' : t('OnboardingWizard:skip')}
        </Text>
      </Touchable>
      <Touchable
        role="button"
        aria-label={t('OnboardingWizard:next')}
        onPress={onNext}
        style={[styles.arrow, !againstLayout && styles.forward]}
      >
        <Icon name="backArrow" />
      </Touchable>
    </Block>
  );
}

/**
 * Sets the bar's height and the arrow's width, and half of it is the arrow's corner radius. They
 * have to change together for the arrow's ground to stay round.
 */
const HEIGHT = SIZES.BASE * 3;

const styles = StyleSheet.create({
  footer: { height: HEIGHT, marginHorizontal: SIZES.BASE * 1.5, marginBottom: SIZES.BASE * 2 },
  turned: { flexDirection: 'row-reverse' },
  skip: { justifyContent: 'center', paddingHorizontal: SIZES.BASE / 2 },
  arrow: {
    width: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: HEIGHT / 2,
    backgroundColor: COLORS.GREY_LIGHT,
  },
  forward: { transform: [{ scaleX: -1 }] },
});
