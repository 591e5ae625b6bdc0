import type { Page, Route } from 'playwright-core';

/** Keeps the next such request from the server until the journey lets it go, if ever. */
export async function holdNext(page: Page, address: RegExp) {
  let hold: (route: Route) => void;
  const request = new Promise<Route>((resolve) => (hold = resolve));
  await page.route(address, (route) => hold(route), { times: 1 });
  return { request };
}
