/*
 * Runs the account endpoints against a test server: signing in and out, registering, resetting and
 * changing a password, changing a phone number, and social sign-in. Each test starts its own
 * server, so changes to accounts and sessions do not reach the next one. Within a test the order
 * matters, because proofs and sessions are used up or expire as it goes on.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { jwtDecode } from 'jwt-decode';
import type { AccountClaims, LoginResponse, PatientProfile, SocialAccount } from '@/records';
import { demoAccounts } from '../demoAccounts';
import { MINUTE } from '../model/time';
import { AMAL, YOUSEF } from '../seeds/seedPatients';
import { testServer, type TestServer } from '../testing/testServer';

const { phone: AMALS_NUMBER, password: AMALS_PASSWORD } = demoAccounts.patient;
const NEW_NUMBER = '+218915550000';
const SIGN_IN = 'POST /api/authenticate?role=ROLE_USER';
const PROFILE = 'GET /api/patient/profile/';
const REGISTER = 'POST /api/patient/register';
const RESET = 'POST /api/account/reset_password/finish?key=phoneNumber';
const CHANGE_NUMBER = 'PUT /api/account/changePhoneNumber/';

/**
 * Returns the token itself, which a request can carry in `as` just as it can carry a seeded
 * person's id.
 */
const signIn = async ({ answer }: TestServer, username: string, password: string) =>
  (await answer<LoginResponse>(SIGN_IN, { body: { username, password } })).id_token;

/**
 * Asks for the doctor's role on purpose: the account must still come out as a patient's. The birth
 * date is a leap day that exists.
 */
const registration = (phoneNumber: string, phoneAuthToken: string, password = 'long enough') => ({
  body: {
    user: { phoneNumber, phoneAuthToken, password, langKey: 'ar', authorities: ['ROLE_DOCTOR'] },
    firstName: 'Salma',
    lastName: 'Rayes',
    gender: 'F',
    dateOfBirth: '29-02-1996',
  },
});

test('a wrong password and an unknown number get one and the same answer', async (t) => {
  const { refusal } = testServer(t);
  // The whole refusals are compared, so that neither the status nor the sentence tells whether a
  // number has an account.
  assert.deepEqual(
    await refusal(401, SIGN_IN, { body: { username: AMALS_NUMBER, password: 'guess' } }),
    await refusal(401, SIGN_IN, { body: { username: NEW_NUMBER, password: AMALS_PASSWORD } }),
  );
});

test('a session ends when its time is up, and signing out ends no other session', async (t) => {
  const server = testServer(t);
  const short = await signIn(server, '+218910000005', AMALS_PASSWORD);
  const { sub, auth, iat, exp } = jwtDecode<AccountClaims>(short);
  // This account's sessions last 60 seconds, which keeps the wait short. The claims count in
  // seconds, while MINUTE is in milliseconds.
  assert.deepEqual([sub, auth, exp - iat], ['104', 'ROLE_PATIENT', 60]);
  await server.answer(PROFILE, { as: short });
  server.wait(MINUTE);
  // Exactly one minute has passed, so a session is already over at the moment it expires.
  await server.refusal(401, PROFILE, { as: short });

  const second = await signIn(server, AMALS_NUMBER, AMALS_PASSWORD);
  await server.answer('POST /api/logout', { as: second, body: { os: 'ios', fcmDeviceToken: null } });
  await server.refusal(401, PROFILE, { as: second });
  // The same patient's other session must survive the sign-out above.
  await server.answer(PROFILE, { as: AMAL });
});

