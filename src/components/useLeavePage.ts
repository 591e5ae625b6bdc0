import { CommonActions, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import type { Navigation, RouteName } from '@/foundation/routes';

/**
 * The way for a page to close itself, as after a save. It goes out of its stack wherever it lies by now: what has been
 * opened over it stays, and the user moves only if it was in view. The pages between it and `home` go with it; where
 * there is no such page below, it takes the place of this one.
 */
export function useLeavePage(home?: RouteName, params?: object) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();

  function actionIn(routes: { key: string; name: string }[]) {
    const place = routes.findIndex((route) => route.key === key);
    const below = routes.slice(0, Math.max(place, 0)).findLastIndex(({ name }) => name === home);
    if (below >= 0) return StackActions.pop(place - below);
    if (home) return StackActions.replace(home, params);
    return place === 0 ? CommonActions.goBack() : StackActions.pop();
  }

  return () => {
    const { key: target, routes } = navigation.getState();
    navigation.dispatch({ ...actionIn(routes), source: key, target });
  };
}
