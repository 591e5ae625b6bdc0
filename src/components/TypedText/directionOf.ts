const ARABIC_LETTER = /[\u0621-\u064a\u066e-\u06d3]/;
const LETTER = new RegExp(`[A-Za-z]|${ARABIC_LETTER.source}`);
const COMPARISON = /(?:[A-Za-z\d][A-Za-z\d.,/]{0,30} ?)?[<>≤≥]=? ?\d+(?:[.,/]\d+)*%?/g;

/** By its first letter. A text of figures and signs has none. */
export function directionOf(text: string): 'ltr' | 'rtl' | undefined {
  const first = LETTER.exec(text)?.[0];
  if (first) return ARABIC_LETTER.test(first) ? 'rtl' : 'ltr';
}

export const withComparisonsKept = (text: string) => text.replace(COMPARISON, '\u2066$&\u2069');

/** As part of its line: near Arabic words "<90" would be drawn as "90>", whatever the line begins with. */
export const asDrawn = (text: string, line = text) =>
  directionOf(line) === 'ltr' && !ARABIC_LETTER.test(line) ? text : withComparisonsKept(text);
