import type { Page } from 'playwright-core';

/** For a journey that sets the phone's clock. The app would set it right by the server's answers: they say no time. */
export async function playClock(page: Page) {
  await page.clock.install();
  await page.addInitScript(() => {
    const { get } = Headers.prototype;
    Headers.prototype.get = function (name) {
      return name === 'date' ? null : get.call(this, name);
    };
  });
}
