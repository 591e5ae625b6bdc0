import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/** Asking a stack for a route that it already holds goes back to that entry instead of adding a copy. */
export const returningRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
      options,
    ),
});
