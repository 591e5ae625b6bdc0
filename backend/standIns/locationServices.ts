/** Plays the two public location services, so that no request leaves the machine. */
import type { CountryCode, CountryNames, LangKey, LocationRecord } from '@/records';
import * as input from '../http/input';
import { resource } from '../http/resource';
import { found, Refusal } from '../refusals';

export const locationServices = resource();

const countryName = (code: CountryCode, language: LangKey) =>
  found(new Intl.DisplayNames(language, { type: 'region', fallback: 'none' }).of(code));

locationServices.get('/json', (c) => {
  const { country } = c.var.state;
  if (!country)
    throw new Refusal('server_error', { en: 'The location is unknown.', ar: 'تعذّر تحديد الموقع.' });
  const code = input.countryCode(country);
  const location: LocationRecord = { country_code: code, country_name: countryName(code, 'en') };
  // The real service labels its JSON as plain text too.
  return c.text(JSON.stringify(location));
});

locationServices.get('/v3.1/alpha/:country', (c) => {
  const common = countryName(input.countryCode(c.req.param('country')), 'ar');
  return c.json<CountryNames>([{ translations: { ara: { common } } }]);
});
