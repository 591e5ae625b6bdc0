/*
 * Lists a doctor's clinics, lists those he has no tie with, and lets him apply, accept or leave. A
 * membership in the shared state joins one doctor and one clinic with a status, and each change
 * must start from a status that permits it. Leaving also removes the doctor's availability windows
 * at that clinic.
 */
import type { Clinic } from '@/records';
import { signedInDoctor } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource, type Call } from '../http/resource';
import { membershipAt, MembershipStatus as Status } from '../model/memberships';
import { found, notFound, Refusal } from '../refusals';
import { clinicView } from '../views/clinicView';

export const memberships = resource({
  'GET /api/clinic/doctor': 'doctor',
  'GET /api/clinic/doctor/new': 'doctor',
  'POST /api/clinic/:clinicId/doctor': 'doctor',
  'PUT /api/clinic/:clinicId/doctor/:doctorId': 'doctor',
});

/** For each status that a doctor can choose: those from which he may do so. */
const COMES_FROM: Record<typeof Status.ACCEPTED | typeof Status.DECLINED_BY_DOCTOR, number[]> = {
  [Status.ACCEPTED]: [Status.WAITS_FOR_DOCTOR, Status.DECLINED_BY_DOCTOR],
  [Status.DECLINED_BY_DOCTOR]: [Status.ACCEPTED],
};

const notNow = () =>
  new Refusal('wrong_status', {
    en: 'Your status at this clinic does not allow this.',
    ar: 'حالتك في هذه المصحة لا تسمح بذلك.',
  });

/** The doctor whom the address names. He must be the caller. */
function namedDoctor(c: Call, id: unknown) {
  const doctor = signedInDoctor(c);
  // Somebody else's id gets the same answer whether or not such a doctor exists.
  if (doctor.id !== input.wholeNumber(id)) throw notFound();
  return doctor;
}

memberships.get('/api/clinic/doctor', (c) => {
  const doctor = signedInDoctor(c);
  return c.json<Clinic[]>(
    c.var.state.memberships
      .filter((membership) => membership.doctor === doctor)
      .map(({ clinic, status }) => ({ ...clinicView(c, clinic), doctorStatus: status })),
  );
});

memberships.get('/api/clinic/doctor/new', (c) => {
  const { state } = c.var;
  const doctor = signedInDoctor(c);
  // A membership of whatever status hides the clinic here, even one the doctor has left. He
  // returns to such a clinic through the PUT route, not by a new application.
  const others = state.clinics.filter(({ id }) => !membershipAt(state, doctor, id));
  return c.json<Clinic[]>(others.map((clinic) => clinicView(c, clinic)));
});

/** A doctor applies to a clinic. Nobody plays the clinic here, so the application waits for ever. */
memberships.post('/api/clinic/:clinicId/doctor', (c) => {
  const { state } = c.var;
  const doctor = namedDoctor(c, c.req.query('doctorId'));
  const clinicId = input.wholeNumber(c.req.param('clinicId'));
  const clinic = found(state.clinics.find(({ id }) => id === clinicId));
  // Checked before the push, so that a doctor has at most one membership at a clinic.
  if (membershipAt(state, doctor, clinicId)) throw notNow();
  state.memberships.push({ doctor, clinic, status: Status.WAITS_FOR_CLINIC });
  return c.json(DONE);
});

memberships.put('/api/clinic/:clinicId/doctor/:doctorId', (c) => {
  const doctor = namedDoctor(c, c.req.param('doctorId'));
  // Only the two statuses that are keys of `COMES_FROM` get through, so the lookup below has a
  // list to search.
  const status = input.oneOf([Status.ACCEPTED, Status.DECLINED_BY_DOCTOR])(c.req.query('status'));
  const membership = found(membershipAt(c.var.state, doctor, input.wholeNumber(c.req.param('clinicId'))));
  // A doctor who has left can accept again, but one who still waits to answer cannot decline,
  // since declining starts from `ACCEPTED` alone. Repeating the current status is refused too.
  if (!COMES_FROM[status].includes(membership.status)) throw notNow();
  membership.status = status;
  // Windows are matched by the clinic object itself. Those without a clinic, or at another one,
  // stay.
  if (status === Status.DECLINED_BY_DOCTOR)
    doctor.windows = doctor.windows.filter(({ clinic }) => clinic !== membership.clinic);
  return c.json(DONE);
});
