/*
 * Plays whole visits to instant rooms, where a doctor opens a room, patients queue and pay on
 * entry, and the doctor calls them one by one. The helpers send Omar's and the patients' requests
 * with valid defaults, so a test states only what differs. The clock is moved by hand, since rooms
 * and calls end by time. The last test runs each way a stay can end and compares the money on both
 * sides.
 */
import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import type {
  AppointmentDTO,
  ChannelUserAppointment,
  DoctorInstantRoom,
  InstantDoctor,
  InstantStartEncounterReply,
  PatientRoomStay,
} from '@/records';
import { passTime } from '../model/appointmentClock';
import { HOUR, MINUTE, toServerTime } from '../model/time';
import { HANA, MUSTAFA, OMAR } from '../seeds/doctorTable';
import { AMAL, HUDA, YOUSEF } from '../seeds/seedPatients';
import { NOW, testServer } from '../testing/testServer';

const AUTH = 'POST /api/instantAppointment/auth';
const CHANGE = 'POST /api/instantAppointment/changeStatus';
const START = 'POST /api/instantAppointment/startEncounter';
const LEAVE = 'POST /api/instantAppointment/leaveRoom';
/**
 * The doctor's id in the channel name is what ties a room to its doctor.
 */
const channel_name = `presence-${OMAR}`;

/**
 * A valid opening by Omar at the test clock's start. Fields in `more` come last and override it,
 * as in patientBody.
 */
const doctorBody = (more: object = {}) => ({
  socket_id: '1.2',
  channel_name,
  user_type: 'doctor',
  id: OMAR,
  fee: 20,
  room_end_time: toServerTime(NOW + HOUR),
  ...more,
});
/**
 * By default this is a first entry, without a promotional code. promoMeta is JSON text inside the
 * body, so tests that change it must stringify it again.
 */
const patientBody = (id: number, more: object = {}) => ({
  socket_id: '1.2',
  channel_name,
  id,
  user_type: 'patient',
  problem_details: 'A cough',
  status: 'pending',
  start_time: toServerTime(NOW),
  is_new_appointment: true,
  appointment_paying_method: 0,
  promoMeta: JSON.stringify({ promoCode: null, platform: 2 }),
  ...more,
});

/** `open` opens Omar's room for an hour, at $20. */
function openedRoom(t: TestContext) {
  const server = testServer(t);
  const { state, answer, refusal } = server;
  const account = (id: number) => [...state.patients, ...state.doctors].find((one) => one.id === id)!.account;
  return {
    ...server,
    // Balances are kept in hundredths, and the tests count in whole dollars.
    balanceOf: (id: number) => account(id).balance / 100,
    // The room's events name a patient by this account id, not by the patient id that signs in.
    userId: (id: number) => account(id).id,
    open: (more?: object) => answer(AUTH, { as: OMAR, body: doctorBody(more) }),
    enter: (id: number, more?: object) => answer(AUTH, { as: id, body: patientBody(id, more) }),
    refuse: (status: number, id: number, more?: object) =>
      refusal(status, AUTH, { as: id, body: patientBody(id, more) }),
    stayOf: (id: number) =>
      answer<PatientRoomStay>('POST /api/instantAppointment/getPatientData', {
        as: id,
        body: { channel_name },
      }),
    change: (event_name: string, more?: object) =>
      answer<ChannelUserAppointment>(CHANGE, { as: OMAR, body: { channel_name, event_name, ...more } }),
    room: () => answer<DoctorInstantRoom>('GET /api/instantAppointment/getInstantDoctor', { as: OMAR }),
  };
}

test('entering a room books and charges once, however often the connection is renewed', async (t) => {
  const { answer, balanceOf, enter, open, refuse, stayOf, send, wait } = openedRoom(t);
  // No room is open yet. Once it is, a renewal by someone who never entered gives 404 instead, and
  // creates no stay.
  await refuse(409, AMAL);
  await open();
  await refuse(404, AMAL, { is_new_appointment: false });
  assert.deepEqual(await stayOf(AMAL), {});

  const promoMeta = JSON.stringify({ promoCode: 'welcome', platform: 1 });
  // This entry goes out as a form, so numbers and booleans arrive as text and must be understood
  // all the same.
  const form = new URLSearchParams(
    Object.entries(patientBody(AMAL, { promoMeta, appointment_paying_method: 2 })).map(([key, value]) => [
      key,
      String(value),
    ]),
  );
  // The second round repeats the first entry word for word, still marked as new, and must not book
  // or charge again.
  for (let times = 0; times < 2; times++) {
    const response = await send(AUTH, { as: AMAL, body: String(form) });
    assert.match(JSON.stringify(await response.json()), /"auth":"local:[0-9a-f]{64}".*patient-11/);
  }
  // This renewal carries the default paying method 0 and no code. The stay must keep the 2 and the
  // 'welcome' of the first entry, and take over only the status.
  await enter(AMAL, { is_new_appointment: false, status: 101 });
  const stay = await stayOf(AMAL);
  assert.deepEqual(
    [stay.status, stay.isPayWithPromo, stay.promoMeta],
    [101, 2, JSON.stringify({ promoCode: 'welcome', platform: 1 })],
  );
  // Her promotional credit of $15 and the $5 of the code have paid the fee, so her real balance is untouched.
  assert.equal(balanceOf(AMAL), 120);
  const [newest] = await answer<AppointmentDTO[]>('GET /api/appointment/patient/view', { as: AMAL });
  assert.deepEqual([newest?.appointmentId, newest?.fee, newest?.promoPaid], [stay.appointmentId, 20, true]);

  // The room was opened for one hour from the start, so it has now ended and takes nobody else.
  wait(HOUR);
  await refuse(409, YOUSEF);
});

