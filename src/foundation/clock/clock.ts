/**
 * The one source of time: the phone's clock, which may be hours off, corrected by the server's answers. The server
 * decides by its own time what can be joined, paid or cancelled.
 */

/** The server's header has whole seconds, and is some time on its way. */
const TOLERANCE_MS = 3000;
const BEAT_MS = 1000;

/** So far a time of the server's can lie from ours. */
export const CLOCK_TOLERANCE_MS = TOLERANCE_MS + 2000;

let correction = 0;
let beat: ReturnType<typeof setInterval> | undefined;
const readers = new Set<() => void>();
const tellReaders = () => readers.forEach((reader) => reader());

export const now = () => Date.now() + correction;

/** A moment to keep, perhaps before the first answer has told by how much the phone is off: read it by `timeOf`. */
export const stamp = () => Date.now();
export const timeOf = (stamped: number) => stamped + correction;

/** From the `Date` header of an answer that was not kept in a cache. */
export function correctClock(date: string | null | undefined) {
  const difference = Date.parse(date ?? '') - Date.now();
  if (Number.isNaN(difference) || Math.abs(difference - correction) < TOLERANCE_MS) return;
  correction = Math.abs(difference) < TOLERANCE_MS ? 0 : difference;
  tellReaders();
}

/** Told every second, and when the clock has been corrected. */
export function followClock(reader: () => void) {
  readers.add(reader);
  beat ??= setInterval(tellReaders, BEAT_MS);
  return () => {
    readers.delete(reader);
    if (readers.size > 0) return;
    clearInterval(beat);
    beat = undefined;
  };
}
