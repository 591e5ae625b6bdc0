import type { Action } from 'redux';
import { keepDraft, type Drafts } from '@/foundation/forms/DraftsReducer';
import { tokenRefusals } from '@/foundation/api/tokenRefusals';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { socialSignIn } from '@/platform/socialSignIn';
import { storage } from '@/platform/storage';
import type { RegisterRequest } from '@/records';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { sent } from '@/testing/sent';
import { settle } from '@/testing/settle';
import { endSession, logoutUser, setIsLoggedInTrue } from '../state/sessionActions';
import { holdSession, letSessionGo } from '../state/sessionHolds';
import { register as registerByPhone, signInByPhone, signInByProvider } from '../state/signIn';

jest.mock('@/platform/socialSignIn', () => ({ socialSignIn: { forgetGoogleAccount: jest.fn() } }));
jest.spyOn(console, 'warn').mockImplementation(() => {});

const tokenOf = (auth: string) => `head.${btoa(JSON.stringify({ auth, exp: 4e9 }))}.signature`;
const PATIENT_TOKEN = tokenOf('ROLE_PATIENT');
const PROFILE = { id: 11, user: { id: 101 } };
const credentials = { phoneNumber: '+218910000001', password: 'a password' };
const registration = (affiliateCode = '') =>
  registerByPhone.request({ user: { user: credentials, affiliateCode } as RegisterRequest });

type Answers = Partial<Record<'register' | 'signIn' | 'profile' | 'logout', () => Response>>;
const refused = (status: number, message: string) => () => json({ error: 'refused', message }, status);
function unreachable(): never {
  throw new TypeError('Failed to fetch');
}

function start(answers: Answers = {}) {
  const requests = fakeServer((url) => {
    const { register, signIn, profile, logout } = answers;
    if (/authenticate|socialLogin/.test(url)) return signIn?.() ?? json({ id_token: PATIENT_TOKEN });
    if (/profile/i.test(url)) return profile?.() ?? json(PROFILE);
    return (url.includes('register') ? register : logout)?.() ?? json({});
  });
  const store = createStore();
  return {
    store,
    session: () => store.getState().LoginReducer,
    sentTo: (path: string) => requests.filter(({ url }) => url.includes(path)),
    async run(...actions: { type: string }[]) {
      const outcomes = actions.map((action) => sent(store, action));
      await settle();
      return outcomes.at(-1);
    },
  };
}

const kept = async () => {
  const keys = ['accountInfo', 'profile', 'deviceToken'] as const;
  return (await Promise.all([sessionToken.get(), ...keys.map(deviceStorage.get)])).filter(Boolean);
};

test('a sign-in stores the session, and a sign-out removes it even without a connection', async () => {
  const { run, session, sentTo, store } = start({ logout: unreachable });
  await run(signInByPhone.request({ user: { ...credentials, rememberMe: false } }));
  expect(JSON.parse(String(sentTo('authenticate')[0]?.body))).toEqual({
    username: '+218910000001',
    password: 'a password',
    rememberMe: false,
    version: '1.4.0',
    platform: 'ios',
  });
  expect(session()).toMatchObject({ isLoggedIn: true, userRole: 'ROLE_PATIENT', loading: false });
  expect(store.getState().PatientProfileReducer.patientProfile).toEqual(PROFILE);
  expect(await kept()).toEqual([
    PATIENT_TOKEN,
    '{"auth":"ROLE_PATIENT","exp":4000000000}',
    JSON.stringify(PROFILE),
    'push-token',
  ]);

  await run(logoutUser());
  expect(sentTo('logout')[0]?.headers.Authorization).toBe(`Bearer ${PATIENT_TOKEN}`);
  expect(session()).toMatchObject({ isLoggedIn: false, userRole: null });
  expect(store.getState().PatientProfileReducer.patientProfile).toBeNull();
  expect(await kept()).toEqual([]);
});

test.each([
  [
    { channelName: 'presence-21', appointmentId: 7 },
    { user_type: 'patient', appointmentId: 7, status: 'declined' },
  ],
  [{ channel_name: 'presence-21' }, { user_type: 'doctor' }],
])('a sign-out first leaves the instant room that the phone has stored as %j', async (room, farewell) => {
  const { run, sentTo } = start();
  await run(signInByPhone.request({ user: credentials }));
  const keys = ['isSubbed', 'removeRoomTime', 'isSubbedDate'] as const;
  for (const key of keys) await deviceStorage.set(key, JSON.stringify(room));

  await run(logoutUser());
  const [leaving, ending] = sentTo('/').slice(-2);
  expect([leaving?.url, ending?.url]).toEqual([
    expect.stringContaining('leaveRoom'),
    expect.stringContaining('logout'),
  ]);
  expect(leaving?.headers.Authorization).toBe(`Bearer ${PATIENT_TOKEN}`);
  expect(JSON.parse(String(leaving?.body))).toMatchObject({
    channel_name: 'presence-21',
    id: 11,
    ...farewell,
  });
  expect((await Promise.all(keys.map(deviceStorage.get))).filter(Boolean)).toEqual([]);
});

