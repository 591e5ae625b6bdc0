import { CommonActions, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { isAskedFor, lowestWayBack, type Navigation, type RouteName } from '@/foundation/routes';

/** Tells a page's own closing from the user's Back. */
export const isOwnLeave = ({ payload }: { payload?: object }) =>
  !!(payload as { isOwnLeave?: boolean } | undefined)?.isOwnLeave;

/**
 * Returns a function that closes this page, for example after a save. Pages opened over it stay, and the user
 * moves only if this page was in view. With `home`, the pages below close too, down to the nearest one of that
 * name. If there is none, `home` opens in place of this page. But a call, or a page that a push has covered, is
 * never closed: if one of these comes first, only this page closes.
 */
export function useLeavePage(home?: RouteName, params?: object) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();

  function actionIn(routes: { key: string; name: string; params?: object }[]) {
    const place = routes.findIndex((route) => route.key === key);
    const upToHere = routes.slice(0, place + 1);
    const lowest = lowestWayBack(upToHere);
    const isHome = (page: (typeof routes)[number]) => !!home && isAskedFor(page, { name: home, params });
    const below = upToHere.findLastIndex((page, other) => other < place && isHome(page));
    if (below >= 0 && below >= lowest) return StackActions.pop(place - below);
    if (home && lowest < 0) return StackActions.replace(home, params);
    return place === 0 ? CommonActions.goBack() : StackActions.pop();
  }

  return () => {
    const { key: target, routes } = navigation.getState();
    const action = actionIn(routes);
    const payload = { ...(action as { payload?: object }).payload, isOwnLeave: true };
    navigation.dispatch({ ...action, payload, source: key, target } as typeof action);
  };
}
