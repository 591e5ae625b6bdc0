import dayjs from 'dayjs';
import {
  getAppointmentStatusColor,
  getAppointmentStatusForCalendar,
} from '@/features/appointments/shared/statusLabels';
import { convertToCalendarDate, toServerFormat3 } from '@/foundation/format/dates';
import { getOnlyYearMonthInDigit } from '@/foundation/format/DateUtils';
import { t } from '@/foundation/i18n';
import type { CalendarItem } from '@/foundation/routes';
import { COLORS } from '@/foundation/theme';
import type { Calendar } from '../state/doctorCalendar';

/** The entries of each day, under "YYYY-MM-DD" in the phone's time zone. */
export type CalendarEvents = Record<string, CalendarItem[]>;

const MOST_DOTS = 6;

/** Sorts windows and appointments by day, windows first. An entry without a readable start is left out. */
export function calendarEventsOf({ doctorAvailabilities, doctorAppointments = [] }: Calendar) {
  const items: CalendarItem[] = [
    ...doctorAvailabilities.map((window) => ({
      ...window,
      bg: COLORS.FEEDBACK_POSITIVE,
      status: t('Calendar:availability'),
      availability: true as const,
    })),
    ...doctorAppointments.map((appointment) => ({
      ...appointment,
      bg: getAppointmentStatusColor(appointment.status),
      status: getAppointmentStatusForCalendar(appointment.status),
      appointment: true as const,
    })),
  ];
  const events: CalendarEvents = {};
  for (const item of items) {
    const day = toServerFormat3(item.startTime);
    if (day) (events[day] ??= []).push(item);
  }
  return events;
}

export const dotsOf = (items: CalendarItem[] = []) => items.slice(0, MOST_DOTS).map(({ bg }) => bg);

/** The words that a screen reader says in place of each day's dots. */
export const marksOf = (events: CalendarEvents) =>
  Object.fromEntries(
    Object.entries(events).map(([day, items]) => [
      day,
      [...new Set(items.map(({ status }) => status))].join(', '),
    ]),
  );

/** The entries of the month of `day`, the last day first. */
export function rowsOfMonth(events: CalendarEvents, day: string) {
  const month = getOnlyYearMonthInDigit(day);
  return Object.entries(events)
    .filter(([each]) => each.startsWith(month))
    .sort(([a], [b]) => (a < b ? 1 : -1))
    .flatMap(([, items]) => [...items].reverse().map((item, place) => ({ item, opensDay: place === 0 })));
}

/** Where the list of `rowsOfMonth` opens for a day: at its first entry, or at that of the next day that has one. */
export const placeOfDay = (rows: ReturnType<typeof rowsOfMonth>, day: string) =>
  Math.max(
    0,
    rows.findLastIndex(({ item, opensDay }) => opensDay && toServerFormat3(item.startTime) >= day),
  );

/** The day at which the list opens a month: today or, in any other month, its last day, which is on top. */
export function openingDayOf(month: string) {
  const today = convertToCalendarDate();
  return dayjs(today).isSame(month, 'month') ? today : convertToCalendarDate(dayjs(month).endOf('month'));
}
