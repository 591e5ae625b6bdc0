/** A worked-out price is broken before its "=", and never between a number and its currency or within "($ to LYD)". */
export const withWholeAmounts = (text: string) =>
  text.replace(/(=|\d|\$|to) (?=\d|to|LYD|دينار)/g, '$1\u00a0');
