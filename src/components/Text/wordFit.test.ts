import { wordFit } from './wordFit';

test.each([
  ['a name that a catalogue lacks', null, false],
  ['a word that fits once it is smaller', 'Conversations', true],
  ['one that would be cut even then', 'Gastroenterology/Hepatology', false],
])('%s', (_case, text, isOneLine) => {
  expect('numberOfLines' in wordFit(text)).toBe(isOneLine);
});
