import { buffers, eventChannel, type EventChannel, type SagaIterator } from 'redux-saga';
import { call, delay, put, select, take } from 'redux-saga/effects';
import { ApiResponseClient, Endpoints, statusOf } from '@/foundation/api';
import { tokenRefusals } from '@/foundation/api/tokenRefusals';
import { now } from '@/foundation/clock';
import { parseJson } from '@/foundation/format/parseJson';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import type { AccountClaims } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { endSession, setIsLoggedInTrue } from '../state/sessionActions';

const MINUTE_MS = 60_000;

const sessionIn = ({ LoginReducer }: RootState) => LoginReducer;

/** A new password ends the sessions of all other phones. The server says so of one's own profile, too. */
async function isProfileRefused(role: RootState['LoginReducer']['userRole']) {
  const isDoctor = role === 'ROLE_DOCTOR';
  const url = isDoctor ? Endpoints.FETCH_DOCTOR_PROFILE_URL : Endpoints.FETCH_PATIENT_PROFILE_URL;
  return ApiResponseClient.getRequestData(url).then(
    () => false,
    (failure) => statusOf(failure) === 401,
  );
}

/** A refused token alone is an ordinary failure: some pages are not for everybody. */
export function* endRefusedSession(): SagaIterator {
  const refusals: EventChannel<true> = yield call(() =>
    eventChannel<true>((emit) => tokenRefusals.listen(() => emit(true)), buffers.sliding(1)),
  );
  try {
    for (;;) {
      yield take(refusals);
      const { isLoggedIn, userRole }: RootState['LoginReducer'] = yield select(sessionIn);
      if (isLoggedIn && (yield call(isProfileRefused, userRole))) yield put(endSession());
    }
  } finally {
    refusals.close();
  }
}

/** The start-up looks at the session's end as well; an app can stay open for longer. */
export function* endExpiredSession(): SagaIterator {
  while (!(yield select(sessionIn)).isLoggedIn) yield take(setIsLoggedInTrue.type);
  const account = parseJson<AccountClaims>(yield call(deviceStorage.get, 'accountInfo'));
  // A token without an end is the server's to refuse.
  if (!account?.exp) return;
  // By the clock: a phone's timers stop in a pocket.
  while (account.exp * 1000 > now()) yield delay(MINUTE_MS);
  yield put(endSession());
}
