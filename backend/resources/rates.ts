import { signedIn } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource } from '../http/resource';
import { countryRate, DINARS_PER_DOLLAR } from '../model/money';

export const rates = resource();

rates.get('/api/payment/conversion/rate', (c) => c.json(DINARS_PER_DOLLAR));

rates.get('/api/doctor/feeFluctuation/:country', (c) =>
  c.json(countryRate(input.countryCode(c.req.param('country')))),
);

rates.put('/api/user/updateCountryLocated/:country', (c) => {
  const { account } = signedIn(c);
  account.country = input.countryCode(c.req.param('country'));
  return c.json(DONE);
});
