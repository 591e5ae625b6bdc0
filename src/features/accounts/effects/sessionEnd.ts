import { buffers, eventChannel, type EventChannel, type SagaIterator } from 'redux-saga';
import { call, delay, put, select, take } from 'redux-saga/effects';
import { ApiResponseClient, Endpoints, statusOf, type ErrorRecord } from '@/foundation/api';
import { isUnreadable } from '@/foundation/api/sendWrite';
import { tokenRefusals } from '@/foundation/api/tokenRefusals';
import { now } from '@/foundation/clock';
import { parseJson } from '@/foundation/format/parseJson';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import type { AccountClaims } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { endSession, setIsLoggedInTrue } from '../state/sessionActions';

const MINUTE_MS = 60_000;
const PAUSE_MS = 5000;
const MOST_TRIES = 12;

const sessionIn = ({ LoginReducer }: RootState) => LoginReducer;

type Verdict = 'refused' | 'fine' | 'unknown';

/** A new password ends the sessions of all other phones. The server says so of one's own profile, too. */
function askForProfile(role: RootState['LoginReducer']['userRole']): Promise<Verdict> {
  const isDoctor = role === 'ROLE_DOCTOR';
  const url = isDoctor ? Endpoints.FETCH_DOCTOR_PROFILE_URL : Endpoints.FETCH_PATIENT_PROFILE_URL;
  return ApiResponseClient.getRequestData(url).then(
    () => 'fine',
    (failure: ErrorRecord) => {
      // A web page comes from a gateway, which knows nothing of sessions.
      if (!failure.response || isUnreadable(failure.response)) return 'unknown';
      return statusOf(failure) === 401 ? 'refused' : 'fine';
    },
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
      if (!isLoggedIn) continue;
      let verdict: Verdict = yield call(askForProfile, userRole);
      for (let tries = 1; verdict === 'unknown' && tries < MOST_TRIES; tries++) {
        yield delay(PAUSE_MS);
        verdict = yield call(askForProfile, userRole);
      }
      if (verdict === 'refused') yield put(endSession());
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
