interface Route {
  key: string;
  name: string;
}

const openedOnTop = new Set<string>();

/** The page came from outside, as by a push. */
export const markOnTop = (routeKey: string) => void openedOnTop.add(routeKey);

export const isCall = ({ name }: Pick<Route, 'name'>) => name === 'Encounter';
export const isOnTop = ({ key }: Pick<Route, 'key'>) => openedOnTop.has(key);

/** Whether what lies below this page is in use, and out of reach for what lies above it. */
export const isFloor = (route: Route) => isCall(route) || isOnTop(route);

/** The lowest place to which the last of these pages can go back: a call stays, and so does what a push has covered. */
export const lowestWayBack = (routes: Route[]) =>
  Math.max(routes.findLastIndex(isCall), routes.findLastIndex(isOnTop) - 1);
