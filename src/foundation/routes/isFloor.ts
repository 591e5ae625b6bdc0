interface Route {
  key: string;
  name: string;
}

const openedOnTop = new Set<string>();

/** The page came from outside, as by a push. */
export const markOnTop = (routeKey: string) => void openedOnTop.add(routeKey);

export const isCall = ({ name }: Pick<Route, 'name'>) => name === 'Encounter';

/** Whether what lies below this page is in use, and out of reach for what lies above it. */
export const isFloor = (route: Route) => isCall(route) || openedOnTop.has(route.key);
