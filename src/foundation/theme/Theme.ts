import { Platform, StatusBar } from 'react-native';
import { isRTL } from '../i18n';
import { COLORS } from './COLORS';
import { FONTS } from './FONTS';
import { SIZES } from './SIZES';

const faces = FONTS[isRTL ? 'ar' : 'en'];

export const Theme = {
  COLORS,
  SIZES,
  DISABLE_BTN_OPACITY: 0.7,
  PRESSED_OPACITY: 0.8,
  MODEL_OPACITY: 0.5,
  FONT_FAMILY: faces.regular,
  FONT_FAMILY_SEMI_BOLD: faces.semiBold,
  FONT_FAMILY_BOLD: faces.bold,
  /** For labels that must stand out. Arabic has no semi-bold face: `FONT_FAMILY_SEMI_BOLD` is regular there. */
  FONT_FAMILY_STRONG: isRTL ? faces.bold : faces.semiBold,
  STATUS_BAR_HEIGHT: Platform.OS === 'ios' ? 20 : (StatusBar.currentHeight ?? 0),
  HEADER_HEIGHT: Platform.OS === 'ios' ? 44 : 56,
};
