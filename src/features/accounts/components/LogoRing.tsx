/*
 * Draws the logo inside a circle with badges on its rim. Each badge is placed by a transform
 * worked out from its angle, so moving one takes a new angle in the table and no change to the
 * styles. The wordmark follows the layout direction.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Icon } from '@/components/Icon';
import { Illustration } from '@/components/Illustration';
import { isRTL } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';

/**
 * Half of this, 128, is both the circle's corner radius and the distance that a badge is pushed
 * out from the centre. At 90 degrees, for example, the first rotation makes "up" point right, the
 * shift moves the badge 128 to the right, and the opposite rotation sets its icon upright again.
 */
const RING = 256;
const BADGE = 58;

/** Degrees clockwise from the top. */
const BADGES = [
  { name: 'heartPulse', color: COLORS.RED, angle: 56 },
  { name: 'chat', color: COLORS.BLUE, angle: 130 },
  { name: 'stethoscope', color: COLORS.BLUE, angle: 233 },
  { name: 'video', color: COLORS.BLUE, angle: 315 },
] as const;

// Transforms are not mirrored, so the badges keep their places in Arabic.
const onRing = (angle: number) => ({
  transform: [{ rotate: `${angle}deg` }, { translateY: -RING / 2 }, { rotate: `${-angle}deg` }],
});

/** The logo, circled by what the app offers. */
export function LogoRing() {
  // The badges have no top or left, so the ring's alignment decides the point from which their
  // transforms start.
  return (
    <Block middle style={styles.ring}>
      <Illustration name={isRTL ? 'logoWordmarkAr' : 'logoWordmarkEn'} width={180} height={68} />
      {BADGES.map(({ name, color, angle }) => (
        <Block key={name} middle style={[styles.badge, onRing(angle)]}>
          <Icon name={name} color={color} />
        </Block>
      ))}
    </Block>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    borderWidth: 1.5,
    borderColor: COLORS.TERNARY,
    backgroundColor: COLORS.WHITE,
  },
  badge: {
    position: 'absolute',
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    borderWidth: 5,
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.TESTING,
  },
});
