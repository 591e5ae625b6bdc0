import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '@/foundation/theme';
import { Text } from '../Text';
import { useTextGrowth } from '../useTextGrowth';

const SIZE = 22;
/** How far the badge grows with the system's text size. A larger one would hide what it sits on. */
const MOST_GROWTH = 1.3;

/** A count on a red disc, but no disc for 0. The control under it tells a screen reader the count. */
export function Badge({ count, style }: { count: number; style?: StyleProp<ViewStyle> }) {
  const size = SIZE * Math.min(useTextGrowth(), MOST_GROWTH);
  if (count <= 0) return null;
  return (
    <View aria-hidden style={[styles.disc, { minWidth: size, minHeight: size }, style]}>
      <Text h5 bold white maxFontSizeMultiplier={MOST_GROWTH} style={styles.count}>
        {count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    paddingHorizontal: 5,
    borderRadius: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.RED,
  },
  count: { paddingTop: 0, writingDirection: 'ltr' },
});
