import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { isRTL } from '@/foundation/i18n';
import { COLORS, SIZES, Theme } from '@/foundation/theme';
import { direction } from '@/platform/direction';

type Weight = TextStyle['fontWeight'];

// Arabic is set one step heavier, and its dots and marks need taller lines.
const weight = (latin: Weight, arabic: Weight) => (isRTL ? arabic : latin);
const size = (fontSize: number, fontWeight = weight('400', '500')): TextStyle => ({
  fontSize,
  fontWeight,
  lineHeight: Math.round(fontSize * (isRTL ? 1.55 : 1.4)),
});

export const styles = StyleSheet.create({
  base: {
    fontFamily: Theme.FONT_FAMILY,
    fontWeight: '400',
    color: COLORS.TEXT_PRIMARY,
    // In a centred column a browser would let one long word reach beyond both sides.
    maxWidth: '100%',
    paddingTop: Platform.OS === 'ios' ? 4 : 0,
    // A Latin name on an Arabic page still starts at the page's start, and the other way round.
    writingDirection: isRTL ? 'rtl' : 'ltr',
  },
  center: { textAlign: 'center' },
  left: { textAlign: direction.textAlign.start },
  right: { textAlign: direction.textAlign.end },
  h1: size(SIZES.H1),
  h2: size(SIZES.H2),
  h3: size(SIZES.H3),
  h4: size(SIZES.H4),
  h5: size(SIZES.H5),
  h6: size(SIZES.H6),
  hS: size(SIZES.HS),
  hl: size(SIZES.HL, weight('500', '600')),
  hxl: size(SIZES.HXL, weight('500', '600')),
  muted: { color: COLORS.LIGHT_GRAY },
  white: { color: COLORS.WHITE },
  red: { color: COLORS.RED },
  secondary: { color: COLORS.TEXT_SECONDARY },
  ternary: { color: COLORS.TEXT_TERNARY },
  medium: { fontFamily: Theme.FONT_FAMILY_STRONG, fontWeight: weight('600', '700') },
  bold: { fontFamily: Theme.FONT_FAMILY_BOLD, fontWeight: weight('700', '800') },
  underline: { textDecorationLine: 'underline' },
  italic: { fontStyle: 'italic' },
});
