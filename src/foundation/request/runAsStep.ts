import type { Action } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import type { Outcome, Sender } from './handle';

interface StepOperation<Args extends unknown[], Data> {
  request: (...args: Args) => Action;
  /** Only there to type the outcome. */
  success: (data: Data) => Action;
}

/** Sends an operation from within another's routine. Gives the data of that very request, or throws its failure. */
export function* runAsStep<Args extends unknown[], Data>(
  { request }: StepOperation<Args, Data>,
  ...args: Args
): SagaIterator<Data> {
  let onEnd!: Sender<Data>['onEnd'];
  const ended = new Promise<Outcome<Data> | undefined>((resolve) => (onEnd = resolve));
  yield put({ ...request(...args), meta: { onEnd } satisfies Sender<Data> });
  const outcome: Outcome<Data> | undefined = yield call(() => ended);
  if (outcome?.ok) return outcome.data;
  throw outcome ? outcome.failure : new Error('The request was dropped');
}
