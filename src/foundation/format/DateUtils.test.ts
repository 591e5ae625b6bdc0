/*
 * Checks the date helpers of three modules through one merged table, so that each case can name
 * its helper as a string. A first table compares exact texts. A sweep then gives unreadable input
 * to the helpers that take a date, and a last test stops the clock to check what depends on the
 * present.
 */
import * as unused from '../fixedNames/DateUtils';
import * as main from './dates';
import * as pages from './DateUtils';

const dates = { ...main, ...pages, ...unused };

// The tests run two hours east of UTC.
const helpers = dates as unknown as Record<keyof typeof dates, (...inputs: unknown[]) => unknown>;

// Two hours east, 22:30 UTC on the 15th is 00:30 on the 16th. The rows sit near the ends of days,
// months and years, where a missed conversion changes the date. The rows that expect "" hold
// impossible days, such as 31-02, or the wrong pattern for that helper.
test.each<[keyof typeof dates, unknown[], unknown]>([
  ['convertToLocal', ['15-01-2024 22:30:00'], 'Jan 16th 2024, 12:30 am'],
  ['convertToLocalAr', ['15-01-2024 22:30:00'], 'يناير 2024 16, 12:30 ص'],
  ['convertToLocalOnlyTimeAr', ['15-01-2024 10:30:00'], '12:30 م'],
  ['convertToLocalInDigitsFormat', ['31-12-2024 23:00:00'], '01-01-2025 01:00:00'],
  ['toServerFormat', ['01-03-2024 01:00:00'], '29-02-2024 23:00:00'],
  ['toServerFormat3', ['30-04-2024 22:00:00'], '2024-05-01'],
  ['getDateWithDay', ['30-04-2024 22:00:00'], 'Tue, Apr 30th 2024'],
  ['getDateAfterTwoDays', ['01-03-2024 23:00:00'], 'Feb 29th 2024, 1:00 am'],
  ['convertToUTC', ['2024-05-01'], '01-05-2024 00:00:00'],
  ['convertToUTC', [new Date(2024, 4, 1)], '30-04-2024 22:00:00'],
  ['covertToUTC', ['2024-05-01'], '2024-04-30'],
  ['addMonthToDate', ['2024-01-31', 1], '2024-02-29'],
  ['getEndOfMonthDateTime', ['2024-04-02'], '2024-04-30 23:59'],
  ['convertToLocalOnlyServerTime', ['11:30 PM'], '1:30 am'],
  ['convertToDigitOnlyTime', ['12:05 AM'], '00:05:00'],
  ['getDuration', ['01-01-2024 23:00:00', '02-01-2024 00:30:00'], '1h : 30m'],
  ['DifferenceBetweenTwoDateInMinutes', ['01/01/2024 11:30:00', '01-01-2024 10:00:00'], '90'],
  ['getDifferenceInMinutes', ['Feb 1st 2024, 12:10 am', 'Jan 31st 2024, 11:50 pm'], 20],
  ['isEndDateGreaterThenStartDate', ['02-01-2024', '02-01-2024'], true],
  ['isDateOneGreaterThanDateTwo', ['01-02-2024', '02-01-2024'], true],
  ['getDate', ['29-02-2024'], '29-02-2024'],
  ['convertToCalendarDate', ['2024-03-05T23:00:00.000Z'], '2024-03-06'],
  ['getDate', ['31-02-2024'], ''],
  ['getDate', ['01-13-2024'], ''],
  ['getDate', ['2024-05-01'], ''],
  ['getTime', ['01-05-2024 24:30:00'], ''],
  ['convertToCalendarDate', ['05-03-2024 10:00:00'], ''],
  ['convertToCalendarDate', ['2024-02-31T10:00:00Z'], ''],
])('%s of %j is %j', (name, inputs, expected) => {
  expect(helpers[name](...inputs)).toBe(expected);
});

test.each([undefined, null, '', 'soon'])('no helper takes %j for a date', (input) => {
  // These names are left out because they answer without a date. `getDateAfterTwoDays` has no
  // digit after "After", so it stays in the sweep.
  const takesNoDate =
    /^get(Current(Date|DateTimeUTCn?)|EndDateTimeUTC|OnlyDateDayInDigit|Date(After|Before)\d.+)$/;
  // An invalid `Date` becomes NaN and counts as nothing, but null becomes 0 and would be reported.
  const isNothing = (result: unknown) =>
    typeof result === 'object'
      ? Number.isNaN(Number(result))
      : result === '' || result === undefined || result === false;
  // The input goes in twice, for the helpers that compare two dates.
  const plausible = Object.entries(helpers).filter(
    ([name, helper]) => !takesNoDate.test(name) && !isNothing(helper(input, input)),
  );
  expect(plausible.map(([name]) => name)).toEqual([]);
});

test("ages and the present time follow the phone's time zone, and the server's times are read as UTC", () => {
  // Months count from 0, so this is 13 March, 22:30 UTC, and already 00:30 on 14 March on the
  // phone. Hence the first birthday below has come, and the second has not.
  jest.useFakeTimers({ now: Date.UTC(2026, 2, 13, 22, 30) });
  expect([dates.getAgeInYears('14-03-1991'), dates.getAgeInYears('15-03-1991')]).toEqual([35, 34]);
  // Read as the phone's time, 23:00 would be 21:00 UTC and wrongly past.
  expect(
    ['13-03-2026 22:29:00', '13-03-2026 23:00:00'].map(dates.isDateTimelessThanCurrentDateAndTime),
  ).toEqual([true, false]);
  expect(dates.getCurrentTime()).toBe('12:30 AM');
  jest.useRealTimers();
});
