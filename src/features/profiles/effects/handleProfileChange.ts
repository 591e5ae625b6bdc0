import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { perform, type Held, type Operation, type Outcome } from '@/foundation/request';
import type { Profile } from '@/records';
import type { OwnProfile } from '../state/ownProfile';
import { profileWritten } from '../state/profileWrites';
import { inTurn } from '../state/inTurn';

/**
 * Handles a write that ends by reading the profile again. If that read fails, the held profile counts as outdated, and
 * `without` takes out of it what the write has removed.
 */
export const handleProfileChange = <Own extends Profile, Payload>(
  { read, heldIn }: OwnProfile<Own>,
  change: Operation<Payload, Own | null>,
  without?: (held: Own, payload: Payload) => Own,
) =>
  inTurn(change.types.request, function* (action: UnknownAction): SagaIterator {
    const outcome: Outcome<Own | null> | undefined = yield call(() => perform(change, action));
    if (outcome?.ok) yield put(profileWritten());
    if (outcome?.ok && outcome.data) return yield put(read.success(outcome.data));

    const { data: held }: Held<Own> = yield select(heldIn);
    if (outcome?.ok && held && without) yield put(read.success(without(held, action.payload as Payload)));
    // Even a failed write may have saved a part, and a refusal may mean that another device has changed the profile.
    yield put(read.outdated());
  });
