import assert from 'node:assert/strict';
import type { LangKey } from '@/records';
import type { Phone } from './Phone';

/** Waits until the app runs in the language's direction. If that is a new one, the app restarts for it. */
export async function restartedIn(phone: Phone, language: LangKey) {
  await phone.page.locator(`html[dir=${language === 'ar' ? 'rtl' : 'ltr'}]`).waitFor({ state: 'attached' });
  phone.language = language;
  assert.equal((await phone.stored()).lang, language);
}
