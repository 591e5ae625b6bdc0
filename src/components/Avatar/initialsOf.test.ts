/*
 * Checks that a particle outranks the last word, so "Amal Ben Salem" gives AB, and that Arabic
 * initials are kept apart by a space.
 */
import { initialsOf } from './initialsOf';

test.each([
  ['hana maria Gharbi ', 'HG'],
  ['Amal Ben Salem', 'AB'],
  ['Abdul Rahman Saleh', 'AS'],
  ['أمل بن سالم', 'أ ب'],
  ['Amal', 'A'],
  ['هناء الغربي', 'ه غ'],
  ['', ''],
])('the initials of "%s" are "%s"', (name, initials) => {
  expect(initialsOf(name)).toBe(initials);
});
