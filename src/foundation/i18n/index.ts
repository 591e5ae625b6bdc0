export { DateLocale } from './DateLocale';
export { isLangKey, supportedLocales } from './supportedLocales';
export { translationBackend } from './translationBackend';
export type { TranslationKey } from './TranslationKey';
export { isRTL, setLocale, t, Translator } from './Translator';
