/*
 * Checks the doctor texts at the edges of their ranges, where a wrong comparison would show.
 */
import { doctorCountText, practiceText, standingText } from './doctorTexts';

jest.mock('@/foundation/i18n', () => ({ isRTL: false, t: (key: string) => key.split(':')[1] }));

test.each([
  [4, 5, '(recentlyJoined)'],
  [4, 6, '(6)'],
  [5, 31, '(5)'],
])('a doctor with %i years and %i ratings gets the text "%s"', (yearOfExperience, doctorRatingCount, text) =>
  expect(standingText({ yearOfExperience, doctorRatingCount })).toBe(text),
);

// A year still to come counts as one year: -1 is raised to 1 by the lower limit.
test.each([
  [-1, '1 oneYear'],
  [0, '1 oneYear'],
  [2, '2 twoYears'],
  [10, '10 fewYears'],
  [11, '11 manyYears'],
])('a speciality begun %i years ago gets the text "%s"', (ago, text) =>
  expect(practiceText(new Date().getFullYear() - ago, Date.now())).toBe(text),
);

test('three to ten doctors are named in the plural, and any other number in the singular', () =>
  expect([2, 3, 10, 11].map(doctorCountText)).toEqual([
    '2 userDoctor',
    '3 userDoctors',
    '10 userDoctors',
    '11 userDoctor',
  ]));
