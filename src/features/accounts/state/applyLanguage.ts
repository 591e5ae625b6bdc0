import { setLocale, t } from '@/foundation/i18n';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import type { LangKey } from '@/records';

/** Stored first: without space a page would be half in the new language, and wholly in the old one after a restart. */
export async function applyLanguage(lang: LangKey) {
  try {
    if ((await deviceStorage.get('lang')) !== lang) await deviceStorage.set('lang', lang);
  } catch {
    throw t('Generic:phoneFull');
  }
  setLocale(lang);
}
