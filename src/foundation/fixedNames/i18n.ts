/*
 * Gathers the locale pieces under one path and takes the namespaces from the top-level keys of the
 * English texts.
 */
import { translationsEn } from '../i18n/en';
import { supportedLocales } from '../i18n/supportedLocales';

export { DateLocale } from './DateLocale';
export { translationBackend } from './translationBackend';
export { supportedLocales };

export const defaultNamespace = 'common';
export const namespaces = Object.keys(translationsEn);
