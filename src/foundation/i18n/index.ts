export { isLangKey } from './supportedLocales';
export type { TranslationKey } from './TranslationKey';
export { isRTL, setLocale, t, Translator } from './Translator';
