/*
 * Signs people in by phone and password or by a social provider's token, and links their devices
 * to accounts for push messages. Both ways of signing in end in the same step, which issues a
 * session token for the person. A social sign-in can also create the patient when the e-mail
 * address is unknown. Logging out undoes the device link and then ends the session.
 */
import type { AccountClaims, LoginResponse } from '@/records';
import { sessionTokenOf, signedIn } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource } from '../http/resource';
import { isPassword } from '../model/passwords';
import { asTyped, newAccount, newPatient, personByEmail, personByPhone } from '../model/people';
import { newId, type Person, type State } from '../model/State';
import { invalid, Refusal } from '../refusals';
import { patientProfileView } from '../views/profiles';

export const sessions = resource({
  'POST /api/authenticate': 'anybody',
  'POST /api/socialLogin': 'anybody',
  'POST /api/device': 'signed in',
  'POST /api/logout': 'signed in',
});

/**
 * The claims carry the account's id, as text, and not the id of the patient or doctor. How long
 * the session lasts is read from the account.
 */
function openSession(state: State, person: Person): LoginResponse {
  const claims: Pick<AccountClaims, 'sub' | 'auth'> = { sub: String(person.account.id), auth: person.role };
  return { id_token: state.sessions.issue(person, person.account.sessionLife, claims) };
}

sessions.post('/api/authenticate', async (c) => {
  const body = await input.jsonBody(c);
  const password = input.text(body.password);
  const person = personByPhone(c.var.state, input.text(body.username));
  // An unknown phone number and a wrong password get the same answer, so it does not tell which of
  // them failed.
  if (!person || !isPassword(password, person.account.passwordHash)) {
    throw new Refusal('unauthorized', {
      en: 'The phone number or the password is wrong.',
      ar: 'رقم الهاتف أو كلمة المرور غير صحيحة.',
    });
  }
  return c.json(openSession(c.var.state, person));
});

sessions.post('/api/socialLogin', async (c) => {
  const { state } = c.var;
  const body = await input.jsonBody(c);
  const langKey = input.language(body.language);
  // Set before the token is looked at, so that the rest of this request works with the language
  // just sent.
  c.set('language', langKey);
  const proved = state.socialTokens.subjectOf(input.text(body.access_token));
  if (!proved) {
    throw new Refusal('unauthorized', {
      en: 'The provider did not confirm this account.',
      ar: 'لم يؤكد مزوّد الخدمة هذا الحساب.',
    });
  }
  const { email, ...name } = proved;
  const known = personByEmail(state, email);
  // A known address signs in whatever foRegistration says, so asking to register twice makes no
  // second account.
  if (known) return c.json<LoginResponse>({ ...openSession(state, known), register: false });
  // Only the JSON value true creates an account. The text 'true' or a missing field leads to the
  // refusal.
  if (body.foRegistration !== true) {
    throw invalid(
      'No account has this e-mail address. Please register first.',
      'لا يوجد حساب بهذا البريد الإلكتروني. الرجاء التسجيل أولًا.',
    );
  }
  const account = newAccount(newId(state), { email, langKey });
  const patient = newPatient(newId(state), { account, name: asTyped(name) });
  state.patients.push(patient);
  return c.json<LoginResponse>({
    ...openSession(state, patient),
    register: true,
    patient: patientProfileView(c, patient),
  });
});

sessions.post('/api/device', async (c) => {
  const { account } = signedIn(c);
  const body = await input.jsonBody(c);
  const pushToken = input.optional(body.token, input.text);
  if (!pushToken) throw invalid();
  // The push token is the key, so a device that changes hands moves to the account that registered
  // it last.
  c.var.state.devices.set(pushToken, account.id);
  return c.json(DONE);
});

sessions.post('/api/logout', async (c) => {
  const { state } = c.var;
  const { account } = signedIn(c);
  const body = await input.jsonBody(c);
  const pushToken = input.optional(body.fcmDeviceToken, input.text);
  // The link is removed only while it still points to this account. If someone else has since
  // signed in on the device, theirs must stay.
  if (pushToken && state.devices.get(pushToken) === account.id) state.devices.delete(pushToken);
  state.sessions.end(sessionTokenOf(c));
  return c.json(DONE);
});
