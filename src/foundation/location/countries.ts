import { useEffect, useState } from 'react';
import type { CountryCode } from '@/records';
import { isRTL } from '../i18n';

export interface Country {
  code: CountryCode;
  /** In the language of the app. */
  name: string;
  nameEn: string;
  nameAr: string;
  flag: string;
}

/** The flag as an emoji: the two letters of the code as regional indicators. */
export const flagOf = (code: CountryCode) =>
  /^[A-Z]{2}$/.test(code)
    ? String.fromCodePoint(...Array.from(code, (letter) => 0x1f1a5 + letter.charCodeAt(0)))
    : '';

// A line runs in the direction of its first letter, and a flag counts as a Latin one.
const RIGHT_TO_LEFT_MARK = '\u200f';

/** A country as a row of a list. */
export const countryRow = ({ flag, name }: Country) => `${isRTL ? RIGHT_TO_LEFT_MARK : ''}${flag}  ${name}`;

let loaded: Country[] = [];

/** Every country, sorted by its name. */
async function loadCountries(): Promise<Country[]> {
  const { countryTable } = await import('./countryTable');
  if (loaded.length === 0) {
    const { compare } = new Intl.Collator(isRTL ? 'ar' : 'en');
    loaded = countryTable
      .map((country) => ({
        ...country,
        name: isRTL ? country.nameAr : country.nameEn,
        flag: flagOf(country.code),
      }))
      .sort((one, other) => compare(one.name, other.name));
  }
  return loaded;
}

/** Empty until the list has loaded. */
export function useCountries(): Country[] {
  const [countries, setCountries] = useState(loaded);
  useEffect(() => {
    loadCountries().then(setCountries, () => console.warn('The list of countries did not load'));
  }, []);
  return countries;
}
