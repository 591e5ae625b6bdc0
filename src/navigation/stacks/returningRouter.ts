import {
  StackActions,
  type NavigationAction,
  type NavigationState,
  type Router,
} from '@react-navigation/native';
import { isAskedFor, isCallPage, lowestWayBack } from '@/foundation/routes';

/**
 * Asking a stack for a page that it already holds goes back to it, unless that closes what a push has covered. There is one first page, and only a covered call stops the way to it, also that of a tab pressed again.
 */
export const returningRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const { routes, index } = state;
    const coveredCall = routes.slice(0, index).findLastIndex(isCallPage);
    if (action.type === 'POP_TO_TOP' && coveredCall > 0)
      return original.getStateForAction(
        state,
        { ...action, ...StackActions.pop(index - coveredCall) },
        options,
      );
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    const asked = action.payload as { name: string; params?: object };
    const place = routes.findLastIndex((page) => isAskedFor(page, asked));
    if (place < 0 || place < (place === 0 ? coveredCall : lowestWayBack(routes)))
      return original.getStateForAction(state, { ...action, type: 'PUSH' }, options);
    const upToIt = { ...state, routes: routes.slice(0, place + 1), index: place };
    return original.getStateForAction(upToIt, action, options);
  },
});
