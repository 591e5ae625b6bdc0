import ar from 'i18n-iso-countries/langs/ar.json';
import en from 'i18n-iso-countries/langs/en.json';

type Names = Record<string, string | string[]>;

const nameIn = (names: Names, code: string) => [names[code] ?? code].flat()[0] ?? code;

/** Loaded at first use: see `countries.ts`. */
export const countryTable = Object.keys(en.countries).map((code) => ({
  code,
  nameEn: nameIn(en.countries, code),
  nameAr: nameIn(ar.countries, code),
}));
