/*
 * Lets a patient check a promo code and book an appointment. A booking request is first turned
 * into an `Order` by `orderOf`, which refuses malformed or contradictory input, and `book` then
 * carries it out. Checking a code only reads it; it is used up by a booking.
 */
import type { PatientMeta, PromoCodeValidationResult } from '@/records';
import { signedInPatient } from '../http/caller';
import * as input from '../http/input';
import { resource } from '../http/resource';
import { book, type Order } from '../model/book';
import { publicDoctor } from '../model/doctors';
import { toDollars } from '../model/money';
import type { Doctor, State } from '../model/State';
import { usableCode } from '../model/usableCode';
import { PayingMethod } from '../model/wallet';
import { invalid } from '../refusals';
import { appointmentView } from '../views/appointmentView';

export const booking = resource({
  'POST /api/affiliate/codes/completeValidation': 'patient',
  'POST /api/appointment/patient/add/v1': 'patient',
});

/** A patient who books for nobody else sends `{}`. */
function otherPerson(value: unknown): PatientMeta | null {
  // Anything beyond an empty object has to be a complete person, since each field goes through its
  // own check.
  const meta = input.record(value);
  if (Object.keys(meta).length === 0) return null;
  return {
    firstName: input.name(meta.firstName),
    lastName: input.name(meta.lastName),
    phone: input.text(meta.phone),
    age: input.text(meta.age),
    gender: input.gender(meta.gender),
  };
}

/**
 * A missing speciality, or one without an id, gives null. An id that the doctor doesn't hold is
 * refused, and the result comes from the doctor's own holdings, so nothing but the id is taken
 * from the body.
 */
function heldSpeciality(doctor: Doctor, value: unknown) {
  const id = input.optional(input.optional(value, input.record)?.id, input.wholeNumber);
  const holding = doctor.holdings.find(({ speciality }) => speciality.id === id);
  if (id !== null && !holding) throw invalid();
  return holding?.speciality ?? null;
}

/** Reads a booking. The fee, times and status in the body don't count: the back end sets them itself. */
function orderOf(state: State, body: Record<string, unknown>, query: Record<string, string>): Order {
  const doctor = publicDoctor(state, input.wholeNumber(body.doctorId));
  const slotId = input.optional(body.availabilityId, input.wholeNumber);
  const clinicId = input.optional(query.clinicId, input.wholeNumber);
  const chatOnly = input.optional(body.chatOnly, input.flag) ?? false;
  // A chat-only booking must name neither slot nor clinic; any other must name a slot. So
  // chat-only with slot 7 is refused, and so is a clinic without a slot.
  if (chatOnly ? slotId !== null || clinicId !== null : slotId === null) throw invalid();
  return {
    doctor,
    slotId,
    clinicId,
    method: input.oneOf(Object.values(PayingMethod))(query.appointmentPayingMethod),
    promoCode: input.optional(query.promoCode, input.text),
    details: {
      speciality: heldSpeciality(doctor, body.specialityDTO),
      type: input.oneOf([1, 2, 3])(body.appointmentType),
      modes: {
        videoMode: input.flag(body.videoMode),
        audioMode: input.flag(body.audioMode),
        messageMode: input.flag(body.messageMode),
        chatOnly,
      },
      problemDetails: input.optional(body.problemDetails, input.text) ?? '',
      bookedFor: input.optional(body.patientMeta, otherPerson),
    },
  };
}

booking.post('/api/affiliate/codes/completeValidation', (c) => {
  // The code is checked against the caller's own account, so the same code can be valid for one
  // patient and refused for another.
  const { credit } = usableCode(c.var.state, signedInPatient(c).account, input.text(c.req.query('code')));
  return c.json<PromoCodeValidationResult>({ credit: toDollars(credit) });
});

booking.post('/api/appointment/patient/add/v1', async (c) => {
  const { state } = c.var;
  const patient = signedInPatient(c);
  // The body is awaited before `orderOf` runs. From there through `book` nothing waits, so two
  // requests for one slot are handled one after the other. An await in between would break that.
  const order = orderOf(state, await input.jsonBody(c), c.req.query());
  return c.json(appointmentView(c, book(state, patient, order)));
});
