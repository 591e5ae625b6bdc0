/*
 * Follows one review from refusal through creation to change, and checks after each success what
 * the doctor's public rating has become. The steps build on each other on one server: the update
 * needs the `ratingId` that the creation returned.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { DoctorDTO, DoctorReview, PatientReview } from '@/records';
import { OMAR } from '../seeds/doctorTable';
import { AMAL, YOUSEF } from '../seeds/seedPatients';
import { testServer } from '../testing/testServer';

const ADD = 'POST /api/appointment/rating/add';
const UPDATE = 'PUT /api/appointment/rating/update';
const READ = 'GET /api/appointment/rating/get/1010';

/**
 * Gives all six questions the same number of stars, so the average of a review equals that number.
 */
const reviewOf = (stars: number, comments: string | null = null) => ({
  appointmentId: 1010,
  callQuality: stars,
  accurateDiagnosis: stars,
  effectiveness: stars,
  effectiveAnswering: stars,
  punctuality: stars,
  problemExplanation: stars,
  comments,
});

test('only the patient can review an appointment, once it has begun, and his review counts once', async (t) => {
  const { send, answer, refusal } = testServer(t);
  const as = AMAL;
  // The doctor's average, his number of reviews and the newest comment, read without signing in as
  // a visitor would.
  async function standing() {
    const doctor = await answer<DoctorDTO>(`GET /api/doctor/get/${OMAR}`);
    const [newest] = await answer<DoctorReview[]>(`GET /api/doctor/rating/getAllByDoctor/${OMAR}`);
    return [doctor.avgRating, doctor.doctorRatingCount, newest?.comments];
  }

  // Before there is a review, the answer is an empty body and not a refusal.
  assert.equal(await (await send(READ, { as })).text(), '');
  await refusal(404, ADD, { as: YOUSEF, body: reviewOf(1) });
  // This appointment has not begun. The next two cases are a zero, which is too few stars, and a
  // comment of 251 characters, which is too long.
  await refusal(409, ADD, { as, body: { ...reviewOf(1), appointmentId: 1004 } });
  await refusal(400, ADD, { as, body: { ...reviewOf(1), punctuality: 0 } });
  await refusal(400, ADD, { as, body: reviewOf(1, 'x'.repeat(251)) });

  const { ratingId } = await answer<PatientReview>(ADD, { as, body: reviewOf(1, 'Late') });
  assert.deepEqual(await standing(), [4.3, 13, 'Late']);
  await refusal(409, ADD, { as, body: reviewOf(2) });
  await refusal(404, READ, { as: YOUSEF });
  // A `ratingId` that does not belong to this appointment's review is refused.
  await refusal(404, UPDATE, { as, body: { ...reviewOf(5), ratingId: 1 } });

  await answer(UPDATE, { as, body: { ...reviewOf(5, 'Kind'), ratingId } });
  assert.deepEqual(await answer(READ, { as }), { ...reviewOf(5, 'Kind'), ratingId, doctorId: OMAR });
  // Going from 1 star to 5 adds 4 to a sum shared by 13 reviews, about 0.3 each: 4.3 becomes 4.6,
  // and the count stays 13.
  assert.deepEqual(await standing(), [4.6, 13, 'Kind']);
});
