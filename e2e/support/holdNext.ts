import type { Page, Route } from 'playwright-core';

/** Keeps the next request to this address from the server until the journey lets it go, if it ever does. */
export async function holdNext(page: Page, address: RegExp) {
  let hold: (route: Route) => void;
  const request = new Promise<Route>((resolve) => (hold = resolve));
  await page.route(address, (route) => hold(route), { times: 1 });
  return { request };
}