test('registering needs a fresh proof of an unused phone number, and always makes a patient', async (t) => {
  const server = testServer(t);
  const { answer, refusal, proofOf } = server;
  const isFree = () => answer('POST /api/user/validate', { body: { phoneNumber: NEW_NUMBER } });
  // Must be made before the wait, which makes it ten minutes old, and the good proof after it.
  const stale = await proofOf(NEW_NUMBER);
  server.wait(10 * MINUTE);
  const proof = await proofOf(NEW_NUMBER);
  // Starts a verification that is never confirmed, so that its id can be tried below in place of a
  // proof.
  const { verificationId } = await answer<{ verificationId: string }>('POST /dev/phone/start', {
    body: { phoneNumber: NEW_NUMBER },
  });
  await refusal(400, 'POST /dev/phone/confirm', { body: { verificationId, code: '654321' } });
  // Each entry spoils one thing: an expired proof, an unconfirmed verification, a number other
  // than the proved one, a password that is too short, and a number that already has an account.
  for (const refused of [
    registration(NEW_NUMBER, stale),
    registration(NEW_NUMBER, verificationId),
    registration('+218915550001', proof),
    registration(NEW_NUMBER, proof, 'short'),
    registration(AMALS_NUMBER, await proofOf(AMALS_NUMBER)),
  ]) {
    await refusal(400, REGISTER, refused);
  }
  // The number is still free after all the refusals. The same proof then registers it, which shows
  // that a refused attempt does not use the proof up.
  assert.deepEqual(await isFree(), { phoneNumberUniqueness: true });

  await answer(REGISTER, registration(NEW_NUMBER, proof));
  assert.deepEqual(await isFree(), { phoneNumberUniqueness: false });
  // Searches the stored patients as text, so a password kept as it was typed would be found in
  // whatever field it stood.
  assert.doesNotMatch(JSON.stringify(server.state.patients), /long enough|patient-demo/);
  const { user } = await answer<PatientProfile>(PROFILE, {
    as: await signIn(server, NEW_NUMBER, 'long enough'),
  });
  assert.deepEqual([user.balance, user.langKey], [0, 'ar']);
  // The number now has an account and the password is long enough, so only the spent proof can be
  // the reason for the refusal.
  const body = { phoneAuthToken: proof, resetPhoneNumber: NEW_NUMBER, newPassword: 'used twice' };
  await refusal(400, RESET, { body });
});

test('the proof of a phone number resets its password once, and ends earlier sessions', async (t) => {
  const server = testServer(t);
  const reset = { resetPhoneNumber: AMALS_NUMBER, newPassword: 'a new password' };
  // This proof is valid but confirms another number.
  await server.refusal(400, RESET, { body: { ...reset, phoneAuthToken: await server.proofOf(NEW_NUMBER) } });
  const body = { ...reset, phoneAuthToken: await server.proofOf(AMALS_NUMBER) };
  await server.answer(RESET, { body });
  await server.refusal(400, RESET, { body });
  // The reset ends this patient's earlier session and leaves the other patient's alone.
  await server.refusal(401, PROFILE, { as: AMAL });
  await server.answer(PROFILE, { as: YOUSEF });
  await signIn(server, AMALS_NUMBER, reset.newPassword);
});

test('changing a password needs the old one, and changing a number needs a proof that works once', async (t) => {
  const server = testServer(t);
  const { answer, refusal, proofOf } = server;
  const change = (oldPassword: string) => ({
    as: AMAL,
    body: { userId: 101, oldPassword, newPassword: 'a new password' },
  });
  await refusal(400, 'POST /api/account/change_password', change('guess'));
  await answer('POST /api/account/change_password', change(AMALS_PASSWORD));

  // 409 and not 400: the proof is good, but the number belongs to somebody else.
  await refusal(409, CHANGE_NUMBER, { as: YOUSEF, body: await proofOf(AMALS_NUMBER) });
  const proof = await proofOf(NEW_NUMBER);
  await answer(CHANGE_NUMBER, { as: AMAL, body: proof });
  await refusal(400, CHANGE_NUMBER, { as: AMAL, body: proof });
  // Both changes hold together: the new number signs in with the new password.
  await signIn(server, NEW_NUMBER, 'a new password');
});

test('a social account signs in where it is known, registers where it is new, and can be refused', async (t) => {
  const { answer, refusal } = testServer(t);
  const offered = await answer<SocialAccount[]>('GET /dev/social/accounts?provider=google');
  const as = (name: string, foRegistration = false) => {
    const access_token = offered.find(({ firstName }) => firstName === name)?.token;
    return { body: { access_token, provider: 'google', language: 'en', foRegistration } };
  };
  const SOCIAL = 'POST /api/socialLogin';
  // Asking to register does not create a second account where one is known; it signs in to account
  // 101.
  const known = await answer<LoginResponse>(SOCIAL, as('Amal', true));
  assert.deepEqual([known.register, jwtDecode(known.id_token).sub], [false, '101']);

  // An unknown account is refused unless registration is asked for. Then it registers without a
  // phone number, and the same request afterwards merely signs in.
  await refusal(400, SOCIAL, as('Rania'));
  const { register, patient } = await answer<LoginResponse>(SOCIAL, as('Rania', true));
  assert.deepEqual([register, patient?.lastName, patient?.user.phoneNumber], [true, 'Haddad', null]);
  assert.equal((await answer<LoginResponse>(SOCIAL, as('Rania', true))).register, false);

  await refusal(401, SOCIAL, as('Yousef'));
  await refusal(401, SOCIAL, as('Yousef', true));
});
