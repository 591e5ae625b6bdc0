import { CommonActions, StackActions, type NavigationState } from '@react-navigation/native';
import { markOnTop, type RouteName, type RouteParams } from '@/foundation/routes';
import { navigationRef } from './navigationRef';
import { rememberTab } from './stacks/returnToTab';

/** The navigator inside a route, once it is mounted. */
const inside = (route?: NavigationState['routes'][number]) =>
  route?.state?.stale === false ? route.state : undefined;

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
 * For requests from outside, such as pushes and links. The page comes to lie on top of its tab's stack, and nothing
 * is taken away; Back leads to the tab that was in view. Says whether this user has the page.
 */
export function openOnTop<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const dashboard = root?.routes[root.index];
  const tabs = inside(dashboard);
  if (!tabs) return false;
  const shown = tabs.routes[tabs.index]!;
  const tabsNow = () =>
    inside(navigationRef.getRootState()!.routes.find(({ key }) => key === dashboard!.key))!;

  /** Back leads from there to the tab that was in view, and not to the first one. */
  function showTab(tab: string) {
    if (tab === shown.name) return;
    navigationRef.dispatch({ ...CommonActions.navigate(tab), target: tabs!.key });
    const now = tabsNow();
    const history = [shown.key, now.routes[now.index]!.key].map((key) => ({ type: 'route', key }));
    navigationRef.dispatch({ ...CommonActions.reset({ ...now, history }), target: tabs!.key });
  }

  if (tabs.routeNames.includes(name)) {
    showTab(name);
    return true;
  }
  const home = tabs.routes.find((tab) => inside(tab)?.routeNames.includes(name));
  const stack = inside(home);
  if (!home || !stack) return false;
  if (isShown(name, params)) {
    // Parameters that come anew have the page read its record again.
    navigationRef.dispatch(CommonActions.setParams({ ...navigationRef.getCurrentRoute()?.params }));
    return true;
  }
  // The tab's own first page needs no copy.
  const isThere = stack.routes.length === 1 && stack.routes[0]!.name === name && !params;
  if (!isThere) navigationRef.dispatch({ ...StackActions.push(name, params), target: stack.key });
  // A push into another tab does not show it.
  showTab(home.name);
  const opened = inside(tabsNow().routes.find(({ key }) => key === home.key))?.routes.at(-1);
  if (isThere || !opened) return true;
  markOnTop(opened.key);
  if (home !== shown) rememberTab(opened.key, shown.name);
  return true;
}
