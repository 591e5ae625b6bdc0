import { setLocale } from '@/foundation/i18n';
import { emptyRegistration, registrationErrors } from './registration';

beforeAll(() => setLocale('en'));
afterEach(() => jest.useRealTimers());

test.each([
  ['Amal Ben ', ''],
  ['', 'Required*'],
  [' Amal', 'Please add letters only'],
  ['Ben-Salem', 'Please add letters only'],
  ['أمل', 'Please add letters only'],
])('the first name "%s" gets the message "%s"', (firstName, message) => {
  expect(registrationErrors({ ...emptyRegistration, firstName }, Date.now()).firstName).toBe(message);
});

test('a date of birth must lie before the current day in UTC', () => {
  jest.useFakeTimers({ now: new Date('2026-03-14T23:30:00Z') });
  const isRefused = (dob: string) => registrationErrors({ ...emptyRegistration, dob }, Date.now()).dob !== '';
  expect(['13-03-2026', '14-03-2026', '15-03-2026'].map(isRefused)).toEqual([false, true, true]);
});
