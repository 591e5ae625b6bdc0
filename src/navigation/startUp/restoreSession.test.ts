/*
 * Runs `restoreSession` with a stored account, a stored token and a fake server, and checks
 * whether the store ends up signed in. The cases vary two things: how far the session's end lies
 * from now, and what the server answers.
 */
import { logoutUserSuccess } from '@/features/accounts/state/sessionActions';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { restoreSession } from './restoreSession';

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

const HOUR_S = 3600;
/**
 * A status of 500 neither accepts nor refuses the session, so what counts is the `date`. With -5
 * the server's time is five hours back, and a session that ended an hour ago by the phone still
 * has four hours left.
 */
const saying = (hours: number) =>
  new Response('{}', {
    status: 500,
    headers: { date: new Date(Date.now() + hours * HOUR_S * 1000).toUTCString() },
  });

test.each<[string, number | undefined, () => Response | Promise<Response>, boolean]>([
  ['is restored while it lasts', 1, () => json({}, 500), true],
  ['is restored if it seems to be over but the server accepts the token', -1, () => json({ id: 1 }), true],
  ['is not restored if it is over and the server refuses the token', -1, () => json({}, 401), false],
  ['is not restored if it is over and the server answers 403', -1, () => json({}, 403), false],
  [
    'is not restored if it is over and nobody answers',
    -1,
    () => Promise.reject(new TypeError('Failed to fetch')),
    false,
  ],
  ['is not restored if it names no end and the server fails', undefined, () => json({}, 500), false],
  // This case comes last, because the clock stays corrected.
  ["is restored if only the phone's clock was wrong, which the server corrects", -1, () => saying(-5), true],
])('a stored session %s', async (_, hoursLeft, answer, isRestored) => {
  // `exp` is in seconds, as `isOver` multiplies it by 1000. An undefined `hoursLeft` stays
  // undefined, `JSON.stringify` drops the field, and the comparison with NaN then counts the end
  // as passed.
  const exp = hoursLeft && Date.now() / 1000 + hoursLeft * HOUR_S;
  await deviceStorage.set('accountInfo', JSON.stringify({ sub: '1', auth: 'ROLE_PATIENT', exp }));
  // Without a token, `restoreSession` would sign out before it looked at the session's end.
  await sessionToken.set('token');
  fakeServer(answer);
  const store = createStore();
  await restoreSession(store.dispatch);
  const { isLoggedIn } = store.getState().LoginReducer;
  // Otherwise the timer that watches over the session would go on.
  store.dispatch(logoutUserSuccess());
  expect(isLoggedIn).toBe(isRestored);
});
