import { Platform, StatusBar } from 'react-native';
import { isRTL } from '../i18n';
import { COLORS } from './COLORS';
import { SIZES } from './SIZES';

export const Theme = {
  COLORS,
  SIZES,
  DISABLE_BTN_OPACITY: 0.7,
  PRESSED_OPACITY: 0.8,
  MODEL_OPACITY: 0.5,
  FONT_FAMILY: isRTL ? 'Almarai-Regular' : 'Montserrat-Regular',
  FONT_FAMILY_SEMI_BOLD: isRTL ? 'Almarai-Regular' : 'Montserrat-SemiBold',
  FONT_FAMILY_BOLD: isRTL ? 'Almarai-Bold' : 'Montserrat-Bold',
  STATUS_BAR_HEIGHT: Platform.OS === 'ios' ? 20 : (StatusBar.currentHeight ?? 0),
  HEADER_HEIGHT: Platform.OS === 'ios' ? 44 : 56,
};
