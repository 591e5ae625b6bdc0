import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '@/foundation/theme';
import { Text } from '../Text';

const HIGHEST = 99;

/** A count on a red disc, or nothing for none. The control that it sits on tells a screen reader the count. */
export function Badge({ count, style }: { count: number; style?: StyleProp<ViewStyle> }) {
  if (count <= 0) return null;
  return (
    <View aria-hidden style={[styles.disc, style]}>
      {/* In larger letters it would hide what it counts. */}
      <Text h5 bold white maxFontSizeMultiplier={1.3} style={styles.count}>
        {count > HIGHEST ? `${HIGHEST}+` : count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    minWidth: 22,
    minHeight: 22,
    paddingHorizontal: 5,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.RED,
  },
  count: { paddingTop: 0, writingDirection: 'ltr' },
});
