import type { TextProps } from './index';

/** So many letters fit half a narrow window at the usual text size, with some room to grow. */
const FITTING_LETTERS = 15;
/** A word with more letters does not fit even at its smallest. It is better broken than cut off. */
const MOST_LETTERS = 18;

/** For a `Text` in a narrow place: a long word gets smaller letters, where it would otherwise break anywhere. */
export function wordFit(text?: string | null): TextProps {
  if (!text) return {};
  const words = text.trim().split(/\s+/);
  const longest = Math.max(...words.map((word) => word.length));
  if (longest > MOST_LETTERS) return {};
  if (words.length === 1) return { numberOfLines: 1, adjustsFontSizeToFit: true };
  return longest > FITTING_LETTERS / 2
    ? { maxFontSizeMultiplier: Math.max(FITTING_LETTERS / longest, 1) }
    : {};
}
