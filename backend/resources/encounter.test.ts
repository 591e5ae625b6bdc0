/*
 * The tests send requests through a test server and look at the shared state behind it. They check
 * who may enter a call, when it is open, and what an entry changes. The second test edits
 * appointments in place between requests, so a later step builds on what an earlier one left.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { AppointmentStatus, ChannelInfo } from '@/records';
import { Payment, Status } from '../model/appointments';
import { accountInCall } from '../model/calls';
import { HOUR, MINUTE } from '../model/time';
import { byId } from '../seeds/byId';
import { HANA, NADIA, OMAR } from '../seeds/doctorTable';
import { AMAL, YOUSEF } from '../seeds/seedPatients';
import { testServer } from '../testing/testServer';

const callOf = (id: number) => `GET /api/agora/rtc?appointmentId=${id}`;

test('both parties get a pass to the same call, and the patient is told once that the doctor waits', async (t) => {
  const { state, answer, refusal } = testServer(t);
  const told = () =>
    byId(state.patients, AMAL).account.notifications.filter((it) => it.subType === 'started');

  const passes = [];
  // Omar asks twice on purpose: his repeated entry must not add a second 'started' notification
  // for Amal.
  for (const as of [AMAL, OMAR, OMAR]) {
    const { tokenInformation } = await answer<ChannelInfo>(callOf(1001), { as });
    const { channelName, token, appointmentDTO } = tokenInformation;
    passes.push([channelName, accountInCall(state, channelName, token), appointmentDTO.appointmentId]);
  }
  const [[channelName]] = passes as [[string]];
  // The token leads back to an account id, which is not the id used to sign in: 101 for Amal and
  // 201 for Omar.
  assert.deepEqual(
    passes,
    [101, 201, 201].map((account) => [channelName, account, 1001]),
  );
  assert.deepEqual(
    told().map(({ appointmentId }) => appointmentId),
    [1001],
  );
  for (const as of [YOUSEF, HANA]) await refusal(404, callOf(1001), { as });
  await refusal(404, 'GET /api/encounter/join/1001', { as: HANA });
});

test('a call is open only around its appointment, and an instant one counts as joined once the patient enters', async (t) => {
  const { state, answer, refusal, wait } = testServer(t);
  // These are refused with 409 rather than 404, so Amal is a party to them and it is the call that
  // is not open.
  for (const id of [1003, 1004, 1005, 1010]) await refusal(409, callOf(id), { as: AMAL });

  const booked = byId(state.appointments, 1002);
  booked.start = Date.now() + 10 * MINUTE;
  await answer(callOf(1002), { as: AMAL });
  // The start still lies ten minutes ahead, as in the accepted request above, so the missing
  // payment alone closes the call.
  booked.paymentStatus = Payment.NOT_PAID;
  await refusal(409, callOf(1002), { as: AMAL });

  const instant = byId(state.appointments, 1008);
  instant.status = Status.INSTANT_STARTED;
  const statuses: AppointmentStatus[] = [];
  // The doctor goes first, because her entry must leave the status alone. After the patient's
  // entry that could no longer be seen.
  for (const as of [NADIA, AMAL]) {
    await answer(callOf(1008), { as });
    statuses.push(instant.status);
  }
  assert.deepEqual(statuses, [Status.INSTANT_STARTED, Status.INSTANT_APPROVED]);

  // This lands exactly one hour after the end, the last moment that is still open. One more
  // millisecond closes the call.
  wait(instant.end + HOUR - Date.now());
  await answer(callOf(1008), { as: NADIA });
  wait(1);
  await refusal(409, callOf(1008), { as: state.sessions.issue(instant.doctor, HOUR) });
});
