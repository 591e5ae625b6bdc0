/*
 * Tests the public search for clinics and for the doctors who work at them, against seeded data.
 * The first two tests run tables of query strings with the ids they should find, passing the query
 * as the assertion message so that a failure names its case. The last one checks that the counts
 * shown beside clinics and specialities agree with the lists behind them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Clinic, DoctorDTO, PageRecord, SpecialityWithDoctorCount } from '@/records';
import { MUSTAFA, OMAR, TARIQ } from '../seeds/doctorTable';
import { testServer } from '../testing/testServer';

const DOCTORS = 'GET /api/clinic/doctors/all/paginated?';
const idsIn = ({ content }: PageRecord<{ id: number }>) => content.map(({ id }) => id);

test('clinics are found by name and city, in either language', async (t) => {
  const { answer } = testServer(t);
  // A clinic's name matches by any part and regardless of case, but a city must be given in full:
  // "Tripoli" finds two clinics, "Trip" none.
  for (const [query, ids] of [
    ['clinicName=CENTRE', [2, 4]],
    [`clinicName=${encodeURIComponent('للاسرة')}`, [8]],
    ['city=Tripoli', [1, 6]],
    [`city=${encodeURIComponent('طرابلس')}&clinicName=yas`, [6]],
    ['city=Trip', []],
  ] as const) {
    assert.deepEqual(idsIn(await answer(`GET /api/clinic/all/paginated?isAvailable=1&${query}`)), ids, query);
  }
});

test('a doctor is found only where the clinic and he have accepted each other', async (t) => {
  const { answer } = testServer(t);
  for (const [query, ids] of [
    ['specialityId=8', [MUSTAFA]],
    ['specialityId=2', []],
    ['clinicId=1', [TARIQ, 27, 33, OMAR]],
    ['clinicId=3&doctorName=omar', []],
    ['isClinicDoctorAvailable=true&clinicLocation=Benghazi&gender=M', [MUSTAFA, OMAR]],
    ['clinicId=2&rating=4.5', [OMAR]],
  ] as const) {
    // Both sides are sorted the same way, so this checks who is found and not in which order.
    assert.deepEqual(idsIn(await answer(DOCTORS + query)).sort(), [...ids].sort(), query);
  }
});

test('a clinic and a speciality count as many doctors as their lists show', async (t) => {
  const { answer } = testServer(t);
  const listed = (query: string) => answer<PageRecord<DoctorDTO>>(DOCTORS + query);
  for (const clinic of (await answer<PageRecord<Clinic>>('GET /api/clinic/all/paginated')).content) {
    // The total is compared, not the length of `content`, which holds a single page.
    const { totalElements, content } = await listed(`clinicId=${clinic.id}`);
    assert.equal(clinic.numberOfDoctors, totalElements);
    assert.ok(content.every((doctor) => doctor.clinic?.id === clinic.id));
  }
  const counted = await answer<SpecialityWithDoctorCount[]>(
    'GET /api/doctor_speciality/clinic/getDoctorCount',
  );
  // Fixing the number of specialities keeps the loop below from passing on an empty list.
  assert.equal(counted.length, 4);
  for (const { specialityId, numOfDoctors } of counted)
    assert.equal(numOfDoctors, (await listed(`specialityId=${specialityId}`)).totalElements);
});
