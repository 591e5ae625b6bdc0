import { leftToRight } from './leftToRight';

/**
 * A browser would break the line within "27-12-2026", after a dash, and leave the "15:30" behind it alone.
 * A no-break space is no way out: it would turn the two round in Arabic, as the joiners would the parts of the date.
 */
export const withWholeDates = (text: string) =>
  text
    .replace(/\d+-\d+-\d+/g, (date) => leftToRight(date.replaceAll('-', '-\u2060')))
    .replace(/(\d{4}\u2069 )(?=\d)/g, '$1\u2060');
