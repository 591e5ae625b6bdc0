/** Arabic keypads give ٠ to ٩ or ۰ to ۹, whose character codes end, in hexadecimal, in their value. */
export const latinDigits = (text: string) =>
  text.replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16));
