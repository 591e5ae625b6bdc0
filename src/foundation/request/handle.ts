import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, put, takeEvery, takeLatest } from 'redux-saga/effects';
import { notSignedIn } from './notSignedIn';
import type { Operation } from './operation';

/** The follow-ups of a success. Should they fail, the operation has still succeeded. */
type Then<Payload, Data> = (data: Data, payload: Payload) => SagaIterator;

function* perform<Payload, Data>(
  operation: Operation<Payload, Data>,
  then: Then<Payload, Data> | undefined,
  action: UnknownAction,
): SagaIterator {
  if (action.type !== operation.types.request) return;
  const payload = action.payload as Payload;
  let data: Data | typeof notSignedIn;
  try {
    data = yield call(operation.run, payload);
  } catch (thrown) {
    yield put(operation.failure(thrown));
    return;
  }
  if (data === notSignedIn) {
    yield put(operation.toggle());
    return;
  }
  yield put(operation.success(data));
  try {
    if (then) yield call(then, data, payload);
  } catch (error) {
    console.error(`After ${operation.types.success}:`, error);
  }
}

/** For writes: every request gets its run and its outcome. */
export function* handle<Payload, Data>(
  operation: Operation<Payload, Data>,
  then?: Then<Payload, Data>,
): SagaIterator {
  yield takeEvery(operation.types.request, (action: UnknownAction) => perform(operation, then, action));
}

/** For reads that replace what is held: a new request, or the reset, drops the answer still on its way. */
export function* handleLatest<Payload, Data>(
  operation: Operation<Payload, Data>,
  then?: Then<Payload, Data>,
): SagaIterator {
  yield takeLatest([operation.types.request, operation.types.reset], (action: UnknownAction) =>
    perform(operation, then, action),
  );
}
