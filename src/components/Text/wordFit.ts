import type { TextProps } from './index';

/** Letters of a word that fits half a narrow window at the usual size, with some room to grow. */
const LETTERS = 15;
/** A longer one does not fit even at its smallest, and is better broken than cut. */
const MOST_LETTERS = 18;

/** For a `Text` in a narrow place: a long word is set smaller there, where it would break anywhere. */
export function wordFit(text?: string | null): TextProps {
  if (!text) return {};
  const words = text.trim().split(/\s+/);
  const longest = Math.max(...words.map((word) => word.length));
  if (longest > MOST_LETTERS) return {};
  if (words.length === 1) return { numberOfLines: 1, adjustsFontSizeToFit: true };
  return longest > LETTERS / 2 ? { maxFontSizeMultiplier: Math.max(LETTERS / longest, 1) } : {};
}
