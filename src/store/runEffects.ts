import type { SagaIterator, Task } from 'redux-saga';
import { all, call, cancel, fork, take } from 'redux-saga/effects';

export type HandlerGroup = () => SagaIterator;

/** One group's error, should one ever get out, ends neither the other groups nor its own service. */
function* supervised(group: HandlerGroup): SagaIterator {
  for (;;) {
    try {
      yield call(group);
      return;
    } catch (error) {
      console.error('A handler group failed and is started again:', error);
    }
  }
}

function* startAll(groups: HandlerGroup[]): SagaIterator {
  yield all(groups.map((group) => fork(supervised, group)));
}

/** Starts the session's groups afresh at each `endOfSession`, so that no late answer reaches the next user. */
export function* runEffects(
  lasting: HandlerGroup[],
  perSession: HandlerGroup[],
  endOfSession: string,
): SagaIterator {
  yield fork(startAll, lasting);
  for (;;) {
    const session: Task = yield fork(startAll, perSession);
    yield take(endOfSession);
    yield cancel(session);
  }
}
