/*
 * Checks the rules for a doctor's specialities with Hana, who starts with a primary one and its
 * child. The refusals come first and leave her list unchanged. The later steps depend on their
 * order, and the public profile shows the result.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { DoctorDTO } from '@/records';
import { HANA, OMAR } from '../seeds/doctorTable';
import { testServer } from '../testing/testServer';

const ADD = 'POST /api/doctor_speciality/doctor/add/';
const UPDATE = 'PUT /api/doctor_speciality/doctor/update/';
const DELETE = 'DELETE /api/doctor_speciality/doctor/delete/';
/**
 * Seeded holdings are numbered from ten times the doctor's id, so these are Hana's first and
 * second.
 */
const [MENTAL_HEALTH, ANXIETY] = [HANA * 10, HANA * 10 + 1];

test('a doctor keeps at least one primary speciality, holds none twice, and no child without its parent', async (t) => {
  const { answer, refusal } = testServer(t);
  // The body names Omar although Hana is signed in. The changes must still land on her.
  const sent = (entry: object) => ({ as: HANA, body: [{ doctorId: OMAR, years: 2020, ...entry }] });
  await refusal(409, ADD, sent({ specialityId: 2 }));
  // Claiming isPrimary does not help: 301 is a child whose parent she does not hold.
  await refusal(409, ADD, sent({ specialityId: 301, isPrimary: 1 }));
  await refusal(400, ADD, sent({ specialityId: 3, years: 2031 }));
  await refusal(404, UPDATE, sent({ id: OMAR * 10 }));
  await refusal(404, DELETE + ANXIETY, { as: OMAR });

  await answer(DELETE + ANXIETY, { as: HANA });
  // With the child gone this is her last speciality, so it must stay.
  await refusal(409, DELETE + MENTAL_HEALTH, { as: HANA });
  await refusal(409, DELETE + OMAR * 10, { as: OMAR });
  await answer(ADD, sent({ specialityId: 3 }));
  // Only the year changes. The specialityId of 5 is ignored, and the profile still shows 2.
  await answer(UPDATE, sent({ id: MENTAL_HEALTH, specialityId: 5, years: 1950 }));

  const { specialities } = await answer<DoctorDTO>(`GET /api/doctor/get/${HANA}`);
  assert.deepEqual(
    specialities?.map(({ specialityId, years }) => [specialityId, years]),
    [
      [2, 1950],
      [3, 2020],
    ],
  );
});
