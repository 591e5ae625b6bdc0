import dayjs, { type Dayjs } from 'dayjs';
import arLy from 'dayjs/locale/ar-ly';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import utc from 'dayjs/plugin/utc';
import { now } from '../clock';

dayjs.extend(utc);
dayjs.extend(advancedFormat);
// The library's own Libyan locale calls half past noon "morning".
dayjs.locale({ ...arLy, meridiem: (hour: number) => (hour < 12 ? 'ص' : 'م') } as ILocale, undefined, true);

/** A text in the reader's order of fields, or a date value, which is taken as it is. */
export type DateInput = string | Date | Dayjs | null | undefined;
export type Reader = (input: DateInput) => Dayjs;

type Field = 'year' | 'month' | 'day' | 'hour' | 'minute' | 'second';
const TIME_FIELDS: Field[] = ['hour', 'minute', 'second'];
const MONTHS = 'JanFebMarAprMayJunJulAugSepOctNovDec';
const ISO_DAY = /^(\d{4})-(\d\d)-(\d\d)T/;

/** Whether there is such a day. A `Date` would roll 31 February over into March, and take the year 5 for 1905. */
const isDay = (year: number, month: number, day: number) =>
  year >= 1000 &&
  year <= 9999 &&
  month >= 1 &&
  month <= 12 &&
  new Date(Date.UTC(year, month - 1, day)).getUTCDate() === day;

/**
 * Each field takes the next run of digits; separators do not matter, and a missing time is midnight.
 * What is absent, or names no real day and time, gives an invalid date.
 */
const reader =
  (order: Field[], zone: 'utc' | 'device'): Reader =>
  (input) => {
    const at = zone === 'utc' ? dayjs.utc : dayjs;
    if (typeof input !== 'string') return at(input ?? null);
    const iso = ISO_DAY.exec(input);
    if (iso) return at(isDay(Number(iso[1]), Number(iso[2]), Number(iso[3])) ? input : null);

    const numbers =
      input.replace(/^[A-Z][a-z]{2}/, (name) => String(MONTHS.indexOf(name) / 3 + 1)).match(/\d+/g) ?? [];
    if (numbers.length < (order === TIME_FIELDS ? 2 : 3)) return at(null);
    const today = at(now());
    const fields = {
      year: today.year(),
      month: today.month() + 1,
      day: today.date(),
      hour: 0,
      minute: 0,
      second: 0,
    };
    order.slice(0, numbers.length).forEach((field, index) => (fields[field] = Number(numbers[index])));
    const { year, month, day, hour, minute, second } = fields;
    if (!isDay(year, month, day) || hour > 23 || minute > 59 || second > 59) return at(null);

    const half = /([ap])m$/i.exec(input)?.[1]?.toLowerCase();
    const hourOfDay = half ? (hour % 12) + (half === 'p' ? 12 : 0) : hour;
    const parts = [year, month - 1, day, hourOfDay, minute, second] as const;
    return at(zone === 'utc' ? Date.UTC(...parts) : new Date(...parts));
  };

/** "DD-MM-YYYY HH:mm:ss" in UTC, as the server speaks. */
export const server = reader(['day', 'month', 'year', ...TIME_FIELDS], 'utc');
/** "DD-MM-YYYY", with or without a time, in the device's time. */
export const local = reader(['day', 'month', 'year', ...TIME_FIELDS], 'device');
/** "YYYY-MM-DD", with or without a time. */
export const calendar = reader(['year', 'month', 'day', ...TIME_FIELDS], 'device');
export const calendarUtc = reader(['year', 'month', 'day', ...TIME_FIELDS], 'utc');
/** A time alone, "h:mm A". Its day is today. */
export const timeOfDay = reader(TIME_FIELDS, 'device');
export const timeOfDayUtc = reader(TIME_FIELDS, 'utc');
/** "Jan 16th 2024, 12:30 am", in English. */
export const display = reader(['month', 'day', 'year', ...TIME_FIELDS], 'device');
