/*
 * Answers the parts of the Pusher protocol that a doctor's room needs: signed subscriptions,
 * member lists, and events that apps send to each other. Each subscription is a listener in the
 * shared `state.instantRooms.listeners`, and who is present is worked out from that set rather
 * than stored. A person may have several connections, so arrivals and departures are announced
 * only for the first and the last of them. The doctor's departure marks the room as away only
 * after a delay.
 */
import { randomInt } from 'node:crypto';
import type { WebSocket } from 'ws';
import * as input from '../http/input';
import { doctorOfChannel } from '../http/roomChannel';
import type { RoomListener } from '../model/InstantRoom';
import { roomOf } from '../model/instantRooms';
import { welcome } from '../model/instantStays';
import { everybody } from '../model/people';
import { channelOf, tellRoom } from '../model/roomEvents';
import { isSigned } from '../model/roomSignature';
import type { Doctor, Person, State } from '../model/State';

const ABSENCE_MS = 5000;
const ACTIVITY_TIMEOUT_S = 120;

/** The events that apps may send to each other, and the role that may send them. */
const CLIENT_EVENTS: Record<string, Person['role'] | undefined> = {
  'client-added_new_patient': 'ROLE_PATIENT',
  'client-removed_patient': 'ROLE_PATIENT',
  'client-patient_joined_encounter': 'ROLE_PATIENT',
  'client-added_member': 'ROLE_DOCTOR',
};

const typeOf = ({ role }: Person) => (role === 'ROLE_PATIENT' ? 'patient' : 'doctor');
/**
 * The prefix keeps a patient and a doctor with the same number apart: `patient-11` and
 * `doctor-11`.
 */
const memberId = (person: Person) => `${typeOf(person)}-${person.id}`;
const memberInfo = (person: Person) => ({ userId: person.id, user_type: typeOf(person) });

/**
 * The `Set` folds the listeners of one person into one member, so a doctor with two open pages is
 * listed once.
 */
const membersOf = (state: State, doctor: Doctor) => [
  ...new Set(
    [...state.instantRooms.listeners].filter((one) => one.doctor === doctor).map((one) => one.person),
  ),
];

/** Tells everybody in the room except the person whom the event is about. */
function tellOthers(
  state: State,
  from: Pick<RoomListener, 'doctor' | 'person'>,
  event: string,
  data: unknown,
) {
  // The comparison is by person, so the person's own other connections hear nothing either.
  // `passOn` leaves out just the sending connection.
  for (const listener of state.instantRooms.listeners) {
    if (listener.doctor === from.doctor && listener.person !== from.person) listener.send(event, data);
  }
}

function frameIn(text: string) {
  try {
    const { event, channel, data } = input.record(JSON.parse(text));
    return { event: input.text(event), channel, data };
  } catch {
    return undefined;
  }
}

