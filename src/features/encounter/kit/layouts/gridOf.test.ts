/*
 * Checks the row lengths that gridOf gives for the same number of users in two areas.
 */
import { gridOf } from './gridOf';

const rowsOf = (count: number, width: number) =>
  gridOf(Array(count).fill('user'), { width, height: 500 })
    .map((row) => row.length)
    .join(' ');

test.each([
  [0, '', ''],
  [1, '1', '1'],
  [2, '2', '1 1'],
  [3, '2 1', '2 1'],
  [5, '3 2', '2 2 1'],
  [6, '3 3', '2 2 2'],
  [7, '3 3 1', '3 3 1'],
  [10, '4 4 2', '3 3 3 1'],
])(
  '%i users are shown in rows of "%s" in a wide area, and of "%s" in a high one',
  (count, lying, standing) => {
    // With a height of 500 the limit is 600: a width of 601 counts as wide, 600 doesn't yet.
    expect([rowsOf(count, 601), rowsOf(count, 600)]).toEqual([lying, standing]);
  },
);
