/*
 * Draws a plain placeholder block and lets a highlight glide across it while it sits inside a
 * `Skeleton`. The progress, from 0 to 1, comes from the `Sweep` context, so all shapes of one
 * skeleton move in step. Without that context the block stays still.
 */
import { useContext } from 'react';
import {
  Animated,
  StyleSheet,
  View,
  useWindowDimensions,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { isRTL } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import { VectorMarkup } from '@/platform/vector';
import { Sweep } from './Skeleton';

const GLEAM = 120;

interface ShapeProps {
  width: DimensionValue;
  height: number;
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The real width of a percentage is not known here, so the window's width is used for the
 * distance. A shape 200 wide gives 200 + 120 = 320: the highlight starts at -120, just out of
 * sight, and ends at 200, just past the far edge. In right-to-left layouts `start` is the right
 * side, hence the negative distance.
 */
export function Shape({ width, height, radius = 4, style }: ShapeProps) {
  const window = useWindowDimensions();
  const distance = (typeof width === 'number' ? width : window.width) + GLEAM;
  const translateX = useContext(Sweep)?.interpolate({
    inputRange: [0, 1],
    outputRange: [0, isRTL ? -distance : distance],
  });

  return (
    <View style={[styles.shape, { width, height, borderRadius: radius }, style]}>
      {translateX && (
        <Animated.View style={[styles.gleam, { transform: [{ translateX }] }]}>
          <VectorMarkup markup={gleam(height)} width={GLEAM} height={height} />
        </Animated.View>
      )}
    </View>
  );
}

// Faint bands, each narrower than the one before, make a soft edge. An SVG gradient would need an id that no other
// one on the page has.
const gleam = (height: number) =>
  `<svg viewBox="0 0 ${GLEAM} ${height}" fill="${COLORS.SKELETON_HIGHLIGHT}" fill-opacity="0.2">${Array.from(
    { length: 10 },
    (_, band) => `<rect x="${band * 6}" width="${GLEAM - band * 12}" height="${height}"/>`,
  ).join('')}</svg>`;

const styles = StyleSheet.create({
  shape: { maxWidth: '100%', overflow: 'hidden', backgroundColor: COLORS.SKELETON_PRIMARY },
  gleam: { position: 'absolute', start: -GLEAM },
});
