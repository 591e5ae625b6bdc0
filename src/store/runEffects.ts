import type { Action, UnknownAction } from 'redux';
import type { SagaIterator, Task } from 'redux-saga';
import { all, call, cancel, fork, join, take } from 'redux-saga/effects';
import type { Handler, Handlers } from '@/foundation/request';

/** Starts a saga again if it throws, so that its error ends neither its own work nor the other sagas. */
function* supervised(saga: () => SagaIterator): SagaIterator {
  for (;;) {
    try {
      yield call(saga);
      return;
    } catch (error) {
      console.error('A saga failed and is started again:', error);
    }
  }
}

function* run(handler: Handler, action: UnknownAction, before?: Task): SagaIterator {
  try {
    if (before) yield join(before);
    yield call([handler, handler.work], action);
  } catch (error) {
    console.error(`The handler of ${action.type} failed:`, error);
  }
}

/** Looks each action up in one table. A saga for each type would cost the start, and each action, far more time. */
function* answerBy(table: Map<string, Handler[]>): SagaIterator {
  const runs = new Map<Handler, Task>();
  for (;;) {
    const action: UnknownAction = yield take(({ type }: Action) => table.has(type));
    for (const handler of table.get(action.type)!) {
      const last = runs.get(handler);
      const running = last?.isRunning() ? last : undefined;
      if (handler.meanwhile && running) {
        handler.meanwhile(action);
        continue;
      }
      if (handler.latest && running) yield cancel(running);
      // A run that has ended is not passed on, or each would hold the one before it,
      // and no action would leave memory.
      runs.set(handler, yield fork(run, handler, action, handler.queued ? running : undefined));
    }
  }
}

export function* startAll(handlers: Handlers): SagaIterator {
  const table = new Map<string, Handler[]>();
  const sagas = [];
  for (const handler of handlers) {
    if (typeof handler === 'function') sagas.push(handler);
    else for (const type of handler.types) table.set(type, [...(table.get(type) ?? []), handler]);
  }
  yield all([fork(answerBy, table), ...sagas.map((saga) => fork(supervised, saga))]);
}

/** Starts the session's handlers afresh at each `endOfSession`, so that no late answer reaches the next user. */
export function* runEffects(lasting: Handlers, perSession: Handlers, endOfSession: string): SagaIterator {
  yield fork(startAll, lasting);
  for (;;) {
    const session: Task = yield fork(startAll, perSession);
    yield take(endOfSession);
    yield cancel(session);
  }
}
