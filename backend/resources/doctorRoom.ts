/*
 * Runs a doctor's instant room: going online, calling the next patient, declining patients and
 * starting the call. Nearly every request names the room's channel, and `ownRoom` checks it
 * against the signed-in doctor before the queue or the current stay is touched. Changes to stays
 * are left to the model functions, and the answers are built from the room afterwards. A stay is
 * the appointment itself, so its id serves as the appointment id.
 */
import type { InstantStartEncounterReply } from '@/records';
import { signedInDoctor } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource, type Call } from '../http/resource';
import { ownAppointment } from '../model/appointments';
import type { InstantRoom } from '../model/InstantRoom';
import { roomOf } from '../model/instantRooms';
import { callNext, decline, declineQueue, latestStay, startCall } from '../model/instantStays';
import { channelOf } from '../model/roomEvents';
import type { Doctor, State } from '../model/State';
import { found, invalid } from '../refusals';
import { currentPatientView, NO_ROOM, roomView, waitingView } from '../views/instantRoomViews';

export const doctorRoom = resource({
  'GET /api/instantAppointment/getInstantDoctor': 'doctor',
  'POST /api/instantAppointment/changeAvailabilityStatus': 'doctor',
  'POST /api/instantAppointment/changeStatus': 'doctor',
  'POST /api/instantAppointment/decline/allAppointment/waitingList': 'doctor',
  'POST /api/instantAppointment/startEncounter': 'doctor',
  'GET /api/instantAppointment/getPatientsCount': 'doctor',
  'GET /api/instantAppointment/room/getListOfAllPatients': 'doctor',
});

/**
 * A doctor without a room and a channel that is not his are refused alike, as not found.
 */
function ownRoom(c: Call, doctor: Doctor, channel: unknown) {
  const room = found(roomOf(c.var.state, doctor));
  return found(channelOf(doctor) === channel ? room : null);
}

function reasonIn(body: Record<string, unknown>) {
  // Trimmed before the test, so a reason of spaces alone is refused too.
  const reason = input.text(body.cancel_reason).trim();
  if (!reason) throw invalid('Please give a reason.', 'الرجاء ذكر السبب.');
  return reason;
}

/** The stay of the patient with this account, who waits or was called; without an id the current patient's. */
function stayOf({ queue, current }: InstantRoom, userId: number | null) {
  if (userId === null) return found(current);
  // The queue is searched before the current stay. There may be no current stay, hence the
  // optional chaining. An unknown account is refused as not found, as is a missing id while nobody
  // is current.
  return found([...queue, current].find((stay) => stay?.patient.account.id === userId));
}

/** The patient's latest stay in this doctor's room, whatever has become of it. */
function lastStayOf(state: State, doctor: Doctor, userId: number) {
  // Searches the whole state and not the room, so it also finds a stay that has left the queue. An
  // unknown patient gives undefined instead of a refusal.
  const patient = state.patients.find(({ account }) => account.id === userId);
  return patient && latestStay(state, patient, doctor);
}

doctorRoom.get('/api/instantAppointment/getInstantDoctor', (c) => {
  const room = roomOf(c.var.state, signedInDoctor(c));
  // Having no room is an ordinary answer here, unlike in the routes that go through `ownRoom`.
  return c.json(room ? roomView(room) : NO_ROOM);
});

doctorRoom.post('/api/instantAppointment/changeAvailabilityStatus', async (c) => {
  const doctor = signedInDoctor(c);
  const body = await input.jsonBody(c);
  const isOnline = input.oneOf([0, 1])(body.availabilityStatus) === 1;
  ownRoom(c, doctor, body.channel_name).isOnline = isOnline;
  return c.json(DONE);
});

/**
 * `fetchUsers` has no branch of its own below: it changes nothing and just gets the current
 * patient back.
 */
const EVENTS = ['reviewStatus', 'fetchLostAppointment', 'fetchUsers', 'appointmentCancelled'] as const;

doctorRoom.post('/api/instantAppointment/changeStatus', async (c) => {
  const doctor = signedInDoctor(c);
  const body = await input.jsonBody(c);
  const event = input.oneOf(EVENTS)(body.event_name);
  const room = ownRoom(c, doctor, body.channel_name);
  // Returns early because it answers about the patient asked for, not about whoever is current.
  // The room must still exist, as `ownRoom` has already run.
  if (event === 'fetchLostAppointment') {
    const stay = lastStayOf(c.var.state, doctor, input.wholeNumber(body.userId));
    return c.json(stay ? currentPatientView(c, stay) : {});
  }
  // The next patient is called before the reply is built, so the answer can already show him as
  // current.
  if (event === 'reviewStatus') callNext(c.var.state, room);
  if (event === 'appointmentCancelled') {
    // The reason is read first, so a blank one is refused while the stay is still untouched.
    // Without a userId the current patient is declined.
    const reason = reasonIn(body);
    decline(c.var.state, stayOf(room, input.optional(body.userId, input.wholeNumber)), reason);
  }
  // Read after the event has been handled; an empty object means that nobody is current.
  return c.json(room.current ? currentPatientView(c, room.current) : {});
});

doctorRoom.post('/api/instantAppointment/decline/allAppointment/waitingList', async (c) => {
  const doctor = signedInDoctor(c);
  const body = await input.jsonBody(c);
  // Checked before the queue is declined, so a missing reason leaves everyone waiting.
  const reason = reasonIn(body);
  declineQueue(c.var.state, ownRoom(c, doctor, body.channel_name), reason);
  return c.json(DONE);
});

/** A call that has begun can be started again by the appointment's id, also after the room has closed. */
doctorRoom.post('/api/instantAppointment/startEncounter', async (c) => {
  const { state } = c.var;
  const doctor = signedInDoctor(c);
  const body = await input.jsonBody(c);
  const id = input.optional(body.appointmentId, input.wholeNumber);
  // With an appointment id the room is not consulted, only the doctor's own appointments, which is
  // why this works after closing. Without one, the channel and the userId are both needed.
  const stay =
    id === null
      ? stayOf(ownRoom(c, doctor, body.channel_name), input.wholeNumber(body.userId))
      : ownAppointment(state, doctor, id);
  startCall(state, stay);
  return c.json<InstantStartEncounterReply>({ appointmentId: stay.id });
});

// Counts only those waiting; a patient already called is in `current` and not in the queue.
doctorRoom.get('/api/instantAppointment/getPatientsCount', (c) =>
  c.json(ownRoom(c, signedInDoctor(c), c.req.query('channelName')).queue.length),
);

doctorRoom.get('/api/instantAppointment/room/getListOfAllPatients', (c) =>
  c.json(ownRoom(c, signedInDoctor(c), c.req.query('channelName')).queue.map((stay) => waitingView(c, stay))),
);
