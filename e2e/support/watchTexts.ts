import type { Page } from 'playwright-core';
import { cutTexts } from './cutTexts';

/**
 * Watches the texts as long as the page is open. The function that it gives
 * names those that were cut for longer than a page takes to glide in.
 */
export async function watchTexts(page: Page) {
  await page.addInitScript(`(() => {
    const looks = new Map();
    globalThis.textsCut = new Set();
    setInterval(() => {
      const cut = new Set(document.body ? (${cutTexts.toString()})() : []);
      for (const text of looks.keys()) if (!cut.has(text)) looks.delete(text);
      for (const text of cut) {
        looks.set(text, (looks.get(text) ?? 0) + 1);
        if (looks.get(text) > 2) textsCut.add(vireta.navigation.getCurrentRoute()?.name + ', ' + text);
      }
    }, 300);
  })()`);
  return () => page.evaluate<string[]>('[...textsCut]');
}
