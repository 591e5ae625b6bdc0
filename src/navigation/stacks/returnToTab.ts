import type { EventArg, NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';

/** Where a page was opened from outside, over another tab, Back leads there. */
export const returnToTab = ({
  route,
  navigation,
}: {
  route: RouteProp<ParamListBase>;
  navigation: NavigationProp<ParamListBase>;
}) => ({
  beforeRemove({ data: { action } }: EventArg<'beforeRemove', true, { action: { type: string } }>) {
    const { returningTo } = (route.params ?? {}) as { returningTo?: string };
    const isBack = action.type === 'GO_BACK' || action.type === 'POP';
    // Once this page is gone: until then the tab's own stack is the one that acts.
    if (returningTo && isBack) queueMicrotask(() => navigation.getParent()?.navigate(returningTo));
  },
});
