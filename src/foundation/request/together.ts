import type { SagaIterator } from 'redux-saga';
import { all, call } from 'redux-saga/effects';

/** The group of these watchers. */
export const together = (...watchers: (() => SagaIterator)[]) =>
  function* (): SagaIterator {
    yield all(watchers.map((watcher) => call(watcher)));
  };
