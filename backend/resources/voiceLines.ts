/*
 * Lends voice lines to doctors for an hour at a time. A loan is two fields on the line, the
 * borrower and the end time, which lending sets and giving back clears.
 */
import type { HtiNumber } from '@/records';
import { signedInDoctor } from '../http/caller';
import { DONE, resource } from '../http/resource';
import { HOUR } from '../model/time';
import { found, Refusal } from '../refusals';

export const voiceLines = resource({
  'GET /api/hti/getAvailableNumber': 'doctor',
  'PUT /api/hti/setAvailableNumberAgain': 'doctor',
});

/** After this time a line is free again, since an app that ends during a call never gives it back. */
const LONGEST_LOAN = HOUR;

voiceLines.get('/api/hti/getAvailableNumber', (c) => {
  const doctor = signedInDoctor(c);
  const now = Date.now();
  const lines = c.var.state.voiceLines;
  // A doctor's own line comes first, so asking again renews the hour instead of taking a second
  // line. Otherwise any line whose time is up will do, and a returned one has 0.
  const line =
    lines.find(({ lentTo }) => lentTo === doctor.id) ?? lines.find((free) => free.lentUntil <= now);
  if (!line)
    throw new Refusal('invalid', { en: 'All lines are in use.', ar: 'جميع الخطوط مشغولة الآن.' }, 404);
  line.lentTo = doctor.id;
  line.lentUntil = now + LONGEST_LOAN;
  return c.json<HtiNumber>({ id: line.id, sipServer: line.sipServer });
});

voiceLines.put('/api/hti/setAvailableNumberAgain', (c) => {
  const doctor = signedInDoctor(c);
  const id = c.req.query('id');
  // The borrower must match too, so a late return can't free a line that has passed to another
  // doctor.
  const line = found(c.var.state.voiceLines.find((lent) => `${lent.id}` === id && lent.lentTo === doctor.id));
  line.lentTo = undefined;
  line.lentUntil = 0;
  return c.json(DONE);
});
