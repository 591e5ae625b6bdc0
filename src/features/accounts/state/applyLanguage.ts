import { setLocale, t } from '@/foundation/i18n';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import type { LangKey } from '@/records';

/** Stores the language first. On a full phone it would otherwise hold only until the next start. */
export async function applyLanguage(lang: LangKey) {
  try {
    if ((await deviceStorage.get('lang')) !== lang) await deviceStorage.set('lang', lang);
  } catch {
    throw t('Generic:phoneFull');
  }
  setLocale(lang);
}
