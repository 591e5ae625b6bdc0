import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore, type Reducer } from 'redux';
import createSagaMiddleware, { type Saga } from 'redux-saga';

/** A store of these slices and watchers alone. Each hook that is rendered over it stands for a screen. */
export function renderWithEffects<State>(reducer: Reducer<State>, ...watchers: Saga[]) {
  const effects = createSagaMiddleware();
  const store = legacy_createStore(reducer, applyMiddleware(effects));
  watchers.forEach((watcher) => effects.run(watcher));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const openScreen = <Result, Props>(hook: (props: Props) => Result, initialProps?: Props) =>
    renderHook(hook, { wrapper, initialProps });
  return { store, openScreen };
}
