import type { TextStyle } from 'react-native';

const ARABIC_LETTER = /[\u0621-\u064a\u066e-\u06d3]/;
const LETTER = new RegExp(`[A-Za-z]|${ARABIC_LETTER.source}`);
const COMPARISON = /(?:[A-Za-z\d][A-Za-z\d.,/]{0,30} ?)?[<>≤≥]=? ?\d+(?:[.,/]\d+)*%?/g;

/** A Latin name, perhaps after a list number. A dose such as "5 mg" is none: it runs left to right. */
const BEGINS_WITH_NAME = /^\W*(?:\d+[.)]\s+)?[A-Za-z]/;
/** A text that begins with a Latin name is still Arabic if this share of its words is. */
const ARABIC_SHARE = 0.4;

/**
 * The direction of a text. Its first letter decides, but an Arabic sentence may begin with a drug's Latin name:
 * then the words are counted. A text of figures and signs has no direction.
 */
export function directionOf(text: string): 'ltr' | 'rtl' | undefined {
  const first = LETTER.exec(text)?.[0];
  if (!first) return undefined;
  if (ARABIC_LETTER.test(first)) return 'rtl';
  if (!BEGINS_WITH_NAME.test(text)) return 'ltr';
  const words = text.split(/\s+/).filter((word) => LETTER.test(word));
  const arabic = words.filter((word) => ARABIC_LETTER.test(word));
  return arabic.length >= words.length * ARABIC_SHARE ? 'rtl' : 'ltr';
}

/**
 * The style of a sentence that may come from the server, in another language than the page's. Without it, the
 * full stop would stand in front.
 */
export function directionStyleOf(text: string): TextStyle | undefined {
  const direction = directionOf(text);
  return direction && { writingDirection: direction };
}

export const withComparisonsKept = (text: string) => text.replace(COMPARISON, '\u2066$&\u2069');

/** Prepares a part of `line` for drawing: near Arabic words "<90" would show as "90>", however the line begins. */
export const asDrawn = (text: string, line = text) =>
  directionOf(line) === 'ltr' && !ARABIC_LETTER.test(line) ? text : withComparisonsKept(text);
