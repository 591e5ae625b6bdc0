import {
  StackActions,
  type NavigationAction,
  type NavigationState,
  type Router,
} from '@react-navigation/native';
import { isAskedFor, isCallPage, lowestWayBack } from '@/foundation/routes';

/**
 * Changes what a stack does when somebody asks for a page that it already holds: it goes back to that page and closes
 * those above it. By itself it would open a second copy.
 *
 * We do open a second copy if going back would close a page in use: a call, or the page that was in view when
 * a notification opened another one. For the stack's first page, such as the home page, only a call counts,
 * and only if another page covers it. Pressing the tab that is already open also leads to the first page, or
 * to a covered call above it.
 *
 * README.md in `src/navigation` shows where this stands among the rules of going back, and what to check at an upgrade.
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
    // Without the pages above it, the page is the current one, and `navigate` only gives it the new parameters.
    const upToIt = { ...state, routes: routes.slice(0, place + 1), index: place };
    return original.getStateForAction(upToIt, action, options);
  },
});
