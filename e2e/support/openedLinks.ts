import type { Phone } from './Phone';

/** Keeps outside pages from opening, and gives a way to wait for the address that would have. */
export async function openedLinks({ page }: Phone) {
  await page.evaluate('globalThis.opened = []; window.open = (address) => void opened.push(address)');
  return async () => (await page.waitForFunction('opened.shift()')).jsonValue();
}
