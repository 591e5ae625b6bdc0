import { readPhone } from '@/components/PhoneInput/numbering';
import { newPhoneError } from './newPhoneError';

test.each([
  ['LY', '912345678', ''],
  ['LY', '0922345678', ''],
  ['LY', '942345678', ''],
  ['PK', '03012345678', ''],
  ['US', '2025550142', ''],
  ['CA', '4165550142', ''],
  ['LY', '', 'Required*'],
  ['LY', '932345678', 'Invalid Phone'],
  ['LY', '9123', 'Invalid Phone'],
  ['GB', '7400123456', 'Invalid Phone'],
  ['LY', '+447400123456', 'Invalid Phone'],
])('a change of the number to %s "%s" gets the message "%s"', (country, text, message) => {
  expect(newPhoneError(readPhone(country, text), false)).toBe(message);
});

test.each([
  ['GB', '7400123456', ''],
  ['LY', '932345678', ''],
  ['GB', '12', 'Invalid Phone'],
])('the first number of an account, %s "%s", gets the message "%s"', (country, text, message) => {
  expect(newPhoneError(readPhone(country, text), true)).toBe(message);
});
