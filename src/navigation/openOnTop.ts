import { CommonActions, StackActions, type NavigationState } from '@react-navigation/native';
import { markOnTop, type RouteName, type RouteParams } from '@/foundation/routes';
import { navigationRef } from './navigationRef';
import { rememberTab } from './stacks/returnToTab';

/** The state of the navigator inside a route, or nothing while that is not mounted. */
const inside = (route?: NavigationState['routes'][number]) =>
  route?.state?.stale === false ? route.state : undefined;

/** Whether the page is in view already, such as the appointment that a notification is about. */
function isShown(name: RouteName, params?: object) {
  const { screen = name, params: own = params } = (params ?? {}) as { screen?: RouteName; params?: object };
  const shown = navigationRef.getCurrentRoute();
  const has = (shown?.params ?? {}) as Record<string, unknown>;
  return (
    shown?.name === screen && Object.entries(own ?? {}).every(([key, value]) => `${has[key]}` === `${value}`)
  );
}

/**
 * Opens a page for a request from outside the screens, such as a tapped notification or a link. The page goes
 * on top of its tab's stack, so that none is closed, and Back leads to the tab that was in view. Returns
 * whether this user has the page. README.md beside this file tells all the rules of going back.
 */
export function openOnTop<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const dashboard = root?.routes[root.index];
  const tabs = inside(dashboard);
  if (!tabs) return false;
  const shown = tabs.routes[tabs.index]!;
  const tabsNow = () =>
    inside(navigationRef.getRootState()!.routes.find(({ key }) => key === dashboard!.key))!;

  /** Shows a tab. Back will return to the tab that was in view, instead of the first one as by default. */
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
  const ownTab = tabs.routes.find((tab) => inside(tab)?.routeNames.includes(name));
  const stack = inside(ownTab);
  if (!ownTab || !stack) return false;
  if (isShown(name, params)) {
    // The same parameters, set anew, make an appointment's page read its record again.
    navigationRef.dispatch(CommonActions.setParams({ ...navigationRef.getCurrentRoute()?.params }));
    return true;
  }
  // If the tab is at its first page, and that is the page asked for, we need no second copy of it.
  const isThere = stack.routes.length === 1 && stack.routes[0]!.name === name && !params;
  if (!isThere) navigationRef.dispatch({ ...StackActions.push(name, params), target: stack.key });
  // Adding a page to another tab's stack does not yet show that tab.
  showTab(ownTab.name);
  const opened = inside(tabsNow().routes.find(({ key }) => key === ownTab.key))?.routes.at(-1);
  if (isThere || !opened) return true;
  markOnTop(opened.key);
  if (ownTab !== shown) rememberTab(opened.key, shown.name);
  return true;
}
