/*
 * Flexbox, shadow and card styles, with colours and sizes taken from the theme.
 */
import { StyleSheet } from 'react-native';
import { COLORS, SIZES } from '@/foundation/theme';

/**
 * `alignItems` works across the flex direction, so `top` aligns children to the starting edge in a
 * column and to the upper edge in a row. `center`, `top` and `bottom` also set `alignSelf`, which
 * moves the box itself within its parent.
 */
export const styles = StyleSheet.create({
  base: { flexDirection: 'column' },
  row: { flexDirection: 'row' },
  center: { alignItems: 'center', alignSelf: 'center' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  top: { alignItems: 'flex-start', alignSelf: 'flex-start' },
  bottom: { alignItems: 'flex-end', alignSelf: 'flex-end' },
  right: { alignItems: 'flex-end' },
  left: { alignItems: 'flex-start' },
  shadow: {
    shadowColor: COLORS.BLOCK,
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: SIZES.BLOCK_SHADOW_OPACITY,
    shadowRadius: SIZES.BLOCK_SHADOW_RADIUS,
    elevation: SIZES.ANDROID_ELEVATION,
  },
  fluid: { width: 'auto' },
  card: {
    borderRadius: SIZES.CARD_BORDER_RADIUS,
    borderWidth: SIZES.CARD_BORDER_WIDTH,
    borderColor: COLORS.BLOCK,
  },
  globalWrapper: { paddingVertical: 0 },
});
