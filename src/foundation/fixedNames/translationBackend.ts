import type { LangKey } from '@/records';
import { supportedLocales } from '../i18n/supportedLocales';
import type { TextGroup } from '../i18n/TextGroup';

/** Hands a translation library the texts of one namespace at a time. */
export const translationBackend = {
  type: 'backend',
  init() {},
  read(language: string, namespace: string, answer: (error: unknown, group?: TextGroup) => void) {
    const tables: Record<string, TextGroup> | undefined = supportedLocales[language as LangKey]?.loadTables();
    answer(tables ? null : new Error(`No texts in "${language}"`), tables?.[namespace]);
  },
};
