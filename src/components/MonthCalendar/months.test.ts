/*
 * Pins the week grid and the step to a neighbouring month to fixed dates in 2027, so the results
 * do not depend on the day the tests run.
 */
import { dayInMonthBeside, weeksOf } from './months';

test('a month is laid out in whole weeks from Sunday', () => {
  const weeks = weeksOf('2027-05-17');
  // 1 May 2027 is a Saturday, so six blanks and 31 days make 37 cells, which need six rows.
  expect(weeks).toHaveLength(6);
  expect(weeks[0]).toEqual([null, null, null, null, null, null, '2027-05-01']);
  expect(weeks[5]).toEqual(['2027-05-30', '2027-05-31', null, null, null, null, null]);
});

test('from Monday, a month that starts on a Sunday has that day at the end of its first week', () => {
  expect(weeksOf('2027-08-17', 1)[0]).toEqual([null, null, null, null, null, null, '2027-08-01']);
});

test.each([
  ['2027-04-30', 1, '2027-05-01'],
  ['2027-05-31', -1, '2027-04-30'],
  ['2027-04-30', -1, undefined],
  ['2027-06-15', 1, '2027-07-01'],
  ['2027-07-01', 1, undefined],
] as const)(
  'from %s, a step of %d month leads to %s, the first day within the range',
  (day, months, reached) => {
    expect(dayInMonthBeside(day, months, { minDay: '2027-04-30', maxDay: '2027-07-30' })).toBe(reached);
  },
);
