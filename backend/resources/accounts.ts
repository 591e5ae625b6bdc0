/*
 * Handles registration and the changes to an account's password and phone number. Register, reset
 * and number change rest on a phone proof, while the password change rests on the old password.
 * Each handler awaits its body first and then runs without a pause through its checks, its change
 * and, where there is one, the end of the proof. A refusal thus leaves both the account and the
 * proof as they were.
 */
import type { PreRegisterValidateResult } from '@/records';
import { signedIn } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource } from '../http/resource';
import { hashPassword, isPassword } from '../model/passwords';
import {
  asTyped,
  newAccount,
  newPatient,
  personByEmail,
  personByPhone,
  PHONE_TAKEN,
  requireFreeNumber,
} from '../model/people';
import { newId, type State } from '../model/State';
import { invalid, notFound, Refusal } from '../refusals';

export const accounts = resource({
  'POST /api/user/validate': 'anybody',
  'POST /api/patient/register': 'anybody',
  'POST /api/account/reset_password/finish': 'anybody',
  'POST /api/account/change_password': 'signed in',
  'PUT /api/account/changePhoneNumber': 'signed in',
});

/** The phone number that a proof confirms. End the proof only when the request has succeeded. */
function provedNumber(state: State, proof: string, claimed?: string) {
  const number = state.phoneProofs.subjectOf(proof);
  // With no claim the number is compared with itself, so any confirmed number passes. With a
  // claim, both must be the same text.
  if (number && (claimed ?? number) === number) return number;
  throw invalid(
    'The phone number is not confirmed. Please ask for a new code.',
    'لم يتم تأكيد رقم الهاتف. الرجاء طلب رمز جديد.',
  );
}

accounts.post('/api/user/validate', async (c) => {
  const body = await input.jsonBody(c);
  const phoneNumber = input.optional(body.phoneNumber, input.text);
  const email = input.optional(body.email, input.text);
  if (!phoneNumber && !email) throw invalid();
  // A question that was not asked stays undefined, and JSON leaves it out of the answer.
  return c.json<PreRegisterValidateResult>({
    phoneNumberUniqueness: phoneNumber ? !personByPhone(c.var.state, phoneNumber) : undefined,
    emailUniqueness: email ? !personByEmail(c.var.state, email) : undefined,
  });
});

accounts.post('/api/patient/register', async (c) => {
  const { state } = c.var;
  const body = await input.jsonBody(c);
  const user = input.record(body.user);
  const langKey = input.language(user.langKey);
  // Set before the remaining fields are read, so that the chosen language is already known if one
  // of them is refused.
  c.set('language', langKey);
  const personal = {
    name: asTyped({ firstName: input.name(body.firstName), lastName: input.name(body.lastName) }),
    gender: input.gender(body.gender),
    dateOfBirth: input.birthDate(body.dateOfBirth),
  };
  const password = input.newPassword(user.password);
  const phoneNumber = input.phoneNumber(user.phoneNumber);
  const proof = input.text(user.phoneAuthToken);
  // Answers 400 here, where requireFreeNumber would answer 409 with the same sentence.
  if (personByPhone(state, phoneNumber)) throw new Refusal('invalid', PHONE_TAKEN);
  provedNumber(state, proof, phoneNumber);

  // Two separate ids: one for the account and one for the patient who holds it.
  const account = newAccount(newId(state), { phoneNumber, langKey, passwordHash: hashPassword(password) });
  state.patients.push(newPatient(newId(state), { account, ...personal }));
  state.phoneProofs.end(proof);
  return c.json(DONE);
});

accounts.post('/api/account/change_password', async (c) => {
  const { account } = signedIn(c);
  const body = await input.jsonBody(c);
  const password = input.newPassword(body.newPassword);
  // The id in the body cannot select another account: it must be the caller's own.
  if (input.wholeNumber(body.userId) !== account.id) throw notFound();
  // Also false for an account without a password hash, so such an account cannot gain a password
  // here.
  if (!isPassword(input.text(body.oldPassword), account.passwordHash)) {
    throw invalid('The old password is wrong.', 'كلمة المرور القديمة غير صحيحة.');
  }
  account.passwordHash = hashPassword(password);
  return c.json(DONE);
});

accounts.post('/api/account/reset_password/finish', async (c) => {
  const { state } = c.var;
  const body = await input.jsonBody(c);
  const password = input.newPassword(body.newPassword);
  const proof = input.text(body.phoneAuthToken);
  // The proof is checked before the search, so a caller without one does not learn whether the
  // number has an account.
  const person = personByPhone(state, provedNumber(state, proof, input.phoneNumber(body.resetPhoneNumber)));
  if (!person) throw invalid('No account has this phone number.', 'لا يوجد حساب برقم الهاتف هذا.');

  person.account.passwordHash = hashPassword(password);
  state.sessions.endAllOf(person);
  state.phoneProofs.end(proof);
  return c.json(DONE);
});

accounts.put('/api/account/changePhoneNumber', async (c) => {
  const { state } = c.var;
  const person = signedIn(c);
  // The body is the bare proof, not JSON.
  const proof = await c.req.text();
  const phoneNumber = provedNumber(state, proof);
  // Passes if the number is already the caller's own.
  requireFreeNumber(state, phoneNumber, person);

  person.account.phoneNumber = phoneNumber;
  state.phoneProofs.end(proof);
  return c.json(DONE);
});
