/*
 * Serves the public listing of online doctors, single profiles and the reviews of a doctor. The
 * listing narrows the online doctors with one predicate built from the query, sorts them by
 * nearest free slot and shows one page. Profile and reviews find their doctor through
 * `namedDoctor`. Three further routes answer with empty lists.
 */
import type { DoctorReview, Usd } from '@/records';
import { signedIn } from '../http/caller';
import { doctorFilterOf } from '../http/doctorFilterOf';
import * as input from '../http/input';
import { pageOf } from '../http/pageOf';
import { resource, type Call } from '../http/resource';
import { appointmentsOf } from '../model/appointments';
import { doctorWithPage, onlineDoctors, onlineFees, onlineWindows } from '../model/doctors';
import { toDollars } from '../model/money';
import { nearestFirst } from '../model/slots';
import type { Doctor } from '../model/State';
import { doctorView } from '../views/doctorView';

export const doctors = resource({
  'GET /api/doctor/all/paginated': 'anybody',
  'GET /api/doctor/get/:id': 'anybody',
  'GET /api/doctor/rating/getAllByDoctor/:id': 'anybody',
  'GET /api/doctor/getall': 'signed in',
  'POST /api/doctor/getAll': 'signed in',
  'GET /api/clinic/v1/doctors': 'anybody',
});

/** The price filter names its three bands 10, 20 and 50. */
const bandOf = (fee: Usd) => (fee < 20 ? 10 : fee <= 50 ? 20 : 50);

function filterOf(query: Record<string, string>) {
  const isWanted = doctorFilterOf(query, query.fullName);
  // Bands by fee: 19.99 falls in 10, both 20 and 50 fall in 20, and 50.01 falls in 50. Any other
  // band name is not accepted.
  const band = input.optional(query.fee, input.oneOf([10, 20, 50]));
  // Every online doctor takes messages, but a call needs published hours.
  const wantsCall = query.videoConsultation === 'true' || query.audioConsultation === 'true';
  // The query is read once, outside this function, which then runs for each doctor. A doctor
  // without online fees counts as charging 0 and so falls in band 10.
  return (doctor: Doctor) =>
    isWanted(doctor) &&
    (band === null || bandOf(toDollars(onlineFees(doctor)?.lowest ?? 0)) === band) &&
    (!wantsCall || onlineWindows(doctor).length > 0);
}

doctors.get('/api/doctor/all/paginated', (c) => {
  const { state } = c.var;
  const matching = onlineDoctors(state).filter(filterOf(c.req.query()));
  // Only slots without a clinic count, so a free hour at a clinic does not move a doctor up in the
  // online listing.
  const sorted = nearestFirst(state, matching, ({ clinic }) => !clinic);
  return c.json(pageOf(c, sorted, (doctor) => doctorView(c, doctor)));
});

const namedDoctor = (c: Call) => doctorWithPage(c.var.state, input.wholeNumber(c.req.param('id')));

// The pattern admits digits only, so other words after `get/` do not reach this handler.
doctors.get('/api/doctor/get/:id{\\d+}', (c) => c.json(doctorView(c, namedDoctor(c))));

doctors.get('/api/doctor/rating/getAllByDoctor/:id', (c) => {
  const { state } = c.var;
  const doctor = namedDoctor(c);
  // Reviews given for an appointment are kept under its id, apart from the doctor's own list;
  // appointments without one add nothing.
  const ofAppointments = appointmentsOf(state, doctor).flatMap(({ id }) => state.reviews.get(id) ?? []);
  // Spreading makes a new array, so sorting newest first leaves `doctor.reviews` in its order. A
  // review without a comment maps to an empty array, which `flatMap` drops.
  return c.json<DoctorReview[]>(
    [...doctor.reviews, ...ofAppointments]
      .sort((a, b) => b.writtenAt - a.writtenAt)
      .flatMap(({ writtenAt, comment }) =>
        comment ? { date: new Date(writtenAt).toISOString(), comments: comment } : [],
      ),
  );
});

// Lists of all doctors. The app can still ask for them, but no screen shows them, so they are empty.
function emptyRoster(c: Call) {
  // Called for its check alone, since the caller is not used. The clinic route below is open to
  // anybody and so does without it.
  signedIn(c);
  return c.json([]);
}
doctors.get('/api/doctor/getall', emptyRoster);
doctors.post('/api/doctor/getAll', emptyRoster);
doctors.get('/api/clinic/v1/doctors', (c) => c.json([]));
