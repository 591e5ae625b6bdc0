import { searchable } from './searchable';

test.each([
  ['Mental Health', ' mentalHE'],
  ['Hépatologie', 'hepato'],
  ['أمراض النساء', 'امراض ا'],
  ['الصحة النفسية', 'الصحه النفسيه'],
  ['ليلى الشابي', 'ليلي'],
  ['هناء الغربي', 'هَنَاء'],
  ['الأردن  \u200e+962', 'الاردن +٩٦٢'],
  ['طب الأطفال', 'طـب\u00a0الاطفال\u200f'],
  ['Urology', '   '],
])('%j is found by %j', (name, typed) => expect(searchable(name)).toContain(searchable(typed)));

test('nothing is found by other letters, nor in a missing name', () => {
  expect(searchable('Urology')).not.toContain(searchable('Neuro'));
  expect(searchable(null)).toBe('');
});
