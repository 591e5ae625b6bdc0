import type { Phone } from './Phone';

/**
 * Keeps outside pages from opening. The function that it gives
 * waits for the next address that the app wanted to open.
 */
export async function openedLinks({ page }: Phone) {
  await page.evaluate('globalThis.opened = []; window.open = (address) => void opened.push(address)');
  return async () => (await page.waitForFunction('opened.shift()')).jsonValue();
}
