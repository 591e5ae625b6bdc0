import { StyleSheet } from 'react-native';
import { COLORS, SIZES, Theme } from '@/foundation/theme';

export const HEIGHTS = { small: 35, regular: 40, main: SIZES.BASE * 3 };

export const styles = StyleSheet.create({
  base: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: 32,
    minWidth: 90,
    maxWidth: '100%',
  },
  small: { minWidth: 80, maxWidth: 151 },
  main: { alignSelf: 'stretch' },
  shadow: {
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: SIZES.BLOCK_SHADOW_OPACITY,
    shadowRadius: SIZES.BLOCK_SHADOW_RADIUS,
    elevation: SIZES.ANDROID_ELEVATION,
  },
  dimmed: { opacity: Theme.DISABLE_BTN_OPACITY },
  content: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE / 2,
    paddingHorizontal: 10,
  },
  unseen: { opacity: 0 },
  label: {
    flexShrink: 1,
    // Equal padding centres the label on every phone, and leaves room for the dots of Arabic letters.
    paddingTop: 4,
    paddingBottom: 4,
    fontFamily: Theme.FONT_FAMILY_STRONG,
    fontSize: SIZES.H4,
    fontWeight: '500',
  },
  smallLabel: { fontSize: SIZES.H5, fontWeight: '400' },
  mainLabel: { fontSize: SIZES.H3 },
  // White on red is a weak contrast, which a heavier label makes up for.
  labelOnRed: { fontFamily: Theme.FONT_FAMILY_BOLD },
  whiteLabel: { color: COLORS.WHITE },
});
