/** Slots are never stored: they are cut from the windows, and taken by the appointments that overlap them. */
import { isPendingOrApproved } from './appointments';
import type { Doctor, State, Window } from './State';
import { DAY } from './time';
import { PERIOD } from './windows';

export interface Slot {
  id: number;
  start: number;
  end: number;
  window: Window;
}

const IDS_PER_WINDOW = 1_000_000;
const BOOKABLE_AHEAD = 60 * DAY;

/** The slots of a window that start from now on and no later than `until`, ascending. */
function* cut(window: Window, until = Infinity): Generator<Slot> {
  const now = Date.now();
  const period = PERIOD[window.recurrence];
  const lastStart = Math.min(until, window.recurrence ? now + BOOKABLE_AHEAD : window.start + DAY);
  let number = 0;
  for (let shift = 0; window.start + shift <= lastStart; shift += period) {
    for (let end = window.start + window.slotLength; end <= window.end; end += window.slotLength) {
      const slot = { start: end - window.slotLength + shift, end: end + shift, window };
      const id = window.id * IDS_PER_WINDOW + number++;
      if (slot.start >= now && slot.start <= lastStart) yield { id, ...slot };
    }
  }
}

export const slotsOf = (windows: Window[], until?: number) =>
  windows.flatMap((window) => [...cut(window, until)]).sort((a, b) => a.start - b.start);

/** Returns a function that says whether a slot of this doctor is free. */
export function freeTimeOf(state: State, doctor: Doctor) {
  const taken = state.appointments.filter(
    (appointment) =>
      appointment.doctor === doctor && isPendingOrApproved(appointment) && !appointment.modes.chatOnly,
  );
  return (slot: Slot) => !taken.some(({ start, end }) => start < slot.end && slot.start < end);
}

/** When the first free slot starts, or Infinity. It looks no further, since a list asks this about every doctor. */
function firstFreeStart(windows: Window[], isFree: (slot: Slot) => boolean) {
  const starts = windows.map((window) => {
    for (const slot of cut(window)) if (isFree(slot)) return slot.start;
    return Infinity;
  });
  return Math.min(...starts);
}

/** Sorts doctors by their first free slot in the wanted windows. */
export const nearestFirst = (state: State, doctors: Doctor[], isWanted: (window: Window) => boolean) =>
  doctors
    .map((doctor) => ({
      doctor,
      start: firstFreeStart(doctor.windows.filter(isWanted), freeTimeOf(state, doctor)),
    }))
    .sort((a, b) => a.start - b.start || a.doctor.id - b.doctor.id)
    .map(({ doctor }) => doctor);
