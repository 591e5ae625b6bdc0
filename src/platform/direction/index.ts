import { I18nManager } from 'react-native';
import type { Direction } from './types';

export const direction: Direction = {
  isRTL: I18nManager.isRTL,
  force(rightToLeft) {
    // Without the first call an Arabic phone would stay right to left in English.
    I18nManager.allowRTL(rightToLeft);
    I18nManager.forceRTL(rightToLeft);
  },
  rootProps: {},
  textAlign: { start: 'left', end: 'right' },
};
