import { direction } from '@/platform/direction';
import type { LangKey } from '@/records';
import { supportedLocales } from './supportedLocales';
import type { TextGroup } from './TextGroup';
import type { TranslationKey } from './TranslationKey';

/** The direction of the layout, not of the language: it changes only with a restart. */
export const { isRTL } = direction;

let locale: LangKey = isRTL ? 'ar' : 'en';

function find(group: TextGroup, path: string): string | undefined {
  // The whole path first, because a dot can belong to a key.
  const text = group[path];
  if (typeof text === 'string') return text;
  const [name = '', ...rest] = path.split('.');
  const inner = group[name];
  return typeof inner === 'object' ? find(inner, rest.join('.')) : undefined;
}

/** No text has placeholders or plurals, so a look-up is all it takes. An unknown "Wallet:x" gives "x". */
export function t(key: TranslationKey): string {
  const path = key.replaceAll(':', '.');
  const textIn = (language: LangKey) => find(supportedLocales[language].loadTables(), path);
  return textIn(locale) ?? textIn('ar') ?? path.slice(key.indexOf(':') + 1);
}

/** Call `applyLanguage` instead: it also stores the language for the next start. */
export function setLocale(language: LangKey) {
  locale = language;
}

export const Translator = {
  t,
  isRTL,
  get locale() {
    return locale;
  },
  get dir() {
    return locale === 'ar' ? 'RTL' : 'LTR';
  },
  select: <Value>(choices: { ltr: Value; rtl: Value }) => (isRTL ? choices.rtl : choices.ltr),
};
