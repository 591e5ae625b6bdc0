import { translationsAr } from './ar';
import { translationsEn } from './en';
import { setLocale, t, Translator, type TranslationKey } from '.';

const entries = (table: object, path = ''): [string, string][] =>
  Object.entries(table).flatMap(([key, value]) =>
    typeof value === 'string' ? [[path + key, value] as [string, string]] : entries(value, `${path}${key}:`),
  );

test.each([
  ['ar', translationsAr],
  ['en', translationsEn],
] as const)('every text is found in %s, also under keys with dots and blanks', (language, table) => {
  setLocale(language);
  expect(entries(table).filter(([key, text]) => t(key as TranslationKey) !== text)).toEqual([]);
  expect([Translator.locale, Translator.isRTL]).toEqual([language, false]);
});

test.each<TranslationKey[]>([
  [
    'AppointmentDetails:New Complaint',
    'AppointmentDetails:Follow Up',
    'AppointmentDetails:Already diagnosed',
  ],
  ['AppointmentDetails:online', 'AppointmentDetails:clinic'],
])('texts that the app tells apart by their words differ in both languages: %s', (...keys) => {
  for (const language of ['ar', 'en'] as const) {
    setLocale(language);
    expect(new Set(keys.map(t)).size).toBe(keys.length);
  }
});
