/**
 * Keeps each number with its currency in a text such as "$10.0 x 4.8 ($ to LYD) = 48.0 LYD". The line may break
 * only round the "x", and before "(" and "=".
 */
export const withWholeAmounts = (text: string) => text.replace(/(=|\d|\$|to) (?![x(=])/g, '$1\u00a0');
