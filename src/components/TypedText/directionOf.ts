import type { TextStyle } from 'react-native';

const ARABIC_LETTER = /[\u0621-\u064a\u066e-\u06d3]/;
const LETTER = new RegExp(`[A-Za-z]|${ARABIC_LETTER.source}`);
const COMPARISON = /(?:[A-Za-z\d][A-Za-z\d.,/]{0,30} ?)?[<>≤≥]=? ?\d+(?:[.,/]\d+)*%?/g;

/** Not with a dose: from the right "3. 5 mg" would read as "mg 5 .3". */
const BEGINS_WITH_NAME = /^\W*(?:\d+[.)]\s+)?[A-Za-z]/;
/** Of its words. */
const ARABIC_SHARE = 0.4;

/** By its first letter, but a drug's Latin name may begin an Arabic sentence. A text of figures and signs has none. */
export function directionOf(text: string): 'ltr' | 'rtl' | undefined {
  const first = LETTER.exec(text)?.[0];
  if (!first) return undefined;
  if (ARABIC_LETTER.test(first)) return 'rtl';
  if (!BEGINS_WITH_NAME.test(text)) return 'ltr';
  const words = text.split(/\s+/).filter((word) => LETTER.test(word));
  const arabic = words.filter((word) => ARABIC_LETTER.test(word));
  return arabic.length >= words.length * ARABIC_SHARE ? 'rtl' : 'ltr';
}

/** For a sentence that may be the server's: in another language than the page's, its stop would stand in front. */
export function runOf(text: string): TextStyle | undefined {
  const direction = directionOf(text);
  return direction && { writingDirection: direction };
}

export const withComparisonsKept = (text: string) => text.replace(COMPARISON, '\u2066$&\u2069');

/** As part of its line: near Arabic words "<90" would be drawn as "90>", whatever the line begins with. */
export const asDrawn = (text: string, line = text) =>
  directionOf(line) === 'ltr' && !ARABIC_LETTER.test(line) ? text : withComparisonsKept(text);
