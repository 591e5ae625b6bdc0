/** A browser would break the line within "27-12-2026", after a dash. */
export const withWholeDates = (text: string) => text.replace(/(\d-)(?=\d)/g, '$1\u2060');
