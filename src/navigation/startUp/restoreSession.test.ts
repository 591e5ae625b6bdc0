import { logoutUserSuccess } from '@/features/accounts/state/sessionActions';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { restoreSession } from './restoreSession';

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

const HOUR_S = 3600;
const saying = (hours: number) =>
  new Response('{}', {
    status: 500,
    headers: { date: new Date(Date.now() + hours * HOUR_S * 1000).toUTCString() },
  });

test.each<[string, number | undefined, () => Response | Promise<Response>, boolean]>([
  ['has not passed', 1, () => json({}, 500), true],
  ['seems to have passed, and the server takes the token', -1, () => json({ id: 1 }), true],
  ['has passed, and the server refuses the token', -1, () => json({}, 401), false],
  ['has passed, and the server says so in another way', -1, () => json({}, 403), false],
  ['has passed, and nobody answers', -1, () => Promise.reject(new TypeError('Failed to fetch')), false],
  ['is not named, and nobody answers', undefined, () => json({}, 500), false],
  // Last, since the clock stays corrected.
  ['seems to have passed by a clock that the answer sets right', -1, () => saying(-5), true],
])('a stored session whose end %s', async (_, hoursLeft, answer, isRestored) => {
  const exp = hoursLeft && Date.now() / 1000 + hoursLeft * HOUR_S;
  await deviceStorage.set('accountInfo', JSON.stringify({ sub: '1', auth: 'ROLE_PATIENT', exp }));
  await sessionToken.set('token');
  fakeServer(answer);
  const store = createStore();
  await restoreSession(store.dispatch);
  const { isLoggedIn } = store.getState().LoginReducer;
  // Ends what watches over the session.
  store.dispatch(logoutUserSuccess());
  expect(isLoggedIn).toBe(isRestored);
});
