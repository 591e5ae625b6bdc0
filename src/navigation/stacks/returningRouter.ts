import {
  StackActions,
  type NavigationAction,
  type NavigationState,
  type Router,
} from '@react-navigation/native';
import { isCall, isFloor } from '@/foundation/routes';

/**
 * Asking a stack for a route that it already holds goes back to that entry, unless that lies below a floor. There is
 * one first page, and the way to it ends nothing but a call: a tab that is pressed again stops there.
 */
export const returningRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const call = state.routes.findLastIndex(isCall);
    if (action.type === 'POP_TO_TOP' && call > 0 && call < state.index)
      return original.getStateForAction(
        state,
        { ...action, ...StackActions.pop(state.index - call) },
        options,
      );
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    const asked = (action.payload as { name: string }).name;
    const place = state.routes.findLastIndex(({ name }) => name === asked);
    const pop = place >= (place === 0 ? call : state.routes.findLastIndex(isFloor));
    return original.getStateForAction(state, { ...action, payload: { ...action.payload, pop } }, options);
  },
});
