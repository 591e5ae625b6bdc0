/*
 * Checks how dollars are worded for a country, a role and a rate, and how cancellation reasons
 * turn Arabic. Each price case first installs its own setting through `readPricesFrom`, since the
 * module keeps the last reader it was given.
 */
import { setLocale } from '../i18n';
import {
  getCancellationReasonArabic,
  getPriceText,
  getPriceTextPosted,
  readPricesFrom,
  type PriceSetting,
} from './PriceUtils';

// Reasons are translated only on a right-to-left page. The locale set below is English all the
// same, so prices end in "LYD".
jest.mock('@/platform/direction', () => ({ direction: { isRTL: true } }));
beforeAll(() => setLocale('en'));

const libya: PriceSetting = {
  country_code: 'LY',
  exchangeRate: 4.8,
  countryRate: 10,
  userRole: 'ROLE_PATIENT',
};
const tunisia = { ...libya, country_code: 'TN' };

// The inputs follow the parameters of `getPriceText`. A fee of 10 gains 10 percent, 11 at 4.8 is
// 52.8, and the next half is 53.0. Without decimals, 12.1 first rises to 12.5 and then prints as
// 13.
test.each<[string, PriceSetting, Parameters<typeof getPriceText>, string]>([
  ['a fee in Libya', libya, [10], '53.0 LYD'],
  ['a fee given as text', libya, ['10'], '53.0 LYD'],
  ['a balance, without the country rate', libya, [10, 1, true, false], '48.0 LYD'],
  ['a fee at its recorded rate', libya, [10, 1, true, false, true, 5], '50.0 LYD'],
  ['a fee abroad, where no rate counts', tunisia, [10, 1, true, true, true, 5], '$11.0'],
  ['a product just above a half', { ...libya, exchangeRate: 4.11 }, [100, 1, true, false], '411.5 LYD'],
  ['an amount one cent above twelve dollars', tunisia, [12.01, 1, true, false], '$12.5'],
  ['an amount without decimals', tunisia, [12.1, 0, true, false], '$13'],
  ['nothing to pay', libya, [0], '0.0 LYD'],
  ['no amount', libya, [undefined], ''],
])('%s has the right price text', (_, setting, inputs, text) => {
  readPricesFrom(() => setting);
  expect(getPriceText(...inputs)).toBe(text);
});

test.each<[PriceSetting, string]>([
  [{ ...libya, userRole: 'ROLE_DOCTOR' }, '$10.0 x 4.8 ($ to LYD) = 48.0 LYD'],
  [libya, '48.0 LYD'],
  [tunisia, '$10.0'],
])('the amount of a wallet transaction is worded for the user and his country: %j', (setting, text) => {
  readPricesFrom(() => setting);
  expect(getPriceTextPosted(10, 4.8)).toBe(text);
});

// Only the known opening is replaced, so ": ill" stays. "constructor" shows that the lookup finds
// no inherited property.
test.each([
  ['Doctor cancelled the appointment. Reason provided: ill', 'تم إلغاء الموعد من قبل الطبيب، السبب: ill'],
  ["Doctor didn't join the call.", '.لم ينضم الطبيب للمكالمة'],
  ['constructor', 'constructor'],
  [null, ''],
])('the cancellation reason %j is translated into Arabic, if we know it', (reason, text) => {
  expect(getCancellationReasonArabic(reason)).toBe(text);
});
