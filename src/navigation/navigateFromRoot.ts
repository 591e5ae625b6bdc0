import { CommonActions, type NavigationState } from '@react-navigation/native';
import type { RouteName, RouteParams } from '@/foundation/routes';
import { navigationRef } from './navigationRef';

/** The outermost of the mounted navigators that has the route. */
function holderOf(name: RouteName, navigators: NavigationState[]): NavigationState | undefined {
  if (navigators.length === 0) return undefined;
  const inner = navigators.flatMap(({ routes }) =>
    routes.flatMap(({ state }) => (state?.stale === false ? [state] : [])),
  );
  return navigators.find(({ routeNames }) => routeNames.includes(name)) ?? holderOf(name, inner);
}

/**
 * For pushes and links. The container's own `navigate` starts at the page on show, where the same name can
 * mean another route: "Appointments" is a stack, and inside that stack its list.
 */
export function navigateFromRoot<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const holder = root && holderOf(name, [root]);
  if (holder) navigationRef.dispatch({ ...CommonActions.navigate(name, params), target: holder.key });
}
