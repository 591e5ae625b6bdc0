import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, put, select, take } from 'redux-saga/effects';
import { perform, type handle, type Handler } from '@/foundation/request';
import type { RootState } from '@/store/rootReducer';
import { profileWriteEnded, profileWriteQueued } from './profileWrites';

const running = (state: RootState) => state.ProfileWritesReducer.queue[0];

/**
 * Runs the writes to a user's own profile one after the other. An update sends the whole record. If the picture,
 * the specialities or the phone number were changed meanwhile, it would write the old ones back.
 */
export const inTurn = <Request extends UnknownAction>(
  type: string,
  work: (action: Request) => SagaIterator,
): Handler => ({
  types: [type],
  *work(action) {
    const write = { type, payload: action.payload };
    yield put(profileWriteQueued(write));
    try {
      while ((yield select(running)) !== write) yield take(profileWriteEnded.type);
      yield call(work, action as Request);
    } finally {
      yield put(profileWriteEnded(write));
    }
  },
});

/** Takes the place of `handle` for another feature's write to the profile. Name the profile in its `changes`. */
export const handleInTurn = <Payload, Data>(
  ...[write, followUps]: Parameters<typeof handle<Payload, Data>>
) => inTurn(write.types.request, (action) => perform(write, action, followUps));
