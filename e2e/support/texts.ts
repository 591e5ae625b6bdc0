/*
 * Finds a text by walking the language's nested table, one name per colon-separated part. A
 * missing last name gives "undefined" as text; a missing earlier one throws.
 */
import { translationsAr } from '@/foundation/i18n/ar';
import { translationsEn } from '@/foundation/i18n/en';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { LangKey } from '@/records';

type Table = { [key: string]: Table | string };

/** The app's text as a browser shows it: trimmed. */
export const textsIn = (language: LangKey) => (key: TranslationKey) =>
  String(
    key
      .split(':')
      .reduce<Table | string | undefined>(
        (table, name) => (table as Table)[name],
        language === 'ar' ? translationsAr : translationsEn,
      ),
  ).trim();
