import { buffers, eventChannel, type EventChannel, type SagaIterator } from 'redux-saga';
import { call, delay, put, select, take } from 'redux-saga/effects';
import { tokenRefusals } from '@/foundation/api/tokenRefusals';
import { now } from '@/foundation/clock';
import { parseJson } from '@/foundation/format/parseJson';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import type { AccountClaims } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { endSession, setIsLoggedInTrue } from '../state/sessionActions';
import { letSessionGo } from '../state/sessionHolds';
import { sessionVerdict, type Verdict } from '../state/sessionVerdict';

const MINUTE_MS = 60_000;
const PAUSE_MS = 5000;
const MOST_TRIES = 12;
const SECOND_LOOK_MS = 10_000;

const sessionIn = ({ LoginReducer }: RootState) => LoginReducer;

const isHeld = ({ SessionHoldsReducer }: RootState) => SessionHoldsReducer.holds > 0;

function* findVerdict(): SagaIterator<Verdict> {
  const { userRole }: RootState['LoginReducer'] = yield select(sessionIn);
  let verdict: Verdict = yield call(sessionVerdict, userRole);
  for (let tries = 1; verdict === 'unknown' && tries < MOST_TRIES; tries++) {
    yield delay(PAUSE_MS);
    verdict = yield call(sessionVerdict, userRole);
  }
  return verdict;
}

/**
 * Signs out a user whose session the server refuses. One refused request does not prove that the session is
 * over, since the user may lack the right to it. So we ask for his own profile, too.
 */
export function* endRefusedSession(): SagaIterator {
  const refusals: EventChannel<true> = yield call(() =>
    eventChannel<true>((emit) => tokenRefusals.listen(() => emit(true)), buffers.sliding(1)),
  );
  try {
    for (;;) {
      yield take(refusals);
      if (!(yield select(sessionIn)).isLoggedIn || (yield call(findVerdict)) !== 'refused') continue;
      // A server in trouble can refuse everybody for a moment, so we ask again.
      yield delay(SECOND_LOOK_MS);
      while (yield select(isHeld)) yield take(letSessionGo.type);
      if ((yield call(findVerdict)) === 'refused') yield put(endSession());
    }
  } finally {
    refusals.close();
  }
}

/** Signs out a user whose token runs out while the app is open. The start-up checks it as well, but only once. */
export function* endExpiredSession(): SagaIterator {
  while (!(yield select(sessionIn)).isLoggedIn) yield take(setIsLoggedInTrue.type);
  const account = parseJson<AccountClaims>(yield call(deviceStorage.get, 'accountInfo'));
  // A token without an end lasts until the server refuses it: see `endRefusedSession`.
  if (!account?.exp) return;
  const isOver = () => account.exp * 1000 <= now();
  for (;;) {
    // One long timer would stop while the phone sleeps, so we look at the clock each minute. The clock can be wrong,
    // but any answer of the server corrects it: so we ask, and then look again.
    const verdict: Verdict | false = isOver() && (yield call(sessionVerdict, account.auth));
    if (verdict === 'failed' && isOver() && !(yield select(isHeld))) yield put(endSession());
    yield delay(MINUTE_MS);
  }
}
