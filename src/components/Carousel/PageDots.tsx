/*
 * Draws a row of dots for a set of pages, with the current one wider and opaque; it is hidden from
 * screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { isRTL } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';

interface PageDotsProps {
  count: number;
  index: number;
  /** Give it the same value as the `Carousel`. */
  rightToLeft?: boolean;
}

/**
 * A plain row already follows the app's layout direction, so it is reversed only where
 * `rightToLeft` differs from that. With `false` in Arabic, the reversed row puts the first dot on
 * the left.
 */
export function PageDots({ count, index, rightToLeft = isRTL }: PageDotsProps) {
  return (
    <View aria-hidden style={[styles.row, rightToLeft !== isRTL && styles.turned]}>
      {Array.from({ length: count }, (_, at) => (
        <View key={at} style={[styles.dot, at === index && styles.active]} />
      ))}
    </View>
  );
}

const DOT = 6;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: SIZES.BASE / 2 },
  turned: { flexDirection: 'row-reverse' },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: COLORS.PRIMARY, opacity: 0.4 },
  active: { width: DOT * 3, opacity: 1 },
});
