import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import type { Navigation, RouteName } from '@/foundation/routes';

interface Options {
  /** Of `home`. */
  params?: object;
  /** The pages that led here have done their work, too: all but the stack's first. */
  toFirst?: boolean;
}

/**
 * The way for a page to close itself, as after a save. It goes out of its stack wherever it lies by now: what has
 * been opened over it stays, and the user moves only if this page was in view. `home` stands in for a stack's only page.
 */
export function useLeavePage(home: RouteName, { params, toFirst }: Options = {}) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  return () => {
    const { key: target, routes } = navigation.getState();
    const place = routes.findIndex((route) => route.key === key);
    const leaving = place === 0 ? StackActions.replace(home, params) : StackActions.pop(toFirst ? place : 1);
    navigation.dispatch({ ...leaving, source: key, target });
  };
}
