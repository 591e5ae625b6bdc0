import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { isFloor } from '@/foundation/routes';

/** Asking a stack for a route that it already holds goes back to that entry, unless that lies below a floor. */
export const returningRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    const asked = (action.payload as { name: string }).name;
    const place = state.routes.findLastIndex(({ name }) => name === asked);
    const pop = place >= state.routes.findLastIndex(isFloor);
    return original.getStateForAction(state, { ...action, payload: { ...action.payload, pop } }, options);
  },
});
