import type { ViewStyle } from 'react-native';
import { COLORS } from './COLORS';
import { SIZES } from './SIZES';

/** The look of a card: white on the grey page, without border or shadow. */
export const card: ViewStyle = {
  padding: SIZES.BASE,
  borderRadius: SIZES.CARD_BORDER_RADIUS,
  backgroundColor: COLORS.WHITE,
};
