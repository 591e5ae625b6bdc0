/*
 * Checks how windows and appointments are sorted into days, drawn as dots and listed by month, and
 * where that list opens. Entries start just after local midnight, so in a time zone ahead of UTC,
 * grouping by the UTC day would put them under the wrong date.
 */
import { convertToUTC } from '@/foundation/format/dates';
import { COLORS } from '@/foundation/theme';
import type { DoctorAvailability } from '@/records';
import { calendarEventsOf, dotsOf, placeOfDay, rowsOfMonth } from './calendarEvents';

/** Half past midnight on the phone, which in UTC is still the day before. */
const earlyOn = (month: number, day: number) => convertToUTC(new Date(2030, month - 1, day, 0, 30));
const windowOn = (day: number) => ({ availabilityId: day, startTime: earlyOn(5, day) }) as DoctorAvailability;

test("a day's first six entries get a dot, windows first, and all are listed", () => {
  const events = calendarEventsOf({
    doctorAvailabilities: Array(4).fill(windowOn(5)),
    doctorAppointments: ([0, 2, 3] as const).map((status) => ({
      appointmentId: status,
      status,
      startTime: earlyOn(5, 5),
    })),
  });
  // Four windows and three appointments make seven entries. The dots stop at six, which drops the
  // last appointment's colour, but the month still lists all seven.
  expect(dotsOf(events['2030-05-05'])).toEqual([
    ...Array(4).fill(COLORS.FEEDBACK_POSITIVE),
    COLORS.PENDING,
    COLORS.RED,
  ]);
  expect(rowsOfMonth(events, '2030-05-31')).toHaveLength(7);
});

test('a month lists its own days, the last first, whether they have windows or only appointments', () => {
  const events = calendarEventsOf({
    doctorAvailabilities: [windowOn(1), windowOn(20)],
    doctorAppointments: [earlyOn(5, 1), earlyOn(5, 9), earlyOn(6, 1), null].map((startTime) => ({
      appointmentId: 1,
      startTime,
    })),
  });
  // The entry in June and the one without a start are gone. Entries within a day are reversed as
  // well, so on the 1st the appointment comes before the window and is the one that opens the day.
  expect(rowsOfMonth(events, '2030-05-15').map(({ item, opensDay }) => [item.startTime, opensDay])).toEqual([
    [earlyOn(5, 20), true],
    [earlyOn(5, 9), true],
    [earlyOn(5, 1), true],
    [earlyOn(5, 1), false],
  ]);
});

test.each([
  ['a day with entries, at its first', '2030-05-09', 1],
  ['a day without entries, at the next that has some', '2030-05-04', 1],
  ['a day after the last entry, at the top', '2030-05-31', 0],
])('the list opens for %s', (_case, day, place) => {
  // The rows are the 20th, 9th, 9th and 1st. For the 9th and the 4th, the last opening row that is
  // not before the day is at place 1; for the 31st there is none, and the -1 from the search is
  // raised to 0.
  const events = calendarEventsOf({ doctorAvailabilities: [1, 9, 9, 20].map(windowOn) });
  expect(placeOfDay(rowsOfMonth(events, day), day)).toBe(place);
});
