/** Breaks a worked-out price only round its "x", and before "(" and "=". A number stays with its currency. */
export const withWholeAmounts = (text: string) => text.replace(/(=|\d|\$|to) (?![x(=])/g, '$1\u00a0');
