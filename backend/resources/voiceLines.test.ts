/*
 * Checks the lending of the single voice line between two doctors, with the test clock moved on by
 * an hour.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { HtiNumber } from '@/records';
import { HOUR } from '../model/time';
import { HANA, OMAR } from '../seeds/doctorTable';
import { testServer } from '../testing/testServer';

const LEND = 'GET /api/hti/getAvailableNumber';
const giveBack = (id: number) => `PUT /api/hti/setAvailableNumberAgain?id=${id}`;

test('the one voice line is lent to one doctor, until he gives it back or an hour has passed', async (t) => {
  const { answer, refusal, wait } = testServer(t);
  const line = await answer<HtiNumber>(LEND, { as: OMAR });
  // The HTTP status is 400, while the 404 is the status inside the body.
  assert.equal((await refusal(400, LEND, { as: HANA })).status, 404);
  await refusal(404, giveBack(line.id), { as: HANA });

  await answer(giveBack(line.id), { as: OMAR });
  // The line is free at once after its return, without waiting for the hour to end.
  assert.deepEqual(await answer(LEND, { as: HANA }), line);
  wait(HOUR);
  assert.deepEqual(await answer(LEND, { as: OMAR }), line);
  // Hana's loan has ended with the hour, so she must not free the line that Omar has now.
  await refusal(404, giveBack(line.id), { as: HANA });
});
