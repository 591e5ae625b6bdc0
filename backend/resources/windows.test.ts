/*
 * Tests when a doctor may offer a window of time and how an accepted one turns into slots for
 * patients. The first test only asks whether spans are free, so its cases don't affect each other.
 * The second adds a window, counts its slots and deletes it again.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { AvailabilityCheck, DoctorAvailability, PatientAvailabilitySlot } from '@/records';
import { DAY, HOUR, startOfLibyanDay, toServerTime } from '../model/time';
import { OMAR, TARIQ } from '../seeds/doctorTable';
import { NOW, testServer } from '../testing/testServer';

const ADD = 'POST /api/availability/doctor/add';
const [ONCE, DAILY, WEEKLY] = [0, 1, 2];
/**
 * Counts days from the start of the test clock's Libyan day, so 0 is today. Hours may be
 * fractions: 14.5 is half past two.
 */
const at = (days: number, hour: number) => toServerTime(startOfLibyanDay(NOW) + days * DAY + hour * HOUR);

test('a doctor can offer only hours that lie ahead, last a day at most, and overlap no window', async (t) => {
  const { answer } = testServer(t);
  // Omar has a weekly window that begins tomorrow, from 14 to 18, and a single one the day after, from 10 to 13.
  for (const [why, startDate, endDate, recursive, available] of [
    ['ends as a window starts', at(1, 13), at(1, 14), WEEKLY, true],
    ['overlaps', at(1, 13), at(1, 14.5), ONCE, false],
    ['overlaps a far repetition', at(701, 17), at(701, 19), ONCE, false],
    ['the day after a far repetition', at(702, 17), at(702, 19), WEEKLY, true],
    ['repeats into a repetition', at(9, 17), at(9, 19), DAILY, false],
    ['repeats into a single window', at(1, 12), at(1, 13), DAILY, false],
    ['starts after the single window', at(3, 12), at(3, 13), DAILY, true],
    ['runs into a repetition from the day before', at(7, 20), at(8, 15), WEEKLY, false],
    ['past', at(0, 6), at(0, 7), ONCE, false],
    ['empty', at(3, 9), at(3, 9), ONCE, false],
    ['more than a day', at(5, 9), at(6, 10), ONCE, false],
  ] as const) {
    // Day 701 lies 700 days, or 100 weeks, after day 1, so the weekly window falls on it and 17 to
    // 19 meets its 14 to 18. A daily window from day 9 meets the same one on day 15.
    const query = new URLSearchParams({ startDate, endDate, recursive: String(recursive) });
    const request = `GET /api/availability/doctor/checkAvailability?${query}`;
    assert.deepEqual(await answer<AvailabilityCheck>(request, { as: OMAR }), { available }, why);
  }
});

test('a window at a clinic that has accepted the doctor gives slots until he deletes it', async (t) => {
  const { answer, refusal } = testServer(t);
  // Days 3 to 11 take in two weekly repetitions, on days 3 and 10. One hour in slots of 15 minutes
  // gives 4 each, hence the 8 fees below.
  const span = [at(3, 0), at(11, 0)].map(encodeURIComponent).join('/');
  const slots = () =>
    answer<PatientAvailabilitySlot[]>(
      `GET /api/availability/public/patient/view/${OMAR}/${span}?filter=clinic&clinicId=1`,
    );
  const body = { startTime: at(3, 9), endTime: at(3, 10), recursive: '2', timeSlot: '15', fee: 10.3 };

  await refusal(409, ADD, { as: OMAR, body: { ...body, clinic: { id: 3 } } });
  // Half an hour can't hold a slot of 60 minutes.
  await refusal(400, ADD, { as: OMAR, body: { ...body, endTime: at(3, 9.5), timeSlot: 60 } });
  const added = await answer<DoctorAvailability>(ADD, { as: OMAR, body: { ...body, clinic: { id: 1 } } });
  // Refused although it names no clinic: it covers the same hours as the window just added.
  await refusal(409, ADD, { as: OMAR, body });
  assert.deepEqual(
    (await slots()).map(({ fee }) => fee),
    Array(8).fill(10.3),
  );

  const remove = `DELETE /api/availability/delete/${added.availabilityId}`;
  // Another doctor gets 404 and the window stays, so its owner can still delete it.
  await refusal(404, remove, { as: TARIQ });
  await answer(remove, { as: OMAR });
  assert.deepEqual(await slots(), []);
});
