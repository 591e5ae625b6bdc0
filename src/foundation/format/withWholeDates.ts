import { leftToRight } from './leftToRight';

/**
 * Keeps a date in one line, and the time with it. A browser would break "27-12-2026" after a dash, and leave the
 * "15:30" behind it alone. In Arabic, a no-break space would make date and time change places, and without
 * `leftToRight` the parts of the date would.
 */
export const withWholeDates = (text: string) =>
  text
    .replace(/\d+-\d+-\d+/g, (date) => leftToRight(date.replaceAll('-', '-\u2060')))
    .replace(/(\d{4}\u2069 )(?=\d)/g, '$1\u2060');