test.each<[string, Answers, boolean?]>([
  ['a wrong password', { signIn: refused(401, 'Wrong') }],
  ['an answer without a token', { signIn: () => json({}) }],
  ['an unknown role', { signIn: () => json({ id_token: tokenOf('ROLE_ADMIN') }) }],
  ['a profile that cannot be read', { profile: unreachable }],
  ['an empty profile', { profile: () => json({}) }],
  ['a profile of null', { profile: () => json(null) }],
  ['a full disk', {}, true],
])('a sign-in that fails because of %s leaves nothing behind', async (_, answers, isDiskFull = false) => {
  const { run, session, sentTo } = start(answers);
  if (isDiskFull) jest.mocked(storage.set).mockRejectedValueOnce(new Error('Full'));
  const outcome = await run(signInByPhone.request({ user: credentials }));
  expect(outcome).toMatchObject(isDiskFull ? { failure: expect.stringContaining('space') } : { ok: false });
  expect(session()).toMatchObject({ isLoggedIn: false, userRole: null, loading: false });
  expect(await kept()).toEqual([]);
  expect(sentTo('device')).toEqual([]);
  expect(console.warn).toHaveBeenLastCalledWith(expect.stringMatching(/^login error login: \S/));
});

test.each(['ROLE_PATIENT', 'ROLE_DOCTOR'])(
  'a %s whom a social sign-in has just registered is signed in even without a patient record in the answer',
  async (role) => {
    const { run, session } = start({ signIn: () => json({ id_token: tokenOf(role), register: true }) });
    await run(
      signInByProvider.request({ data: { access_token: 'token', provider: 'facebook', language: 'en' } }),
    );
    expect(session()).toMatchObject({ isLoggedIn: true, userRole: role });
    expect(socialSignIn.forgetGoogleAccount).toHaveBeenCalled();
  },
);

test.each([
  ['', ''],
  ['A&B', '?affiliateCode=A%26B&platform=2'],
])('two presses with the affiliate code "%s" make one account', async (code, query) => {
  const { run, session, sentTo } = start();
  await run(registration(code), registration(code));
  expect(sentTo('register').map(({ url }) => url.split('/register')[1])).toEqual([query]);
  expect(sentTo('authenticate')[0]?.body).not.toContain('rememberMe');
  expect(session().isLoggedIn).toBe(true);
});

test.each<[string, Answers['signIn'], object]>([
  ['signs in when an earlier try made the account', undefined, { ok: true }],
  [
    'is reported when the account belongs to somebody else',
    refused(401, 'Wrong'),
    { ok: false, failure: { response: { data: { message: 'Taken' } } } },
  ],
])('a refused registration %s', async (_, signIn, outcome) => {
  const { run } = start({ register: refused(400, 'Taken'), signIn });
  expect(await run(registration())).toMatchObject(outcome);
});

test.each<[string, (() => Response)[], boolean]>([
  ['ends if the profile is refused, too', [refused(401, 'No')], false],
  ['continues if the profile is refused for a moment only', [refused(401, 'No'), () => json(PROFILE)], true],
  ['continues if the profile is answered', [() => json(PROFILE)], true],
  ['continues if the profile fails otherwise', [refused(500, 'Down')], true],
])(
  "after a refused token the app asks for the user's own profile, and the session %s",
  async (_, profiles, goesOn) => {
    const answers: Answers = {};
    const { run, session, store } = start(answers);
    await run(signInByPhone.request({ user: { ...credentials, rememberMe: false } }));
    jest.useFakeTimers();
    answers.profile = () => (profiles.length > 1 ? profiles.shift()! : profiles[0]!)();
    store.dispatch(holdSession());
    tokenRefusals.tell();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(session().isLoggedIn).toBe(true);
    store.dispatch(letSessionGo());
    await jest.advanceTimersByTimeAsync(0);
    expect(session().isLoggedIn).toBe(goesOn);
    jest.useRealTimers();
    store.dispatch(logoutUser());
  },
);

const NOTE = { value: 'Take 5 mg', over: '' };
const DAY_MS = 24 * 3_600_000;

test.each<[string, { as?: number; typed?: Drafts; days?: number; ends?: Action }, Drafts]>([
  ['its owner after the app was killed', {}, { 'diagnosis 7': NOTE }],
  ['its owner after the server has ended the session', { ends: endSession() }, { 'diagnosis 7': NOTE }],
  ['nobody after a sign-out by hand', { ends: logoutUser() }, {}],
  ['nobody but its owner', { as: 102, ends: endSession() }, {}],
  ['nobody after a month', { days: 31 }, {}],
  [
    'nobody once it is saved, or changed back to the stored text',
    { typed: { 'diagnosis 7': { value: '', over: '' } } },
    {},
  ],
  [
    'its owner, and so is what its form had sent, but not that a save was running',
    { typed: { a: 'Rest', 'sent a': ['Rest'], 'sent b': ['Old'], 'saving a': true } },
    { a: 'Rest', 'sent a': ['Rest'] },
  ],
  [
    'its owner, but for a text that is too long for the keychain',
    { typed: { a: 'long '.repeat(30_000), b: 'Rest' } },
    { b: 'Rest' },
  ],
])('what was typed is kept for %s', async (_, { as = 101, typed, days = 0, ends }, found) => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  const open = async (id: number) => {
    const { store } = start();
    await deviceStorage.set('profile', JSON.stringify({ user: { id } }));
    store.dispatch(setIsLoggedInTrue());
    await jest.advanceTimersByTimeAsync(0);
    return store;
  };
  const first = await open(101);
  for (const [key, value] of Object.entries(typed ?? { 'diagnosis 7': NOTE }))
    first.dispatch(keepDraft({ key, value }));
  if (ends) first.dispatch(ends);
  await jest.advanceTimersByTimeAsync(1000);
  jest.setSystemTime(Date.now() + days * DAY_MS);
  const next = await open(as);
  expect(next.getState().DraftsReducer).toEqual(found);
  next.dispatch(logoutUser());
  await jest.advanceTimersByTimeAsync(0);
  jest.useRealTimers();
});
