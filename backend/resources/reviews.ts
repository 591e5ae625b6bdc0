/*
 * Lets a signed-in patient rate one of their appointments, read the rating back and change it.
 * Reviews sit in the shared state under the appointment's id, so an appointment holds one at most.
 * Each handler first finds the appointment by way of the patient, and adding and updating then end
 * in the same storing step, which also passes the review on to the doctor's count.
 */
import type { PatientReview } from '@/records';
import { signedInPatient } from '../http/caller';
import * as input from '../http/input';
import { resource, type Call } from '../http/resource';
import { ownAppointment } from '../model/appointments';
import { countReview, type Review } from '../model/Review';
import { newId, type Appointment } from '../model/State';
import { found, invalid, notFound, Refusal } from '../refusals';

export const reviews = resource({
  'POST /api/appointment/rating/add': 'patient',
  'GET /api/appointment/rating/get/:id': 'patient',
  'PUT /api/appointment/rating/update': 'patient',
});

const LONGEST_COMMENT = 250;
const stars = input.oneOf([1, 2, 3, 4, 5]);

/**
 * Gathers all of a review except its id, which the caller supplies: a new one when adding, the
 * stored one when updating.
 */
function writtenIn(body: Record<string, unknown>): Omit<Review, 'id'> {
  const comment = input.optional(body.comments, input.text);
  // Exactly 250 characters still pass and 251 are refused. A missing or empty comment skips the
  // check.
  if (comment && comment.length > LONGEST_COMMENT) throw invalid();
  const ratings = {
    callQuality: stars(body.callQuality),
    accurateDiagnosis: stars(body.accurateDiagnosis),
    effectiveness: stars(body.effectiveness),
    effectiveAnswering: stars(body.effectiveAnswering),
    punctuality: stars(body.punctuality),
    problemExplanation: stars(body.problemExplanation),
  };
  return { ratings, comment, writtenAt: Date.now() };
}

function namedAppointment(c: Call, id: unknown) {
  const patient = signedInPatient(c);
  return ownAppointment(c.var.state, patient, input.wholeNumber(id));
}

const reviewView = (appointment: Appointment, { id, ratings, comment }: Review): PatientReview => ({
  ratingId: id,
  appointmentId: appointment.id,
  doctorId: appointment.doctor.id,
  ...ratings,
  comments: comment,
});

function keep(c: Call, appointment: Appointment, review: Review) {
  const stored = c.var.state.reviews;
  // The count must come before the set, because it needs the review that is being replaced. In the
  // other order the map would hand it the new review as the old one.
  countReview(appointment.doctor, review, stored.get(appointment.id));
  stored.set(appointment.id, review);
  return c.json(reviewView(appointment, review));
}

reviews.post('/api/appointment/rating/add', async (c) => {
  signedInPatient(c);
  const body = await input.jsonBody(c);
  const appointment = namedAppointment(c, body.appointmentId);
  const written = writtenIn(body);
  if (appointment.start > Date.now()) {
    throw new Refusal('wrong_status', {
      en: 'This appointment has not begun yet.',
      ar: 'لم يبدأ هذا الموعد بعد.',
    });
  }
  // Without this check a second add would replace the first review and give it a new id.
  if (c.var.state.reviews.has(appointment.id)) {
    throw new Refusal('taken', {
      en: 'You have already reviewed this appointment.',
      ar: 'لقد قيّمت هذا الموعد من قبل.',
    });
  }
  return keep(c, appointment, { id: newId(c.var.state), ...written });
});

reviews.get('/api/appointment/rating/get/:id', (c) => {
  const appointment = namedAppointment(c, c.req.param('id'));
  const review = c.var.state.reviews.get(appointment.id);
  // An appointment without a review is a normal answer here: status 200 with an empty body, not a
  // 404.
  return review
    ? c.json(reviewView(appointment, review))
    : c.body('', 200, { 'Content-Type': 'application/json' });
});

reviews.put('/api/appointment/rating/update', async (c) => {
  signedInPatient(c);
  const body = await input.jsonBody(c);
  const appointment = namedAppointment(c, body.appointmentId);
  const { id } = found(c.var.state.reviews.get(appointment.id));
  // The rating named in the body must be the one stored for this appointment, or the request
  // counts as not found.
  if (id !== input.wholeNumber(body.ratingId)) throw notFound();
  return keep(c, appointment, { id, ...writtenIn(body) });
});
