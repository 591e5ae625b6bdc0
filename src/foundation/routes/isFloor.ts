interface Route {
  key: string;
  name: string;
}

const openedOnTop = new Set<string>();

/** Notes that a page was opened from outside, as by a push. */
export const markOnTop = (routeKey: string) => void openedOnTop.add(routeKey);

export const isCallPage = ({ name }: Pick<Route, 'name'>) => name === 'Encounter';
export const isOnTop = ({ key }: Pick<Route, 'key'>) => openedOnTop.has(key);

/** Whether this page was opened over others that are still in use. Pages above it must leave those alone. */
export const isFloor = (route: Route) => isCallPage(route) || isOnTop(route);

/**
 * The index of the lowest page to which the last of these can go back: no lower than a call, nor than the
 * page which a push has covered.
 */
export const lowestWayBack = (routes: Route[]) =>
  Math.max(routes.findLastIndex(isCallPage), routes.findLastIndex(isOnTop) - 1);
