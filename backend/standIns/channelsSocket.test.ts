/*
 * Drives the room's socket with the apps of one doctor and his patients, all connected through
 * `roomServer`. The first test changes a queue of 50 step by step and compares the order held in
 * `state` with the place each patient's app knows. The second covers who may enter, which events
 * apps may send to each other, and when an absent doctor counts as away. Checks that depend on
 * frames still under way are handed to `soon` as functions.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import { newAccount, newPatient } from '../model/people';
import type { Patient } from '../model/State';
import { OMAR } from '../seeds/doctorTable';
import { roomServer } from '../testing/roomServer';

const nameOf = (n: number) => {
  const name = { firstName: 'Patient', lastName: String(n) };
  return { en: name, ar: name };
};
/**
 * The offsets give each patient a separate id, account and phone number: 7 becomes patient 5007
 * with account 6007 and a phone number ending in 5007.
 */
const numbered = (n: number) =>
  newPatient(5000 + n, {
    account: newAccount(6000 + n, { phoneNumber: `+2189100${5000 + n}` }),
    name: nameOf(n),
  });

test(
  'each of 50 patients in a queue is told the right place after every change',
  { timeout: 60_000 },
  async (t) => {
    const { state, doctor, ask, enter, soon } = await roomServer(t, OMAR);
    const patients = Array.from({ length: 50 }, (_, n) => numbered(n));
    state.patients.push(...patients);
    const omar = await enter(doctor);
    const rooms = new Map(
      await Promise.all(patients.map(async (patient) => [patient, await enter(patient)] as const)),
    );
    const queue = () => state.instantRooms.open.at(-1)!.queue.map(({ patient }) => patient);
    // The order in `state` is compared at once, the places in the apps through `soon`. Places
    // count from 1, so the patient at index 0 must have been told 1.
    const everyPlaceIsRight = (expected: Patient[]) => {
      assert.deepEqual(
        queue().map(({ id }) => id),
        expected.map(({ id }) => id),
      );
      return soon(() =>
        assert.deepEqual(
          expected.map((patient) => rooms.get(patient)!.place()),
          expected.map((_, index) => index + 1),
        ),
      );
    };
    const change = (event_name: string, more?: object) =>
      ask(doctor, 'changeStatus', { event_name, ...more });

    // The order is read from the queue and not from `patients`, because the 50 enter concurrently
    // and may be queued in another order.
    const all = queue();
    assert.equal(all.length, 50);
    await everyPlaceIsRight(all);
    await soon(() => assert.deepEqual([omar.count('newUserAdded'), omar.count('yourNumber')], [50, 0]));

    const [first, second, third, ...others] = all as [Patient, Patient, Patient, ...Patient[]];
    // The first call takes the first patient out of the queue. The second call takes out the next
    // one and puts the first back at the end.
    assert.equal((await change('reviewStatus')).user_id, first.account.id);
    await everyPlaceIsRight([second, third, ...others]);
    await change('reviewStatus');
    await everyPlaceIsRight([third, ...others, first]);
    await ask(third, 'leaveRoom');
    await everyPlaceIsRight([...others, first]);

    // The queue now holds 48 patients, and this one has place 21: those ahead must keep their
    // places while those behind move up by one.
    const declined = others[20]!;
    await change('appointmentCancelled', { userId: declined.account.id, cancel_reason: 'Full' });
    const left = [...others.filter((patient) => patient !== declined), first];
    await everyPlaceIsRight(left);

    // A lost connection does not cost the patient his place. The test waits until the doctor has
    // heard of the departure, so that the return is a new entry and not a second connection beside
    // the old one.
    rooms.get(left[0]!)!.drop();
    await soon(() => assert.equal(omar.count('pusher_internal:member_removed'), 1));
    rooms.set(left[0]!, await enter(left[0]!));
    await everyPlaceIsRight(left);

    await ask(doctor, 'decline/allAppointment/waitingList', { cancel_reason: 'Full' });
    await everyPlaceIsRight([]);
    // `first` stayed connected and hears of every cancellation in the room, not just his own: one
    // for `declined` and one for each of the 47 in `left`, 48 in all.
    await soon(() => assert.equal(rooms.get(first)!.count('appointmentCancelled'), 1 + left.length));
    assert.equal(omar.count('appointmentCancelled'), 0);
  },
);

test(
  'the apps in a room get only permitted events, and the doctor may reload the page',
  { timeout: 30_000 },
  async (t) => {
    const { state, doctor, enter, soon } = await roomServer(t, OMAR);
    const [amal, yousef] = state.patients as [Patient, Patient];
    // The doctor has not entered yet, and until he does a patient is refused.
    await assert.rejects(enter(amal));
    const omar = await enter(doctor);
    await assert.rejects(enter(amal, { auth: `local:${'0'.repeat(64)}` }), { status: 401 });
    const [hers, his] = [await enter(amal), await enter(yousef)];

    // As in a page reload where the new connection arrives before the old one ends: the doctor
    // stays a member throughout.
    const sameDoctor = await enter(doctor);
    omar.drop();
    // Both apps try all three events, but of the six attempts only two fit the sender's role: the
    // patient's `client-removed_patient` and the doctor's `client-added_member`.
    for (const event of ['client-added_member', 'client-removed_patient', 'client-anything']) {
      hers.tell(event);
      sameDoctor.tell(event);
    }
    const clientEvents = ({ heard }: typeof hers) =>
      heard.filter(({ event }) => event.startsWith('client-')).map(({ event, user_id }) => [event, user_id]);
    await soon(() =>
      assert.deepEqual(clientEvents(his), [
        ['client-removed_patient', 'patient-11'],
        ['client-added_member', 'doctor-21'],
      ]),
    );
    assert.deepEqual(clientEvents(sameDoctor), [['client-removed_patient', 'patient-11']]);

    sameDoctor.drop();
    await wait(1000);
    const back = await enter(doctor);
    // Together with the first second this makes 5.5 seconds since the drop, so the 5 second
    // absence timer has run out and found the doctor back.
    await wait(4500);
    assert.equal(hers.count('removed_doctor'), 0);
    assert.equal(hers.count('pusher_internal:member_added'), 2, 'Yousef, and the doctor who came back');
    back.drop();
    // This time nobody returns before the timer ends, so the patients are told and the room is
    // marked. The next entry clears the mark at once.
    await soon(() => assert.equal(hers.count('removed_doctor'), 1));
    assert.equal(state.instantRooms.open.at(-1)!.isAway, true);
    await enter(doctor);
    assert.equal(state.instantRooms.open.at(-1)!.isAway, false);
  },
);
