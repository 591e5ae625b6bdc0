import type { EventArg, NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';

/** The tab to return to from each page that was opened over another tab, by the page's key. */
const openedFrom = new Map<string, string>();

export const rememberTab = (routeKey: string, tab: string) => void openedFrom.set(routeKey, tab);
/** Called when the user presses a tab: he has chosen it himself, so Back stays in it from now on. */
export const forgetTabs = () => openedFrom.clear();

interface Screen {
  route: RouteProp<ParamListBase>;
  navigation: NavigationProp<ParamListBase>;
}

/** When Back closes a page that was opened over another tab, this shows that tab again. */
export const returnToTab = ({ route, navigation }: Screen) => ({
  beforeRemove(event: EventArg<'beforeRemove', true, { action: { type: string } }>) {
    const { type } = event.data.action;
    const isBack = (type === 'GO_BACK' || type === 'POP') && navigation.isFocused();
    // A moment later the page is gone, unless it has kept itself open, as a page with steps does.
    queueMicrotask(() => {
      if (event.defaultPrevented) return;
      const tab = openedFrom.get(route.key);
      openedFrom.delete(route.key);
      if (tab && isBack) navigation.getParent()?.navigate(tab);
    });
  },
});
