import type { EventArg, NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';

/** By the pages that were opened from outside over another tab: that tab. */
const openedFrom = new Map<string, string>();

export const rememberTab = (routeKey: string, tab: string) => void openedFrom.set(routeKey, tab);
/** Once the user has chosen a tab himself, Back stays in it. */
export const forgetTabs = () => openedFrom.clear();

interface Screen {
  route: RouteProp<ParamListBase>;
  navigation: NavigationProp<ParamListBase>;
}

/** Back leads from such a page to the tab over which it was opened. */
export const returnToTab = ({ route, navigation }: Screen) => ({
  beforeRemove({ data: { action } }: EventArg<'beforeRemove', true, { action: { type: string } }>) {
    const tab = openedFrom.get(route.key);
    openedFrom.delete(route.key);
    const isBack = action.type === 'GO_BACK' || action.type === 'POP';
    // Once this page is gone: until then the tab's own stack is the one that acts.
    if (tab && isBack && navigation.isFocused()) queueMicrotask(() => navigation.getParent()?.navigate(tab));
  },
});
