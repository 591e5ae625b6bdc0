/*
 * Checks which charge methods are offered, and in what order, for a country, a build and a web
 * address, and that a token is escaped in the deposit page's address.
 */
import { BuildConfig } from '@/foundation/config/BuildConfig';
import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import { chargeMethods, localCardPage } from './chargeMethods';

const WEB = 'https://dev.example';

test.each([
  ['LY', 'Production', WEB, 'iCash sadad creditCard otherPayments'],
  ['LY', 'Development', WEB, 'iCash sadad creditCard localCard otherPayments'],
  ['ly', 'Development', 'http://dev.example', 'creditCard'],
  [null, 'Development', '', 'creditCard'],
])('in %s, a %s build with its web pages at "%s" offers %s', (country, environment, address, offered) => {
  jest.replaceProperty(BuildConfig, 'environment', environment);
  jest.replaceProperty(ServiceConfig, 'LOCAL_CARD_WEB_URL', address);
  expect(chargeMethods(country).map(({ logo }) => logo)).toEqual(offered.split(' '));
});

test("a token cannot change the deposit page's address", () => {
  expect(localCardPage('a&route=b')).toMatch(
    /local-card-deposit\?route=%2Fpatient%2Fwallet&token=a%26route%3Db$/,
  );
});
