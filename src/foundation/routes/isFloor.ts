interface Route {
  key: string;
  name: string;
}

/** The keys of the pages that a notification, a link or the like has opened over a page in use. */
const openedOnTop = new Set<string>();

export const markOnTop = (routeKey: string) => void openedOnTop.add(routeKey);

export const isCallPage = ({ name }: Pick<Route, 'name'>) => name === 'Encounter';
export const isOnTop = ({ key }: Pick<Route, 'key'>) => openedOnTop.has(key);

/**
 * A floor protects the pages that are in use below it: closing what lies above must not reach them. A call is
 * a floor, and so is a page that a notification has opened. See "Where Back leads" in
 * `src/navigation/README.md`.
 */
export const isFloor = (route: Route) => isCallPage(route) || isOnTop(route);

/**
 * The lowest index to which the last of these pages may go back. Going further down would close a page in use: a
 * call, or the page below one that a notification has opened. -1 means that any page will do.
 */
export const lowestWayBack = (routes: Route[]) =>
  Math.max(routes.findLastIndex(isCallPage), routes.findLastIndex(isOnTop) - 1);
