/*
 * Lets a signed-in doctor list, test, add and delete the windows in which patients can be given
 * appointments. Requests are parsed by the input helpers and `hoursOf`, and stored windows go back
 * out through `windowView`. Testing and adding both ask `canOffer` about the same parsed hours,
 * but adding has further conditions, so a positive test does not promise that the window will be
 * accepted. The handlers share the doctor's `windows` array and change it in memory.
 */
import type { AvailabilityCheck, DoctorAvailability } from '@/records';
import { signedInDoctor } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource } from '../http/resource';
import { membershipAt, MembershipStatus } from '../model/memberships';
import { toCents, toDollars } from '../model/money';
import { newId, type Doctor, type State, type Window } from '../model/State';
import { MINUTE, toServerTime } from '../model/time';
import { canOffer, type Hours } from '../model/windows';
import { found, invalid, Refusal } from '../refusals';

export const windows = resource({
  'GET /api/availability/doctor/getavailability': 'doctor',
  'GET /api/availability/doctor/checkAvailability': 'doctor',
  'POST /api/availability/doctor/add': 'doctor',
  'DELETE /api/availability/delete/:id': 'doctor',
});

/**
 * Undoes the conversions of the add route: a `timeSlot` of 30 is stored as 30 * MINUTE and leaves
 * as 30 again. A window without a clinic keeps its empty value instead of an object.
 */
const windowView = ({ id, start, end, recurrence, slotLength, clinic, fee }: Window): DoctorAvailability => ({
  availabilityId: id,
  startTime: toServerTime(start),
  endTime: toServerTime(end),
  recursive: recurrence,
  timeSlot: slotLength / MINUTE,
  clinic: clinic && { id: clinic.id, name: clinic.name.en, nameAr: clinic.name.ar },
  fee: toDollars(fee),
});

const hoursOf = (start: unknown, end: unknown, recurrence: unknown): Hours => ({
  start: input.dateTime(start),
  end: input.dateTime(end),
  recurrence: input.oneOf([0, 1, 2])(recurrence),
});

/**
 * Only the id is read from the request; the clinic returned is the membership's own object. A
 * missing membership and one that is not accepted get the same refusal.
 */
function acceptedClinic(state: State, doctor: Doctor, clinic: unknown) {
  const membership = membershipAt(state, doctor, input.wholeNumber(input.record(clinic).id));
  if (membership?.status === MembershipStatus.ACCEPTED) return membership.clinic;
  throw new Refusal('wrong_status', {
    en: 'You are not a member of this clinic.',
    ar: 'لست من أطباء هذه المصحة.',
  });
}

// `sort` works in place, so the copy keeps the stored order of `windows` unchanged.
windows.get('/api/availability/doctor/getavailability', (c) =>
  c.json([...signedInDoctor(c).windows].sort((a, b) => a.start - b.start).map(windowView)),
);

windows.get('/api/availability/doctor/checkAvailability', (c) => {
  const doctor = signedInDoctor(c);
  const { startDate, endDate, recursive } = c.req.query();
  return c.json<AvailabilityCheck>({ available: canOffer(doctor, hoursOf(startDate, endDate, recursive)) });
});

windows.post('/api/availability/doctor/add', async (c) => {
  const { state } = c.var;
  const doctor = signedInDoctor(c);
  const body = await input.jsonBody(c);
  const offer = {
    ...hoursOf(body.startTime, body.endTime, body.recursive),
    slotLength: input.oneOf([10, 15, 30, 60])(body.timeSlot) * MINUTE,
    clinic: input.optional(body.clinic, (clinic) => acceptedClinic(state, doctor, clinic)),
    fee: toCents(input.number(body.fee)),
  };
  // A 20-minute window with 30-minute slots is refused, while exactly 30 minutes passes. An end
  // before the start gives a negative length and is refused here too.
  if (offer.slotLength > offer.end - offer.start)
    throw invalid('The hours are too short for one appointment.', 'هذه المدة لا تكفي لموعد واحد.');
  // Nothing is awaited between this check and the push, so no other request can add an overlapping
  // window in between.
  if (!canOffer(doctor, offer))
    throw new Refusal('taken', { en: 'This time is not available.', ar: 'هذا الوقت غير متاح.' });

  const window = { id: newId(state), ...offer };
  doctor.windows.push(window);
  return c.json(windowView(window));
});

windows.delete('/api/availability/delete/:id', (c) => {
  const doctor = signedInDoctor(c);
  const id = input.wholeNumber(c.req.param('id'));
  // The search covers only the caller's own windows, so the id of another doctor's window finds
  // nothing.
  const window = found(doctor.windows.find((each) => each.id === id));
  doctor.windows = doctor.windows.filter((each) => each !== window);
  return c.json(DONE);
});
