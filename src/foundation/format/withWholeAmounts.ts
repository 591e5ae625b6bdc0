/** A worked-out price is broken before its "=", and never between a number and its currency. */
export const withWholeAmounts = (text: string) => text.replace(/(=|\d) (?=\d|LYD|دينار)/g, '$1\u00a0');
