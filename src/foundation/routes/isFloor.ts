interface Route {
  key: string;
  name: string;
}

const openedOnTop = new Set<string>();

/** The page came from outside, as by a push. */
export const markOnTop = (routeKey: string) => void openedOnTop.add(routeKey);

export const isCallPage = ({ name }: Pick<Route, 'name'>) => name === 'Encounter';
export const isOnTop = ({ key }: Pick<Route, 'key'>) => openedOnTop.has(key);

/** Whether what lies below this page is in use, and out of reach for what lies above it. */
export const isFloor = (route: Route) => isCallPage(route) || isOnTop(route);

/** The lowest place to which the last of these pages can go back: a call stays, and so does what a push has covered. */
export const lowestWayBack = (routes: Route[]) =>
  Math.max(routes.findLastIndex(isCallPage), routes.findLastIndex(isOnTop) - 1);
