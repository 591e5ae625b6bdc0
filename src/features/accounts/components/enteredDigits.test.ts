/*
 * Checks, for a six-digit code, which digits a box yields from what it held and what it now
 * reports.
 */
import { enteredDigits } from './enteredDigits';

// With '1' held, '1654321' both starts and ends with it; the start wins, leaving '654321'.
test.each([
  ['', '٧', '7'],
  ['1', '17', '7'],
  ['1', '71', '7'],
  ['1', '123456', '123456'],
  ['1', '1654321', '654321'],
  ['1', '6154321', '615432'],
  ['1', '1654 321', '654321'],
  ['9', '9Vireta, valid for 10 minutes: 123456', '123456'],
  ['1', '615432 is your code, valid for 10 minutes1', '615432'],
  ['6', '6رمزك ١٢٣٤٥٦ صالح لمدة ٥ دقائق', '123456'],
])('a box of an SMS code that held "%s" and now reports "%s" has been given %s', (held, text, entered) => {
  expect(enteredDigits(text, held, 6)).toBe(entered);
});