test('a doctor opens only his own room, and patients join it only as themselves and with enough credit', async (t) => {
  const { refusal, enter, open, refuse, answer, change, room, balanceOf } = openedRoom(t);
  // Each row spoils one thing in a valid opening. In the fourth Hana gives her own id, but the
  // channel is still Omar's. Mustafa's request is consistent and is refused with 409, not 403.
  for (const [status, as, more] of [
    [400, OMAR, { fee: 15 }],
    [400, OMAR, { room_end_time: toServerTime(NOW) }],
    [403, OMAR, { id: HANA }],
    [403, HANA, { id: HANA }],
    [403, AMAL, { id: AMAL }],
    [409, MUSTAFA, { id: MUSTAFA, channel_name: `presence-${MUSTAFA}` }],
  ] as const) {
    await refusal(status, AUTH, { as, body: doctorBody(more) });
  }
  await open();
  await refuse(402, YOUSEF);
  await refuse(403, YOUSEF, { id: AMAL });
  await refuse(400, AMAL, { appointment_paying_method: 3 });
  const promoMeta = JSON.stringify({ promoCode: 'SUMMER', platform: 1 });
  // The status inside the reply sets a refused code apart from other bad requests, which also
  // answer 400.
  assert.equal((await refuse(400, AMAL, { promoMeta })).status, 40500);

  await enter(AMAL);
  // Opening again while Amal waits only reconnects the doctor: the fee stays 20, the end stays one
  // hour away, and she stays in the queue.
  await open({ fee: 0, room_end_time: toServerTime(NOW + 9 * HOUR) });
  assert.deepEqual(await room(), {
    channel_name,
    roomEndTime: toServerTime(NOW + HOUR),
    patientCount: 1,
    fee: 20,
    patientId: null,
    appointmentId: null,
  });
  const availability = (availabilityStatus: number) =>
    answer('POST /api/instantAppointment/changeAvailabilityStatus', {
      as: OMAR,
      body: { channel_name, availabilityStatus },
    });
  const listed = async () =>
    (await answer<InstantDoctor[]>('GET /api/instantAppointment/getDoctors', { as: HUDA })).map(
      ({ doctorDTO, specialty_id, patientCount }) => [doctorDTO.id, specialty_id, patientCount],
    );
  // A room is listed once for each of the doctor's specialities, so Omar appears twice. Hiding him
  // below therefore takes the list from 4 to 2.
  assert.deepEqual(await listed(), [
    [24, 5, 0],
    [22, 2, 0],
    [OMAR, 3, 1],
    [OMAR, 1, 1],
  ]);
  // Being unavailable keeps new patients out but does not empty the room: Amal is still the first
  // to be called later.
  await availability(0);
  await refuse(409, HUDA);
  assert.equal((await listed()).length, 2);
  await availability(1);
  await enter(HUDA);
  assert.equal(balanceOf(HUDA), 10);

  // A room that is not one's own, or in which one has no stay, answers 404.
  await refusal(404, CHANGE, { as: HANA, body: { channel_name, event_name: 'reviewStatus' } });
  await refusal(404, LEAVE, { as: YOUSEF, body: { channel_name } });
  await refusal(404, LEAVE, { as: HANA, body: { channel_name } });
  // This cancellation gives neither a patient nor a reason.
  await refusal(400, CHANGE, { as: OMAR, body: { channel_name, event_name: 'appointmentCancelled' } });
  assert.equal((await change('reviewStatus')).patient.id, AMAL);
  // The doctor has not decided about Amal, so she queues behind Huda and is called again after her.
  assert.equal((await change('reviewStatus')).patient.id, HUDA);
  assert.equal((await change('reviewStatus')).patient.id, AMAL);
});

