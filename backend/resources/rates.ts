/*
 * Tells anybody the dollar rate and the rate for a country, and records the country in which a
 * signed-in user is located. Country codes from the address are checked by `input.countryCode`
 * before they are looked up or stored.
 */
import { signedIn } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource } from '../http/resource';
import { countryRate, DINARS_PER_DOLLAR } from '../model/money';

export const rates = resource({
  'GET /api/payment/conversion/rate': 'anybody',
  'GET /api/doctor/feeFluctuation/:country': 'anybody',
  'PUT /api/user/updateCountryLocated/:country': 'signed in',
});

rates.get('/api/payment/conversion/rate', (c) => c.json(DINARS_PER_DOLLAR));

rates.get('/api/doctor/feeFluctuation/:country', (c) =>
  c.json(countryRate(input.countryCode(c.req.param('country')))),
);

rates.put('/api/user/updateCountryLocated/:country', (c) => {
  const { account } = signedIn(c);
  account.country = input.countryCode(c.req.param('country'));
  return c.json(DONE);
});
