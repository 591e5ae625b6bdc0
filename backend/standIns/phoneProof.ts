/** Plays the service that proves a phone number. No SMS is sent: the code is always the same. */
import type { PhoneProof, PhoneProofHandle } from '@/records';
import { SMS_CODE } from '../demoAccounts';
import * as input from '../http/input';
import { resource } from '../http/resource';
import { MINUTE } from '../model/time';
import { invalid } from '../refusals';

export const phoneProof = resource();

const LIFE = 10 * MINUTE;

// The number is tied to the handle here, and the confirm request gets it back from there. So the
// caller sends only the handle and the code the second time.
phoneProof.post('/dev/phone/start', async (c) => {
  const phoneNumber = input.phoneNumber((await input.jsonBody(c)).phoneNumber);
  return c.json<PhoneProofHandle>({ verificationId: c.var.state.sentCodes.issue(phoneNumber, LIFE) });
});

phoneProof.post('/dev/phone/confirm', async (c) => {
  const { sentCodes, phoneProofs } = c.var.state;
  const body = await input.jsonBody(c);
  const phoneNumber = sentCodes.subjectOf(input.text(body.verificationId));
  if (!phoneNumber) {
    throw invalid(
      'The code has expired. Please ask for a new one.',
      'انتهت صلاحية الرمز. الرجاء طلب رمز جديد.',
    );
  }
  // Checked after the lookup, so an expired handle is reported as expired even when the code is
  // wrong as well.
  if (body.code !== SMS_CODE) throw invalid('The code is wrong.', 'الرمز غير صحيح.');
  // The proof gets ten minutes of its own, counted from the confirmation.
  return c.json<PhoneProof>({ idToken: phoneProofs.issue(phoneNumber, LIFE, { phone_number: phoneNumber }) });
});
