/** Every day here is a text "YYYY-MM-DD", so that days compare as texts. */
import dayjs from 'dayjs';
import { convertToCalendarDate } from '@/foundation/format/dates';
import { getMonthDayAlphabetForCalendar, getOnlyYearForCalendar } from '@/foundation/format/DateUtils';

export interface DayRange {
  minDay?: string;
  maxDay?: string;
}

export const isWithin = (day: string, { minDay = day, maxDay = day }: DayRange) =>
  minDay <= day && day <= maxDay;

export const titleOf = (day: string) =>
  `${getMonthDayAlphabetForCalendar(day)} ${getOnlyYearForCalendar(day)}`;

function daysOf(month: dayjs.Dayjs) {
  return Array.from({ length: month.daysInMonth() }, (_, place) =>
    convertToCalendarDate(month.date(place + 1)),
  );
}

/** The weeks of the month of `day`. They start on `firstWeekday` (0 is Sunday), and days of other months are null. */
export function weeksOf(day: string, firstWeekday = 0): (string | null)[][] {
  const month = dayjs(day).startOf('month');
  const cells = [...Array<null>((month.day() + 7 - firstWeekday) % 7).fill(null), ...daysOf(month)];
  return Array.from({ length: Math.ceil(cells.length / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => cells[week * 7 + weekday] ?? null),
  );
}

/** The first day within `range` of the month before or after that of `day`, if it has one. */
export const dayInMonthBeside = (day: string, months: 1 | -1, range: DayRange) =>
  daysOf(dayjs(day).startOf('month').add(months, 'month')).find((other) => isWithin(other, range));
