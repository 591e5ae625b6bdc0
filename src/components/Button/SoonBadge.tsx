/*
 * Draws the translated "soon" label as a pill, centred vertically in a frame of fixed height that
 * `small` and then the caller's `style` can override.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { isRTL, t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';

interface SoonBadgeProps {
  small?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function SoonBadge({ small, style }: SoonBadgeProps) {
  return (
    <View style={[styles.frame, small && styles.small, style]}>
      <View style={styles.pill}>
        <Text h5 bold ternary>
          {t('Generic:soon')}
        </Text>
      </View>
    </View>
  );
}

/**
 * `small` replaces only the height, 42 or 44 by 30, so the pill stays centred and keeps its end
 * margin.
 */
const styles = StyleSheet.create({
  frame: { height: isRTL ? 44 : 42, justifyContent: 'center', marginEnd: SIZES.BASE / 2 },
  small: { height: 30 },
  pill: {
    paddingHorizontal: SIZES.BASE / 2,
    borderRadius: SIZES.BASE,
    backgroundColor: COLORS.FEEDBACK_AWAY,
  },
});
