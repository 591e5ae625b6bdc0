/** Building blocks for the date helpers: patterns, and functions that read, move or format a date. */
import type { Dayjs } from 'dayjs';
import { now } from '../clock';
import { isRTL } from '../i18n';
import { server, type DateInput, type Reader } from './readDate';

export const WIRE = 'DD-MM-YYYY HH:mm:ss';

export const DATE = 'DD-MM-YYYY';

export const CALENDAR = 'YYYY-MM-DD';

export const DAY = 'MMM Do YYYY';

export const DAY_AND_TIME = 'MMM Do YYYY, h:mm a';

export const WEEKDAY_AND_DAY = 'ddd, MMM Do YYYY';

export const TIME = 'h:mm a';

export const AR = 'ar-ly';

export const byDirection = () => (isRTL ? AR : 'en');

export const text =
  (read: Reader, pattern: string, language: typeof AR | 'en' | typeof byDirection = 'en') =>
  (...given: [input?: DateInput]) => {
    // Without an argument it means now. With undefined it must not: a record may lack the date.
    const date = read(given.length > 0 ? given[0] : new Date(now()));
    return date.isValid()
      ? date.locale(typeof language === 'string' ? language : language()).format(pattern)
      : '';
  };

export const moved =
  (read: Reader, move: (date: Dayjs) => Dayjs): Reader =>
  (input) =>
    move(read(input));

export const toDevice = (read: Reader) => moved(read, (date) => date.local());

export const toUtc = (read: Reader) => moved(read, (date) => date.utc());

export const number = (read: Reader, of: (date: Dayjs) => number) => (input: DateInput) => {
  const date = read(input);
  return date.isValid() ? of(date) : undefined;
};

export const difference =
  (read: Reader, unit: 'second' | 'minute') => (later: DateInput, earlier: DateInput) => {
    const span = read(later).diff(read(earlier), unit);
    return Number.isNaN(span) ? undefined : span;
  };

export const fromServer = toDevice(server);
