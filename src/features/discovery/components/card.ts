import type { ViewStyle } from 'react-native';
import { COLORS, SIZES } from '@/foundation/theme';

/** The white ground of this feature's cards. */
export const card: ViewStyle = {
  padding: SIZES.BASE,
  borderRadius: SIZES.CARD_BORDER_RADIUS,
  backgroundColor: COLORS.WHITE,
};
