/*
 * Checks which moves a doctor can make between membership statuses, and what they do to his
 * clinics and availability windows. Each test starts a server of its own and sends its requests as
 * one doctor, then compares refusals or the lists read back.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Clinic, DoctorAvailability } from '@/records';
import { OMAR, TARIQ } from '../seeds/doctorTable';
import { testServer } from '../testing/testServer';

const as = OMAR;
const move = (clinicId: number, status: number, doctorId: number = OMAR) =>
  `PUT /api/clinic/${clinicId}/doctor/${doctorId}?status=${status}`;
const apply = (clinicId: number, doctorId: number = OMAR) =>
  `POST /api/clinic/${clinicId}/doctor?doctorId=${doctorId}`;

test('a doctor cannot accept himself at a clinic, nor act for a colleague', async (t) => {
  const { refusal } = testServer(t);
  // These name the caller himself, so they get past the id check and fail on the status. The
  // application to clinic 6 fails because a membership exists there already.
  for (const request of [move(4, 1), move(6, 1), move(6, 12), apply(6)]) await refusal(409, request, { as });
  // Clinic 7 has no membership to change yet. The other two name a colleague, which is refused
  // before any clinic is looked up.
  for (const request of [move(7, 1), move(1, 12, TARIQ), apply(7, TARIQ)])
    await refusal(404, request, { as });
});

test('leaving a clinic deletes the windows there, and an application waits for the clinic', async (t) => {
  const { answer } = testServer(t);
  for (const request of [move(1, 12), move(3, 1), move(5, 1), apply(7)]) await answer(request, { as });

  const own = await answer<Clinic[]>('GET /api/clinic/doctor', { as });
  assert.deepEqual(
    own.map(({ id, doctorStatus }) => `${id}: ${doctorStatus}`),
    ['1: 12', '2: 1', '3: 1', '4: 3', '5: 1', '6: 13', '7: 3'],
  );
  const others = await answer<Clinic[]>('GET /api/clinic/doctor/new', { as });
  assert.deepEqual(
    others.map(({ id }) => id),
    [8],
  );
  // Windows without a clinic survive the departure from clinic 1, as does the one at clinic 2.
  const windows = await answer<DoctorAvailability[]>('GET /api/availability/doctor/getavailability/', { as });
  assert.deepEqual(
    windows.map(({ clinic }) => clinic?.id),
    [undefined, undefined, 2],
  );
});
