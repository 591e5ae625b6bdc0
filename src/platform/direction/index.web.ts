/*
 * Settles the reading direction once, as the module loads, and writes it to the page's root
 * element. A stored choice goes before the browser's language. `force` only stores, so the page
 * must load again.
 */
import { phoneStorage } from '../browser/phoneStorage.web';
import type { Direction } from './types';

const system = phoneStorage('system');
const forced = system.get('direction');
const isRTL = forced ? forced === 'rtl' : navigator.language.startsWith('ar');

document.documentElement.dir = isRTL ? 'rtl' : 'ltr';
document.documentElement.lang = isRTL ? 'ar' : 'en';

export const direction: Direction = {
  isRTL,
  force: (rightToLeft) => system.set('direction', rightToLeft ? 'rtl' : 'ltr'),
  rootProps: { dir: document.documentElement.dir },
  textAlign: isRTL ? { start: 'right', end: 'left' } : { start: 'left', end: 'right' },
};
