import {
  StackActions,
  type NavigationAction,
  type NavigationState,
  type Router,
} from '@react-navigation/native';
import { isCall, lowestWayBack } from '@/foundation/routes';

/**
 * Asking a stack for a route that it already holds goes back to that entry, unless that closes what a push has
 * covered. There is one first page, and only a covered call stops the way to it, also that of a tab pressed again.
 */
export const returningRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const { routes, index } = state;
    const coveredCall = routes.slice(0, index).findLastIndex(isCall);
    if (action.type === 'POP_TO_TOP' && coveredCall > 0)
      return original.getStateForAction(
        state,
        { ...action, ...StackActions.pop(index - coveredCall) },
        options,
      );
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    const asked = (action.payload as { name: string }).name;
    const place = routes.findLastIndex(({ name }) => name === asked);
    const pop = place >= (place === 0 ? coveredCall : lowestWayBack(routes));
    return original.getStateForAction(state, { ...action, payload: { ...action.payload, pop } }, options);
  },
});
