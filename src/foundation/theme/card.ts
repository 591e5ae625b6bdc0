import type { ViewStyle } from 'react-native';
import { COLORS } from './COLORS';
import { SIZES } from './SIZES';

/** The white ground of a card: depth is white on grey, without border or shadow. */
export const card: ViewStyle = {
  padding: SIZES.BASE,
  borderRadius: SIZES.CARD_BORDER_RADIUS,
  backgroundColor: COLORS.WHITE,
};
