/*
 * Handles the requests that change an existing appointment: a patient edits the problem text or
 * pays, either side cancels, and a doctor answers, refers, or reports how the visit went. A
 * handler finds the signed-in caller, reads the input, looks up the appointment through `named`,
 * makes any status and time checks, and then calls a model function or sets a field itself. Where
 * there is a body, it is awaited before the lookup, so that the checks and the change run with no
 * pause in which another request could alter the appointment. Keep that order when adding a
 * handler.
 */
import { signedIn, signedInDoctor, signedInPatient } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource, type Call } from '../http/resource';
import { approve, cancel, conduct, markNotConducted, payFee, refer, reject } from '../model/appointmentMoves';
import { news, tell } from '../model/appointmentNews';
import {
  isInstant,
  isPendingOrApproved,
  isUnpaid,
  owesFee,
  ownAppointment,
  requireStatus,
  Status,
} from '../model/appointments';
import { publicDoctor } from '../model/doctors';
import type { Appointment, Person } from '../model/State';
import { MINUTE } from '../model/time';
import { PayingMethod } from '../model/wallet';
import { invalid, Refusal } from '../refusals';
import { appointmentView } from '../views/appointmentView';

/**
 * Says who may call each route. The handlers below register the same paths, so a renamed route has
 * to change in both places.
 */
export const appointmentChanges = resource({
  'PUT /api/appointment/patient/update/:id': 'patient',
  'PUT /api/appointment/patient/pay/:id': 'patient',
  'PUT /api/appointment/cancel/:id': 'signed in',
  'PUT /api/appointment/doctor/update/:id/1': 'doctor',
  'PUT /api/appointment/doctor/update/:id/2': 'doctor',
  'PUT /api/appointment/doctor/refer/:id': 'doctor',
  'PUT /api/appointment/successfully/conducted/:id': 'doctor',
  'PUT /api/appointment/unsuccessfully/conducted/:id': 'doctor',
  'PUT /api/appointment/doctor/callStatus/:id': 'doctor',
  'PUT /api/appointment/markAppointmentPaymentAsCollected/:id': 'doctor',
  'PUT /api/appointment/markAppointmentPaymentAsNotCollected/:id': 'doctor',
});

/**
 * Passes the caller along with the id, so the lookup can depend on who asks. The handlers here get
 * their appointment through this and not by id alone.
 */
const named = (c: Call, caller: Person) =>
  ownAppointment(c.var.state, caller, input.wholeNumber(c.req.param('id')));

/** The reason is the plain body, whatever its Content-Type says. */
async function reasonOf(c: Call) {
  const reason = input.text(await c.req.text());
  // An empty reason is refused here, before the calling handler has looked up or changed anything.
  if (!reason) throw invalid('Please give a reason.', 'الرجاء ذكر السبب.');
  return reason;
}

/**
 * The limit itself is already too late: with a start of 10:00:00.000, a call at 09:59:59.999
 * passes and one at 10:00:00.000 is refused.
 */
function requireBefore(time: number) {
  if (Date.now() < time) return;
  throw new Refusal('too_late', { en: 'It is too late for this.', ar: 'فات وقت هذا الإجراء.' });
}

/**
 * Approving and referring share this check. The status is tested first, so an appointment that was
 * answered long ago is refused for its status and not for the time.
 */
function requireUnanswered({ status, start }: Appointment) {
  requireStatus(status === Status.PENDING);
  requireBefore(start);
}

/** Whether the visit has begun, and the doctor has still to say if it took place. */
function awaitsVerdict({ status, start, modes }: Appointment) {
  // For an instant visit the status alone decides; its start time isn't looked at.
  if (status === Status.INSTANT_STARTED || status === Status.INSTANT_APPROVED) return true;
  // A scheduled visit needs video mode and a start that has been reached. This is the exact
  // counterpart of `requireBefore`: at the very millisecond of the start, answering closes and the
  // verdict opens.
  return status === Status.APPROVED && modes.videoMode && start <= Date.now();
}

appointmentChanges.put('/api/appointment/patient/update/:id', async (c) => {
  const patient = signedInPatient(c);
  const problemDetails = input.text((await input.jsonBody(c)).problemDetails);
  const appointment = named(c, patient);
  requireBefore(appointment.start);
  appointment.problemDetails = problemDetails;
  // The news is built after the assignment, from an appointment that already holds the new text.
  tell(c.var.state, appointment, news.problemChanged(appointment), { from: patient, to: appointment.doctor });
  return c.json(DONE);
});

appointmentChanges.put('/api/appointment/patient/pay/:id', (c) => {
  const appointment = named(c, signedInPatient(c));
  const { REAL, PROMOTIONAL, BOTH } = PayingMethod;
  // Booking takes every value of `PayingMethod`, this route only these three: a fee that is
  // already owed can't be put off again by choosing to pay later.
  const method = input.oneOf([REAL, PROMOTIONAL, BOTH])(c.req.query('appointmentPayingMethod'));
  requireStatus(owesFee(appointment));
  payFee(c.var.state, appointment, method);
  return c.json(appointmentView(c, appointment));
});

