/*
 * The placeholder takes its height from here too, so the two must agree.
 */
import { COLORS, SIZES, Theme } from '@/foundation/theme';

export const surfaceStyle = {
  minHeight: 200,
  padding: SIZES.BASE * 0.75,
  fontFamily: Theme.FONT_FAMILY,
  fontSize: SIZES.H4,
  lineHeight: SIZES.H4 * 1.55,
  color: COLORS.TEXT_TERNARY,
};
