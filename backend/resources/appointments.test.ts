/*
 * Checks which appointments the lists return and what each side may see, by sending requests to a
 * test server with seeded patients and doctors. The ids are compared as ordered lists, so the
 * first test pins the sorting as well as the filters. The second reads the same data as different
 * callers.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { AppointmentDTO, PageRecord } from '@/records';
import { HANA, OMAR } from '../seeds/doctorTable';
import { AMAL, KARIM, YOUSEF } from '../seeds/seedPatients';
import { testServer } from '../testing/testServer';

const idsOf = (list: AppointmentDTO[]) => list.map(({ appointmentId }) => appointmentId);

test('each list holds its own appointments, narrowed by the query', async (t) => {
  const { answer } = testServer(t);
  // Each row gives the caller, the query and the ids in the expected order: today's and upcoming
  // appointments soonest first, all others latest first. The row for "Clinic" names no list, so it
  // searches all of them, and its capital letter shows that case doesn't matter.
  for (const [as, query, ids] of [
    [AMAL, 'isTodayAndChatOnly=true&', [1007, 1008, 1001, 1002, 1003, 1004]],
    [AMAL, 'isUpcoming=true&', [1006, 1009, 1005]],
    [AMAL, 'isPrevious=true&pageNumber=1', [1020, 1021, 1022, 1023, 1024, 1025, 1026, 1027]],
    [AMAL, 'isPrevious=true&&specialityID=2', [1011]],
    [AMAL, `isPrevious=true&doctorName=${encodeURIComponent('طارق')}`, [1012]],
    [OMAR, 'isUpcoming=true&appointmentStatus=0', [1030, 1005]],
    [OMAR, 'isPrevious=true&patientName=yousef', [1031]],
    [OMAR, 'appointmentType=Clinic', [1003]],
    [KARIM, 'isPrevious=true', []],
  ] as const) {
    const page = await answer<PageRecord<AppointmentDTO>>(`GET /api/appointment/all/paginated?${query}`, {
      as,
    });
    // The query serves as the message, so a failure tells which row it came from.
    assert.deepEqual(idsOf(page.content), ids, query);
  }
  const span = '10-05-2030%2010:00:00/11-05-2030%2010:00:00';
  assert.deepEqual(
    idsOf(await answer(`GET /api/appointment/doctor/comingDay/${span}`, { as: OMAR })),
    [1001, 1004],
  );
});

test('only the doctor sees his notes, and he sees only his own patients and their visits to him', async (t) => {
  const { answer, refusal } = testServer(t);
  const notesFor = async (as: number) =>
    (await answer<AppointmentDTO>('GET /api/appointment/patient/view/1001', { as })).doctorNotes;
  // The comparison is strict: the patient gets the field as null, not left out.
  assert.equal(await notesFor(AMAL), null);
  assert.match((await notesFor(OMAR)) ?? '', /thyroid/);
  // Karim is no patient of Omar's, and the answer is "not found", not an empty list.
  for (const path of ['patient/get', 'appointment/previous/confirmed/patient']) {
    await refusal(404, `GET /api/${path}/${KARIM}`, { as: OMAR });
  }
  const visits = await answer<AppointmentDTO[]>(`GET /api/appointment/previous/confirmed/patient/${YOUSEF}`, {
    as: HANA,
  });
  // Hana gets only the visit that Yousef made to her.
  assert.deepEqual(idsOf(visits), [1033]);
});
