import type { Page } from 'playwright-core';

/**
 * Lets a journey set the phone's clock. The app would correct
 * it by the date of the server's answers, so we hide that date.
 */
export async function playClock(page: Page) {
  await page.clock.install();
  await page.addInitScript(() => {
    const { get } = Headers.prototype;
    Headers.prototype.get = function (name) {
      return name === 'date' ? null : get.call(this, name);
    };
  });
}
