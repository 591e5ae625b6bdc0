/** A line must not break between "6:55" and "pm". */
export const withWholeTimes = (text: string) => text.replace(/(:\d\d) /g, '$1\u00a0');
