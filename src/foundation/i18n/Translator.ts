import { createInstance } from 'i18next';
import { direction } from '@/platform/direction';
import type { LangKey } from '@/records';
import { translationsAr } from './ar';
import { DateLocale } from './DateLocale';
import { translationsEn } from './en';
import { translationBackend } from './translationBackend';
import type { TranslationKey } from './TranslationKey';

export const defaultNamespace = 'common';
export const namespaces = Object.keys(translationsEn);

/** The direction of the layout, not of the language: it changes only with a restart. */
export const { isRTL } = direction;

const library = createInstance().use(translationBackend);
library
  .init({
    lng: isRTL ? 'ar' : 'en',
    fallbackLng: 'ar',
    ns: namespaces,
    defaultNS: defaultNamespace,
    resources: { en: translationsEn, ar: translationsAr },
    interpolation: { escapeValue: false },
  })
  .then(() => DateLocale.init('en'))
  .catch((error: unknown) => console.warn(error));

// Without the explicit separator the library takes a key with blanks in it for a sentence.
export const t = (key: TranslationKey): string => library.t(key, { nsSeparator: ':' });

/** For the language switch alone, which also stores the choice and turns the layout. */
export const setLocale = (language: LangKey) => library.changeLanguage(language);

export const Translator = {
  t,
  isRTL,
  get locale(): LangKey {
    return library.language === 'ar' ? 'ar' : 'en';
  },
  get dir() {
    return library.language === 'ar' ? 'RTL' : 'LTR';
  },
  select: <Value>(choices: { ltr: Value; rtl: Value }) => (isRTL ? choices.rtl : choices.ltr),
};
