import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '@/foundation/theme';
import { Text } from '../Text';
import { useTextGrowth } from '../useTextGrowth';

const SIZE = 22;
/** In larger letters it would hide what it counts. */
const MOST_GROWTH = 1.3;

/** A count on a red disc, or nothing for none. The control that it sits on tells a screen reader the count. */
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
