/*
 * Checks when `wordFit` asks for one line: 13 letters stay within its limit of 18, while 27, slash
 * included, do not.
 */
import { wordFit } from './wordFit';

test.each([
  ['a missing name is not kept on one line', null, false],
  ['a word that fits in smaller letters stays on one line', 'Conversations', true],
  ['a word that would be cut off even then may break', 'Gastroenterology/Hepatology', false],
])('%s', (_case, text, isOneLine) => {
  expect('numberOfLines' in wordFit(text)).toBe(isOneLine);
});
