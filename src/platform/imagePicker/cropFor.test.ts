/*
 * Checks both ways to crop 800 by 600 for a square of 300: the smaller scale, 2, cuts the sides,
 * and the larger, 2.67, keeps everything.
 */
import { cropFor } from './cropFor';

test.each([
  [false, { originX: 100, originY: 0, width: 600, height: 600 }, { width: 300, height: 300 }],
  [true, { originX: 0, originY: 0, width: 800, height: 600 }, { width: 300, height: 225 }],
])('a wide picture with anyShape %s is cropped to %j and drawn at %j', (anyShape, part, size) => {
  expect(cropFor({ width: 800, height: 600 }, { width: 300, height: 300, anyShape })).toEqual({ part, size });
});
