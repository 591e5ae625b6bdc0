import type { TextProps } from './index';

/** For a `Text` in a narrow place: a single long word shrinks there, where it would break anywhere. */
export const wordFit = (text: string): TextProps =>
  /\s/.test(text) ? {} : { numberOfLines: 1, adjustsFontSizeToFit: true };
