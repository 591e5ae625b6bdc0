import type { Route } from 'playwright-core';
import type { Phone } from './Phone';

export const connectionLost = (route: Route) => route.abort('internetdisconnected');

/** The next request to the address reaches the server, and its answer never reaches the phone. */
export const loseAnswer = ({ page }: Phone, address: RegExp) =>
  page.route(address, (route) => route.fetch().then(() => connectionLost(route)), { times: 1 });