/** Plays the Pusher service for the app's `pusher-js` client, which uses only presence channels. */
export function channelsSocket(state: State, socket: WebSocket) {
  const socketId = `${randomInt(1e9)}.${randomInt(1e9)}`;
  const joined = new Map<string, RoomListener>();
  /** The protocol wants `data` as JSON text inside the JSON message. */
  const send = (event: string, data: unknown, more?: object) =>
    socket.send(JSON.stringify({ event, data: JSON.stringify(data), ...more }));

  function subscribe({ channel, auth, channel_data: member }: Record<string, unknown>) {
    const name = input.text(channel);
    const doctor = doctorOfChannel(state, name);
    if (joined.has(name)) return;
    // The signature is checked against this connection's `socketId`, the channel and the member
    // text exactly as received. The text is therefore parsed only afterwards.
    if (!isSigned(input.text(auth), socketId, name, input.text(member))) {
      return send('pusher:subscription_error', { type: 'AuthError', status: 401 }, { channel });
    }
    const { user_id: id } = input.record(JSON.parse(input.text(member)));
    const person = everybody(state).find((one) => memberId(one) === id);
    if (!person) return;
    // This has to be read before the listener is added. Afterwards the person would count as
    // present in any case, and `member_added` would never be sent.
    const wasThere = membersOf(state, doctor).includes(person);
    const listener: RoomListener = {
      doctor,
      person,
      // `user_id` stands beside `data` in the frame and is present only if another app sent the
      // event. Events from the backend itself carry none.
      send: (event, data, sender) =>
        send(event, data, { channel, ...(sender && { user_id: memberId(sender) }) }),
    };
    joined.set(name, listener);
    state.instantRooms.listeners.add(listener);
    const room = roomOf(state, doctor);
    // An open room lists its doctor until he counts as away, even if his app has just lost its connection. The
    // seeded rooms list doctors who have no app at all.
    const members = [...new Set([...membersOf(state, doctor), ...(room && !room.isAway ? [doctor] : [])])];
    const hash = Object.fromEntries(members.map((one) => [memberId(one), memberInfo(one)]));
    const presence = { count: members.length, ids: Object.keys(hash), hash };
    send('pusher_internal:subscription_succeeded', { presence }, { channel });
    if (!wasThere) {
      const data = { user_id: memberId(person), user_info: memberInfo(person) };
      tellOthers(state, listener, 'pusher_internal:member_added', data);
    }
    // A return counts at once. An absence timer that is still running then finds the doctor among
    // the members and does nothing.
    if (person === doctor && room) room.isAway = false;
    // Comes last, when the patient's listener is registered and the member list has been sent.
    if (person.role === 'ROLE_PATIENT') welcome(state, person, doctor);
  }

  function unsubscribe(name: string) {
    const listener = joined.get(name);
    if (!listener) return;
    const { doctor, person } = listener;
    joined.delete(name);
    state.instantRooms.listeners.delete(listener);
    // Asked twice, so it is a function: once right after the listener is removed, and for a doctor
    // again when the delay is over.
    const isGone = () => !membersOf(state, doctor).includes(person);
    if (!isGone()) return;
    tellOthers(state, listener, 'pusher_internal:member_removed', { user_id: memberId(person) });
    if (person !== doctor) return;
    // The doctor may only be reloading the page, so wait before he counts as away.
    setTimeout(() => {
      // The room is looked up again because it may have closed during the delay. Two departures in
      // quick succession leave two timers; the later one finds `isAway` set and does not tell the
      // room a second time.
      const room = roomOf(state, doctor);
      if (!room || room.isAway || !isGone()) return;
      room.isAway = true;
      tellRoom(state, doctor, 'removed_doctor', channelOf(doctor));
    }, ABSENCE_MS).unref();
  }

  function passOn(name: string, event: string, data: unknown) {
    const listener = joined.get(name);
    // An event that is missing from the table yields `undefined`, which equals no role, so unknown
    // events are dropped in the same way as those of the wrong role.
    if (!listener || CLIENT_EVENTS[event] !== listener.person.role) return;
    for (const other of state.instantRooms.listeners) {
      if (other.doctor === listener.doctor && other !== listener) other.send(event, data, listener.person);
    }
  }

  socket.on('message', (text) => {
    const frame = frameIn(String(text));
    // A frame without readable JSON or an event name ends the connection. An error while a
    // readable frame is handled is answered with `pusher:error`, and the connection stays open.
    if (!frame) return socket.close();
    try {
      if (frame.event === 'pusher:ping') send('pusher:pong', {});
      else if (frame.event === 'pusher:subscribe') subscribe(input.record(frame.data));
      else if (frame.event === 'pusher:unsubscribe')
        unsubscribe(input.text(input.record(frame.data).channel));
      else passOn(input.text(frame.channel), frame.event, frame.data);
    } catch {
      send('pusher:error', { code: null, message: 'This was not understood.' });
    }
  });
  // The keys are copied first because `unsubscribe` deletes from `joined` while the loop runs.
  socket.once('close', () => [...joined.keys()].forEach(unsubscribe));
  // The client has to know its `socketId` before it can subscribe, since the signature covers it.
  send('pusher:connection_established', { socket_id: socketId, activity_timeout: ACTIVITY_TIMEOUT_S });
}
