/** Keeps a phone number's own direction on an Arabic page, which would put its plus at the end. */
export const leftToRight = (text: string) => `\u2066${text}\u2069`;
