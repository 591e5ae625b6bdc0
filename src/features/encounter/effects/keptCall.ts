import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { setIsLoggedInTrue } from '@/features/accounts/state/sessionActions';
import { parseJson } from '@/foundation/format/parseJson';
import type { Handlers } from '@/foundation/request';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { noteJoinedCall } from '../state/joinedCall';

type Joined = ReturnType<typeof noteJoinedCall>;

/** Stores the call on the phone, so that there is a way back after a restart of the app. */
function* keep({ payload }: Joined): SagaIterator {
  yield call(deviceStorage.set, 'joinedCall', JSON.stringify(payload));
}

function* restore(): SagaIterator {
  const payload = parseJson<Joined['payload']>(yield call(deviceStorage.get, 'joinedCall'));
  if (payload?.appointmentId) yield put(noteJoinedCall(payload));
}

export const keptCall: Handlers = [
  { types: [noteJoinedCall.type], work: keep, latest: true },
  { types: [setIsLoggedInTrue.type], work: restore, latest: true },
];
