import { initialsOf } from './initialsOf';

test.each([
  ['hana bint Gharbi ', 'HG'],
  ['هناء الغربي', 'ه غ'],
  ['', ''],
])('the initials of "%s" are "%s"', (name, initials) => {
  expect(initialsOf(name)).toBe(initials);
});
