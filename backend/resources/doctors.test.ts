/*
 * Tests the public listing of doctors, the counts by speciality and the free slots of single
 * doctors. Expected ids and times depend on the seeded doctors and on the server's own clock,
 * which `wait` moves forward. The listing is compared in order, since the nearest free slot
 * decides who comes first.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type {
  DoctorDTO,
  PageRecord,
  PatientAvailabilitySlot,
  RecentAvailability,
  SpecialityWithDoctorCount,
} from '@/records';
import { DAY } from '../model/time';
import { HANA, LEILA, NADIA, OMAR, TARIQ } from '../seeds/doctorTable';
import { testServer, type TestServer } from '../testing/testServer';

const list = ({ answer }: TestServer, query: string) =>
  answer<PageRecord<DoctorDTO>>(`GET /api/doctor/all/paginated?${query}`);

test('the listing finds online doctors by each filter, nearest free slot first', async (t) => {
  const server = testServer(t);
  // The stray "&&" and the empty gender of the first query must be ignored. "r el FIT" shows that
  // a name matches across its words and regardless of case.
  for (const [query, ids] of [
    ['specialityId=3&&gender=&', [OMAR]],
    ['specialityId=201', [HANA]],
    ['specialityId=8', []],
    ['fullName=support', []],
    ['fullName=r%20el%20FIT', [OMAR]],
    [`fullName=${encodeURIComponent('ابراهيم')}`, [33]],
    ['fee=10', [HANA, LEILA, 27, 28, 29, TARIQ]],
    ['specialityId=1&fee=20', [30, 31, 32, 33, 34, 35, 36, OMAR]],
    ['fee=50', [37, 38]],
    ['rating=4.6&gender=M', [37, OMAR]],
    ['specialityId=6&videoConsultation=true', []],
    ['specialityId=6&messageConsultation=true', [NADIA]],
  ] as const) {
    assert.deepEqual(
      (await list(server, query)).content.map(({ id }) => id),
      ids,
      query,
    );
  }
});

test("a speciality's pages list each of its doctors once, and as many as its count says", async (t) => {
  // The extra doctors stretch the speciality over three pages. A doctor listed on two of them
  // would make the set smaller than 30.
  const server = testServer(t, { extraDoctors: 17 });
  const pages = await Promise.all([0, 1, 2].map((page) => list(server, `specialityId=1&pageNumber=${page}`)));
  assert.deepEqual(
    pages.map(({ last }) => last),
    [false, false, true],
  );
  assert.equal(new Set(pages.flatMap(({ content }) => content.map(({ id }) => id))).size, 30);
  const [general] = await server.answer<SpecialityWithDoctorCount[]>(
    'GET /api/doctor_speciality/getDoctorCount',
  );
  assert.equal(general?.numOfDoctors, 30);
  // The icon path given with the count is fetched too, to show that it leads to an SVG.
  assert.match(await (await server.send(`GET ${general.specialityIcon}`)).text(), /^<svg/);
});

test('all specialities but two have a doctor to book online', async (t) => {
  const all = await testServer(t).answer<SpecialityWithDoctorCount[]>(
    'GET /api/doctor_speciality/getDoctorCount',
  );
  assert.deepEqual(
    all.filter(({ numOfDoctors }) => numOfDoctors === 0).map(({ specialityName }) => specialityName),
    ['Orthopaedics', 'Urology'],
  );
});

test('slots lie ahead, keep their ids, and are taken by whatever overlaps them', async (t) => {
  const { answer, wait } = testServer(t);
  const slots = (doctor: number, from: string, to: string) =>
    answer<PatientAvailabilitySlot[]>(
      `GET /api/availability/public/patient/view/${doctor}/${from}-2030%2000:00:00/${to}-2030%2023:59:59`,
    );
  // Omar's window runs from 09:30 to 12:30 UTC, and he has appointments until 11:05 and from 12:10.
  const free = await slots(OMAR, '10-05', '10-05');
  // With half-hour slots from 09:30, the one at 11:00 is hit by the appointment that ends at 11:05
  // and the one at 12:00 by that from 12:10. Only 11:30 is left.
  assert.deepEqual(
    free.map(({ startDateTime }) => startDateTime),
    ['10-05-2030 11:30:00'],
  );
  const { recentAvailability } = await answer<DoctorDTO>(`GET /api/doctor/get/${OMAR}`);
  const recent =
    (JSON.parse(recentAvailability!) as RecentAvailability).onlineAvailabilities.availabilities ?? [];
  // The recent availability covers three days that have hours, however far apart, and not three
  // days in a row.
  assert.deepEqual(
    [...new Set(recent.map(({ startTime }) => startTime.slice(0, 5)))],
    ['10-05', '11-05', '18-05'],
  );
  // Taken slots stay in this list, marked as not free: 09:30, 10:00, 10:30 and 11:00 come before
  // 11:30, which puts it at index 4.
  assert.equal(
    recent.findIndex(({ isSlotFree }) => isSlotFree),
    4,
  );
  // Both routes must give the same slot the same id.
  assert.equal(recent[4]?.id, free[0]?.availabilityId);

  // The range begins on 1 May, but slots that have passed are left out.
  assert.equal((await slots(HANA, '01-05', '10-05'))[0]?.startDateTime, '10-05-2030 09:30:00');
  // A range that ends before it begins is empty, and so is one that starts too far ahead.
  assert.deepEqual(await slots(HANA, '12-05', '11-05'), []);
  assert.deepEqual(await slots(HANA, '10-07', '31-12'), []);
  // Fetched before the clock moves, then compared in full, ids included: two days later the same
  // 22 slots must come back unchanged.
  const later = await slots(HANA, '13-05', '13-05');
  wait(2 * DAY);
  assert.equal(later.length, 22);
  assert.deepEqual(await slots(HANA, '13-05', '13-05'), later);
});
