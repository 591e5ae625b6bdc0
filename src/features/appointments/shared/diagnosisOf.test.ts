/*
 * Checks that a diagnosis stored as a JSON string is decoded and other text, even '140', stays
 * unchanged.
 */
import { diagnosisOf } from './diagnosisOf';

test.each([
  [JSON.stringify('<p>Crohn\'s, "mild"</p>\n'), '<p>Crohn\'s, "mild"</p>\n'],
  ['"Mild" or "severe"', '"Mild" or "severe"'],
  ['140', '140'],
])('the stored diagnosis %j is shown as %j', (diagnosis, shown) =>
  expect(diagnosisOf({ appointmentId: 1, diagnosis })).toBe(shown),
);
