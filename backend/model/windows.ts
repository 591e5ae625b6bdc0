import type { Doctor, Window } from './State';
import { DAY } from './time';

export type Hours = Pick<Window, 'start' | 'end' | 'recurrence'>;

/** After what time a window repeats, by its recurrence: never, daily or weekly. */
export const PERIOD = { 0: Infinity, 1: DAY, 2: 7 * DAY };

/** The times of a window in the week after `from`. A week is enough, since every repetition begins anew after it. */
function timesOf({ start, end, recurrence }: Hours, from: number) {
  if (!recurrence) return [{ start, end }];
  const period = PERIOD[recurrence];
  const first = Math.max(0, Math.floor((from - end) / period)) * period;
  const times = [];
  for (let shift = first; start + shift < from + 8 * DAY; shift += period)
    times.push({ start: start + shift, end: end + shift });
  return times;
}

function overlap(a: Hours, b: Hours) {
  const from = Math.max(a.start, b.start);
  return timesOf(a, from).some((one) =>
    timesOf(b, from).some((other) => one.start < other.end && other.start < one.end),
  );
}

/** Whether these hours lie ahead, last a day at most, and never overlap the doctor's other windows. */
export const canOffer = (doctor: Doctor, hours: Hours) =>
  hours.start >= Date.now() &&
  hours.start < hours.end &&
  hours.end - hours.start <= DAY &&
  !doctor.windows.some((window) => overlap(window, hours));
