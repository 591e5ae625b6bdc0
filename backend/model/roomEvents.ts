/*
 * Sends live events to the listeners in a doctor's instant room. All listeners of all rooms share
 * one list on the state, so each event is filtered by doctor and then by role before it is sent.
 */
import type { InstantRoomChannel, InstantRoomEvents } from '@/records';
import { meagreEvent } from '../http/meagre';
import type { InstantRoom } from './InstantRoom';
import type { Doctor, State } from './State';

type ServerEvents = Omit<InstantRoomEvents, `client-${string}`>;

export const channelOf = ({ id }: Doctor): InstantRoomChannel => `presence-${id}`;

/** The events that only patients or only doctors hear. Everybody in the room hears the others. */
const ONLY_FOR: Partial<Record<keyof ServerEvents, 'ROLE_PATIENT' | 'ROLE_DOCTOR'>> = {
  yourNumber: 'ROLE_PATIENT',
  reviewStatus: 'ROLE_PATIENT',
  appointmentCancelled: 'ROLE_PATIENT',
  joinEncounter: 'ROLE_PATIENT',
  removed_doctor: 'ROLE_PATIENT',
  doctorLeftRoom: 'ROLE_PATIENT',
  No_User_InChannel: 'ROLE_DOCTOR',
};

export function tellRoom<Event extends keyof ServerEvents>(
  state: State,
  doctor: Doctor,
  event: Event,
  message: ServerEvents[Event],
) {
  // Undefined for an event that is not restricted, which then passes the role test for everyone.
  const role = ONLY_FOR[event];
  for (const listener of state.instantRooms.listeners) {
    if (listener.doctor === doctor && (!role || listener.person.role === role)) {
      listener.send(event, { message: state.isMeagre ? meagreEvent(event, message) : message });
    }
  }
}

/**
 * Every patient in the room hears every number, so the id tells whose it is. The second in the
 * queue gets 2.
 */
export const tellPlaces = (state: State, { doctor, queue }: InstantRoom) =>
  queue.forEach(({ patient }, index) =>
    tellRoom(state, doctor, 'yourNumber', { id: patient.id, myNumber: index + 1 }),
  );
