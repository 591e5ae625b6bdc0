/** How a doctor's room opens and closes, and who may join it. */
import { endStay } from './appointmentMoves';
import { Status } from './appointments';
import type { InstantRoom } from './InstantRoom';
import { channelOf, tellRoom } from './roomEvents';
import type { Doctor, State } from './State';

export const roomOf = (state: State, doctor: Doctor) =>
  state.instantRooms.open.find((room) => room.doctor === doctor);

/** Whether patients see this room in their list, and can join it. */
export const takesPatients = ({ isOnline, isAway, end }: InstantRoom) =>
  isOnline && !isAway && Date.now() < end;

export const newRoom = (given: Pick<InstantRoom, 'doctor' | 'fee' | 'end'>): InstantRoom => ({
  ...given,
  isOnline: true,
  isAway: false,
  queue: [],
  current: null,
  arriving: new Set(),
});

/** Closes a room. Patients whom the doctor has not seen yet get their money back. */
export function closeRoom(state: State, room: InstantRoom) {
  const { doctor, queue, current } = room;
  state.instantRooms.open = state.instantRooms.open.filter((open) => open !== room);
  const unseen = current?.status === Status.INSTANT_IN_REVIEW ? [current, ...queue] : queue;
  for (const appointment of unseen) endStay(state, appointment);
  tellRoom(state, doctor, 'doctorLeftRoom', channelOf(doctor));
}

export function closeEndedRooms(state: State) {
  for (const room of state.instantRooms.open) if (room.end <= Date.now()) closeRoom(state, room);
}
