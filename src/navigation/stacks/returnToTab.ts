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
  beforeRemove({ data: { action } }: EventArg<'beforeRemove', true, { action: { type: string } }>) {
    const tab = openedFrom.get(route.key);
    openedFrom.delete(route.key);
    const isBack = action.type === 'GO_BACK' || action.type === 'POP';
    // We wait until the page is gone: when this event comes, its stack is still busy closing it.
    if (tab && isBack && navigation.isFocused()) queueMicrotask(() => navigation.getParent()?.navigate(tab));
  },
});
