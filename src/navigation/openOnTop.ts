import {
  CommonActions,
  StackActions,
  type NavigationState,
  type PartialState,
  type Route,
} from '@react-navigation/native';
import type { RouteName, RouteParams } from '@/foundation/routes';
import { navigationRef } from './navigationRef';

type State = NavigationState | PartialState<NavigationState>;

const shownIn = (state: State) => state.routes[state.index ?? 0] as Route<string> & { state?: State };

/** The outermost of the mounted navigators that has the route. */
function holderOf(name: RouteName, navigators: NavigationState[]): NavigationState | undefined {
  if (navigators.length === 0) return undefined;
  const inner = navigators.flatMap(({ routes }) =>
    routes.flatMap(({ state }) => (state?.stale === false ? [state] : [])),
  );
  return navigators.find(({ routeNames }) => routeNames.includes(name)) ?? holderOf(name, inner);
}

/** Whether the page is in view already, such as the appointment that a push is about. */
function isShown(name: RouteName, params?: object) {
  const { screen = name, params: own = params } = (params ?? {}) as { screen?: RouteName; params?: object };
  const shown = navigationRef.getCurrentRoute();
  const has = (shown?.params ?? {}) as Record<string, unknown>;
  return (
    shown?.name === screen && Object.entries(own ?? {}).every(([key, value]) => `${has[key]}` === `${value}`)
  );
}

/**
 * For requests from outside, such as pushes and links. The page lies on top of whatever its stack holds, and
 * nothing is taken away; `returningTo` leads back to the tab that was in view. Says whether this user has the page.
 */
export function openOnTop<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const holder = root && holderOf(name, [root]);
  if (!holder) return false;
  if (isShown(name, params)) return true;
  if (holder.type !== 'stack') {
    navigationRef.dispatch({ ...CommonActions.navigate(name, params), target: holder.key });
    return true;
  }
  const tabs = shownIn(root).state;
  const home = tabs?.routes.find(({ state }) => state?.key === holder.key);
  const shown = tabs && shownIn(tabs);
  const isElsewhere = home && shown && home.name !== shown.name;
  const opened = isElsewhere ? { ...params, returningTo: shown.name } : params;
  navigationRef.dispatch({ ...StackActions.push(name, opened), target: holder.key });
  // A push into a tab does not show the tab.
  if (isElsewhere) navigationRef.dispatch({ ...CommonActions.navigate(home.name), target: tabs.key });
  return true;
}
