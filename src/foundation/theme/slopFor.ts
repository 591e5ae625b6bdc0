import { SIZES } from './SIZES';

/** The `hitSlop` that makes a low control as high as a fingertip. */
export function slopFor(height: number) {
  const missing = Math.max(0, SIZES.TOUCH_TARGET - height) / 2;
  return { top: missing, bottom: missing };
}
