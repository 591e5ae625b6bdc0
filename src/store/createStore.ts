/*
 * Builds the Redux store with its saga middleware, gives price formatting access to the state,
 * then starts the effects.
 */
import { applyMiddleware, compose, legacy_createStore, type UnknownAction } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { LOGOUT_USER_SUCCESS } from '@/features/accounts/state/LoginActionTypes';
import { readPricesFrom } from '@/foundation/format/PriceUtils';
import { priceSettingOf } from './priceSettingOf';
import { lastingHandlers, sessionHandlers } from './handlers';
import { rootReducer, type RootState } from './rootReducer';
import { runEffects } from './runEffects';

/**
 * With undefined as the state the slices return to their initial values, while the sign-out action
 * still reaches them.
 */
const forgettingAtSignOut = (state: RootState | undefined, action: UnknownAction) =>
  rootReducer(action.type === LOGOUT_USER_SUCCESS ? undefined : state, action);

// A debugging tool sees every action, passwords included: development builds only.
const tools = globalThis as { __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: typeof compose };
const composeEnhancers = (__DEV__ && tools.__REDUX_DEVTOOLS_EXTENSION_COMPOSE__) || compose;

export function createStore() {
  const effects = createSagaMiddleware();
  const store = legacy_createStore(forgettingAtSignOut, composeEnhancers(applyMiddleware(effects)));
  // Passing a function lets each call see the state of that moment.
  readPricesFrom(() => priceSettingOf(store.getState()));
  // redux-saga throws if a saga runs before its middleware is mounted, so this must follow the
  // store's creation.
  effects.run(runEffects, lastingHandlers, sessionHandlers, LOGOUT_USER_SUCCESS);
  return store;
}
