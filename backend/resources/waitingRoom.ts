/*
 * Serves patients who look for an open room or wait in one, and lets patients and doctors leave.
 * The lists are built from the open rooms that still take patients. The other routes start from a
 * channel name, which leads to the doctor and from there to the patient's latest stay with that
 * doctor.
 */
import type { InstantSpecialtyCount } from '@/records';
import { signedIn, signedInPatient } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource, type Call } from '../http/resource';
import { doctorOfChannel } from '../http/roomChannel';
import { news, tell } from '../model/appointmentNews';
import { closeRoom, roomOf, takesPatients } from '../model/instantRooms';
import { changeProblem, latestStay, leave } from '../model/instantStays';
import type { Patient } from '../model/State';
import { found, notFound } from '../refusals';
import { instantDoctorViews, stayView } from '../views/instantRoomViews';

export const waitingRoom = resource({
  'GET /api/instantAppointment/getSpecialty': 'patient',
  'GET /api/instantAppointment/getDoctors': 'patient',
  'POST /api/instantAppointment/getPatientData': 'patient',
  'PUT /api/instantAppointment/updateProblemDetails': 'patient',
  'POST /api/instantAppointment/leaveRoom': 'signed in',
});

/**
 * One room may give several entries, so the result can be longer than the number of rooms.
 */
const listed = (c: Call) =>
  c.var.state.instantRooms.open.filter(takesPatients).flatMap((room) => instantDoctorViews(c, room));

const stayIn = (c: Call, patient: Patient, channel: unknown) =>
  latestStay(c.var.state, patient, doctorOfChannel(c.var.state, channel));

waitingRoom.get('/api/instantAppointment/getSpecialty', (c) => {
  signedInPatient(c);
  const counts = new Map<number, number>();
  // Counts the entries for each specialty: ids 5, 5 and 7 give 5 a count of 2 and 7 a count of 1.
  for (const { specialty_id: id } of listed(c)) counts.set(id, (counts.get(id) ?? 0) + 1);
  return c.json<InstantSpecialtyCount[]>(
    [...counts].map(([specialty_id, doctorCount]) => ({ specialty_id, doctorCount })),
  );
});

// The patient is looked up only for the check. The value is an object, so && goes on to the
// answer.
waitingRoom.get('/api/instantAppointment/getDoctors', (c) => signedInPatient(c) && c.json(listed(c)));

waitingRoom.post('/api/instantAppointment/getPatientData', async (c) => {
  const patient = signedInPatient(c);
  const stay = stayIn(c, patient, (await input.jsonBody(c)).channel_name);
  // Having no stay is a normal answer here, an empty object, whereas changing the problem without
  // one is refused.
  return c.json(stay ? stayView(stay) : {});
});

waitingRoom.put('/api/instantAppointment/updateProblemDetails', async (c) => {
  const from = signedInPatient(c);
  const body = await input.jsonBody(c);
  const problemDetails = input.text(body.problem_details);
  const stay = found(stayIn(c, from, body.channel_name));
  // The change comes before the news, which is made from the stay and so starts from the new text.
  changeProblem(stay, problemDetails);
  tell(c.var.state, stay, news.problemChanged(stay), { from, to: stay.doctor });
  return c.json(DONE);
});

/** Leaving twice is no error: the first answer may have been lost. */
waitingRoom.post('/api/instantAppointment/leaveRoom', async (c) => {
  const { state } = c.var;
  const caller = signedIn(c);
  // The appointment's id is optional. Without it the latest stay is ended, and with another stay's
  // id nothing happens, though the answer is still DONE.
  const { channel_name: channel, appointmentId } = await input.jsonBody(c);
  if (caller.role === 'ROLE_PATIENT') {
    const stay = found(stayIn(c, caller, channel));
    // A request that arrives late must not end the patient's next stay.
    if ((input.optional(appointmentId, input.wholeNumber) ?? stay.id) === stay.id) leave(state, stay);
  } else {
    // A doctor can close only his own room. If it is closed already, the request still succeeds.
    if (doctorOfChannel(state, channel) !== caller) throw notFound();
    const room = roomOf(state, caller);
    if (room) closeRoom(state, room);
  }
  return c.json(DONE);
});