appointmentChanges.put('/api/appointment/cancel/:id', async (c) => {
  const by = signedIn(c);
  const reason = await reasonOf(c);
  const appointment = named(c, by);
  // Compares objects, not ids: the caller and the appointment's patient are the same object in the
  // state.
  const isPatient = by === appointment.patient;
  // A patient can't cancel a visit at a clinic here, but the doctor can.
  requireStatus(isPendingOrApproved(appointment) && !(isPatient && appointment.clinic));
  // The patient has to cancel a minute earlier than the doctor. For a start of 10:00 the patient
  // is refused from 09:59 on, the doctor from 10:00 on. A chat-only appointment has no such limit.
  if (!appointment.modes.chatOnly) requireBefore(appointment.start - (isPatient ? MINUTE : 0));
  cancel(c.var.state, appointment, { by, reason });
  return c.json(DONE);
});

appointmentChanges.put('/api/appointment/doctor/update/:id/1', (c) => {
  const appointment = named(c, signedInDoctor(c));
  requireUnanswered(appointment);
  approve(c.var.state, appointment);
  return c.json(DONE);
});

appointmentChanges.put('/api/appointment/doctor/update/:id/2', async (c) => {
  const doctor = signedInDoctor(c);
  const reason = await reasonOf(c);
  const appointment = named(c, doctor);
  // Only the status counts here, unlike in `requireUnanswered`, so a pending request can still be
  // rejected after its start has passed.
  requireStatus(appointment.status === Status.PENDING);
  reject(c.var.state, appointment, reason);
  return c.json(DONE);
});

appointmentChanges.put('/api/appointment/doctor/refer/:id', async (c) => {
  const doctor = signedInDoctor(c);
  const { doctorIds } = await input.jsonBody(c);
  const appointment = named(c, doctor);
  // Duplicates collapse, so [3, 3, 4] becomes [3, 4] and no colleague is referred to twice.
  // Anything but an array counts as an empty choice and is refused below.
  const ids = Array.isArray(doctorIds) ? [...new Set(doctorIds.map(input.wholeNumber))] : [];
  // The doctor's own id makes the whole request invalid; it isn't silently dropped from the list.
  if (ids.length === 0 || ids.includes(doctor.id)) {
    throw invalid('Please choose at least one other doctor.', 'الرجاء اختيار طبيب آخر على الأقل.');
  }
  // All colleagues are looked up before `refer` runs, so one unknown id stops the referral as a
  // whole and not halfway through.
  const colleagues = ids.map((id) => publicDoctor(c.var.state, id));
  requireUnanswered(appointment);
  refer(c.var.state, appointment, colleagues);
  return c.json(DONE);
});

appointmentChanges.put('/api/appointment/successfully/conducted/:id', (c) => {
  const doctor = signedInDoctor(c);
  const appointment = named(c, doctor);
  // A scheduled visit that is still unpaid can't be reported as conducted. Instant visits are
  // exempt from the payment check.
  requireStatus(awaitsVerdict(appointment) && (isInstant(appointment) || !isUnpaid(appointment)));
  conduct(c.var.state, appointment, doctor);
  return c.json(DONE);
});

appointmentChanges.put('/api/appointment/unsuccessfully/conducted/:id', async (c) => {
  const doctor = signedInDoctor(c);
  const remark = await reasonOf(c);
  const appointment = named(c, doctor);
  // The type may be left out, but the remark in the body may not.
  const reason = input.optional(c.req.query('type'), input.oneOf([0, 1, 2]));
  requireStatus(awaitsVerdict(appointment));
  markNotConducted(c.var.state, appointment, { reason, remark }, doctor);
  return c.json(DONE);
});

appointmentChanges.put('/api/appointment/doctor/callStatus/:id', (c) => {
  // The left side is evaluated first, so the appointment is looked up before the type is read. The
  // assignment comes last, and a type outside the three values leaves `callStatus` as it was.
  named(c, signedInDoctor(c)).callStatus = input.oneOf([0, 1, 2])(c.req.query('type'));
  return c.json(DONE);
});

// Registers the two payment routes of the table above, which differ only in the flag they set. `as
// const` keeps each path paired with a true or false; without it both would widen to string or
// boolean.
for (const [path, isCollected] of [
  ['AsCollected', true],
  ['AsNotCollected', false],
] as const) {
  appointmentChanges.put(`/api/appointment/markAppointmentPayment${path}/:id`, (c) => {
    named(c, signedInDoctor(c)).commissionCollected = isCollected;
    return c.json(DONE);
  });
}
