import type { TextProps } from './index';

/** Letters of a word that fits half a narrow window at the usual size, with some room to grow. */
const LETTERS = 15;

/** For a `Text` in a narrow place: a long word is set smaller there, where it would break anywhere. */
export function wordFit(text: string): TextProps {
  const words = text.trim().split(/\s+/);
  if (words.length === 1) return { numberOfLines: 1, adjustsFontSizeToFit: true };
  const longest = Math.max(...words.map((word) => word.length));
  return longest > LETTERS / 2 ? { maxFontSizeMultiplier: Math.max(LETTERS / longest, 1) } : {};
}
