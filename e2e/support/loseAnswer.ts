import type { Route } from 'playwright-core';
import type { Phone } from './Phone';

/** A little longer than the app waits for an answer. */
export const PATIENCE_MS = 31_000;

export const connectionLost = (route: Route) => route.abort('internetdisconnected');
export const serverDown = (route: Route) =>
  route.fulfill({ status: 500, json: { trace: 'NullPointerException' } });
export const refusedInJargon = (route: Route) =>
  route.fulfill({ status: 400, json: { error: 'x', message: 'could not execute statement; SQL [n/a]' } });

/** Lets the next request to this address reach the server, and keeps its answer from the phone. */
export const loseAnswer = ({ page }: Phone, address: RegExp) =>
  page.route(address, (route) => route.fetch().then(() => connectionLost(route)), { times: 1 });
