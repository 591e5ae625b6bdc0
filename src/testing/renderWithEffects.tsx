/*
 * Joins a Redux store, the saga handlers and a provider, so that hooks can be tested with their
 * requests. The sagas belong to the store and not to a rendered hook, so an answer still gets
 * through after its screen has unmounted.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore, type Reducer } from 'redux';
import createSagaMiddleware from 'redux-saga';
import type { Handlers } from '@/foundation/request';
import { runEffects } from '@/store/runEffects';

/** A store of this reducer and these handlers alone. Each hook that `openScreen` renders stands for a screen. */
export function renderWithEffects<State>(reducer: Reducer<State>, ...handlers: Handlers) {
  const effects = createSagaMiddleware();
  const store = legacy_createStore(reducer, applyMiddleware(effects));
  // Must follow the creation of the store: redux-saga throws if `run` is called before the
  // middleware is applied.
  effects.run(runEffects, [], handlers, 'SIGNED_OUT');
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const openScreen = <Result, Props>(hook: (props: Props) => Result, initialProps?: Props) =>
    renderHook(hook, { wrapper, initialProps });
  return { store, openScreen };
}
