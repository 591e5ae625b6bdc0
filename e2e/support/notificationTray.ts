/*
 * Swaps the page's Notification class for one that records into a global array, which the test
 * then reads and taps.
 */
import type { Page } from 'playwright-core';

/** Puts the browser's notifications into a tray of our own, which `trayOf` reads. Pass it as `before`. */
export const playTray = (page: Page) =>
  page.addInitScript(`
    globalThis.tray = [];
    globalThis.Notification = class {
      static async requestPermission() {}
      constructor(title, { body }) { tray.push(Object.assign(this, { title, body })); }
      close() {}
    };`);

export const trayOf = (page: Page) => ({
  texts: () => page.evaluate<string[]>('tray.map(({ title, body }) => `${title}: ${body}`)'),
  async tap(body: string) {
    // Quoted as JSON, so that quotes or line breaks in the body cannot break the script. Of equal
    // bodies, the earliest is found.
    const shown = `tray.find(({ body }) => body === ${JSON.stringify(body)})`;
    await page.waitForFunction(`!!${shown}`);
    await page.evaluate(`${shown}.onclick()`);
  },
});

/**
 * Own properties shadow the document's read-only ones, and stay configurable so that a later call
 * can redefine them.
 */
export const setInBackground = (page: Page, hidden: boolean) =>
  page.evaluate(`
    Object.defineProperty(document, 'hidden', { value: ${hidden}, configurable: true });
    Object.defineProperty(document, 'visibilityState', { value: '${hidden ? 'hidden' : 'visible'}', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));`);
