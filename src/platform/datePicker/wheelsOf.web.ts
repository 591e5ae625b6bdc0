/*
 * Works out the lists that the browser's picker shows, each with its unit, its name and its
 * options. The values are numbers as Day.js counts them, and the texts are written for the app's
 * language.
 */
import type { Dayjs } from 'dayjs';
import { direction } from '../direction';
import type { DatePickerProps } from './types';

/**
 * `nu-latn` keeps Latin digits in Arabic, to match the days and years, which are plain numbers
 * turned to text.
 */
const LOCALE = direction.isRTL ? 'ar-LY-u-nu-latn' : 'en';
const YEARS_BACK = 120;
const YEARS_AHEAD = 10;

interface Wheel {
  unit: 'date' | 'month' | 'year' | 'hour' | 'minute';
  name?: string;
  options: { value: number; text: string }[];
}

function wheel(unit: Wheel['unit'], values: number[], textOf: (value: number) => string = String): Wheel {
  // `Intl` calls the field "day" where Day.js says "date".
  const name = new Intl.DisplayNames(LOCALE, { type: 'dateTimeField' }).of(unit === 'date' ? 'day' : unit);
  return { unit, name, options: values.map((value) => ({ value, text: textOf(value) })) };
}

/**
 * Includes `last` only if a step lands on it: 0 to 59 by 15 gives floor(59 / 15) + 1 = 4 values,
 * 0, 15, 30 and 45.
 */
const range = (first: number, last: number, step = 1) =>
  Array.from({ length: Math.floor((last - first) / step) + 1 }, (_, place) => first + place * step);

/** Day, month and year in the order in which the app writes them, or hour and minute. */
export function wheelsOf(draft: Dayjs, props: DatePickerProps): Wheel[] {
  const { mode, value, minimumDate, maximumDate, minuteInterval } = props;
  if (mode === 'time') {
    const hours = new Intl.DateTimeFormat(LOCALE, { hour: 'numeric', hour12: true });
    return [
      wheel('hour', range(0, 23), (hour) => hours.format(new Date(2000, 0, 1, hour))),
      wheel('minute', range(0, 59, minuteInterval), (minute) => String(minute).padStart(2, '0')),
    ];
  }
  const months = new Intl.DateTimeFormat(LOCALE, { month: 'short' });
  // Without limits, a value in 2024 offers 1904 to 2034, shown latest first.
  const firstYear = minimumDate?.getFullYear() ?? value.getFullYear() - YEARS_BACK;
  const lastYear = maximumDate?.getFullYear() ?? value.getFullYear() + YEARS_AHEAD;
  return [
    wheel('date', range(1, draft.daysInMonth())),
    wheel('month', range(0, 11), (month) => months.format(new Date(2000, month, 15))),
    wheel('year', range(firstYear, lastYear).reverse()),
  ];
}