test('every paid stay is refunded or pays the doctor', async (t) => {
  // Amounts are in dollars. Of the fee of 20 the doctor gets 16, also when the patient never comes
  // to the call. She gets everything back if she was not called in, or if he reports that the call
  // failed.
  const endings: Record<string, [status: number, patientPays: number, doctorGets: number]> = {
    'left the queue': [108, 0, 0],
    'left in review': [108, 0, 0],
    'declined in the queue': [103, 0, 0],
    'declined with all others': [103, 0, 0],
    'declined in review': [103, 0, 0],
    'room closed while waiting': [108, 0, 0],
    'room closed in review': [108, 0, 0],
    'end time passed': [108, 0, 0],
    'left during the call': [106, 20, 16],
    'room closed during the call': [106, 20, 16],
    'never came to the call': [107, 20, 16],
    'doctor says it took place': [106, 20, 16],
    'doctor says it failed': [107, 0, 0],
  };
  for (const [ending, outcome] of Object.entries(endings)) {
    await t.test(ending, async (subtest) => {
      // Each ending gets its own server, so no balance or stay carries over to the next.
      const { answer, balanceOf, change, enter, open, send, state, stayOf, userId } = openedRoom(subtest);
      const before = [balanceOf(AMAL), balanceOf(OMAR)] as const;
      await open();
      await enter(AMAL);
      assert.equal(balanceOf(AMAL), before[0] - 20);
      const { appointmentId } = await stayOf(AMAL);
      // The words of an ending choose the steps that are played. 'left in review' calls the
      // patient and lets her leave, while 'end time passed' matches nothing and leaves all to the
      // clock. A new ending must be worded with this in mind.
      const has = (...words: string[]) => words.some((word) => ending.includes(word));
      const isCalled = has('review', 'call', 'doctor says');
      if (isCalled) await change('reviewStatus');
      if (has('call', 'doctor says')) {
        const body = { channel_name, event_name: 'joinEncounter', userId: userId(AMAL) };
        // Starting twice must give the same appointment and, as the sums below show, pay the
        // doctor once.
        for (let times = 0; times < 2; times++)
          assert.deepEqual(await answer<InstantStartEncounterReply>(START, { as: OMAR, body }), {
            appointmentId,
          });
        // Asking for the call pass is what counts as coming to the call. Without it the stay ends
        // as 107 instead of 106.
        if (!has('never')) await answer(`GET /api/agora/rtc?appointmentId=${appointmentId}`, { as: AMAL });
      }
      const cancel_reason = 'Please see a dermatologist.';
      // The patient sends 'declined', yet her stay must end as 108, left, and not as 103, which is
      // kept for the doctor's refusal.
      if (has('left')) await answer(LEAVE, { as: AMAL, body: { channel_name, status: 'declined' } });
      if (has('room closed')) await answer(LEAVE, { as: OMAR, body: { channel_name, user_type: 'doctor' } });
      if (has('declined with all'))
        await answer('POST /api/instantAppointment/decline/allAppointment/waitingList', {
          as: OMAR,
          body: { channel_name, cancel_reason },
        });
      else if (has('declined'))
        assert.deepEqual(await change('appointmentCancelled', { userId: userId(AMAL), cancel_reason }), {});
      if (has('took place'))
        await send(`PUT /api/appointment/successfully/conducted/${appointmentId}`, { as: OMAR });
      // Starting again after the call was reported as held still answers with its id, this time
      // found by appointment instead of by user.
      const again = { channel_name, event_name: 'joinEncounter', appointmentId };
      if (has('took place'))
        assert.deepEqual(await answer(START, { as: OMAR, body: again }), { appointmentId });
      if (has('it failed'))
        await send(`PUT /api/appointment/unsuccessfully/conducted/${appointmentId}?type=2`, {
          as: OMAR,
          body: 'The line broke.',
        });
      // This goes beyond the room's hour, so whatever the steps above left open is settled by
      // time.
      passTime(state, 90 * MINUTE + 1);
      const { status, decline_reason } = await stayOf(AMAL);
      // The patient's balance is subtracted from its earlier value and the doctor's the other way
      // round, so both sums are positive. A refund of the 20 taken on entry gives 0.
      assert.deepEqual([status, before[0] - balanceOf(AMAL), balanceOf(OMAR) - before[1]], outcome);
      if (status === 103) assert.equal(decline_reason, cancel_reason);
      // The two that remain are the seeded rooms of other doctors.
      assert.equal(state.instantRooms.open.length, 2, 'an ended room is closed');
    });
  }
});
