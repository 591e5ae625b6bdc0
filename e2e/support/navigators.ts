import assert from 'node:assert/strict';
import type { RouteName } from '@/foundation/routes';
import type { Phone } from './Phone';

interface NavigatorState {
  routeNames: RouteName[];
  index: number;
  routes: { name: RouteName; state?: NavigatorState }[];
}

/** The navigators on show, from the tabs inwards. */
export async function navigators(phone: Phone) {
  const path: NavigatorState[] = [];
  let state = await phone.page.evaluate<NavigatorState | undefined>('vireta.navigation.getRootState()');
  while ((state = state?.routes[state.index]?.state)) path.push(state);
  return path;
}

/** The routes on show, as in "More > Settings". */
export const shownRoutes = async (phone: Phone) =>
  (await navigators(phone)).map((state) => state.routes[state.index]?.name).join(' > ');

/** Waits until the routes on show begin with these. */
export async function shows(phone: Phone, routes: string) {
  for (let tries = 0; tries < 100 && !`${await shownRoutes(phone)} > `.startsWith(`${routes} > `); tries++)
    await phone.page.waitForTimeout(50);
  assert.match(await shownRoutes(phone), new RegExp(`^${routes}( > |$)`));
}
