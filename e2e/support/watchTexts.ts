import type { Page } from 'playwright-core';
import { cutTexts } from './cutTexts';

/**
 * Looks for cut-off texts as long as the page is open. Gives a function that names them, except those that
 * were cut off only while a page glided in.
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
