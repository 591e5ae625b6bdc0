/**
 * The one source of time: the phone's clock, which may be hours off, corrected by the server's answers. The server
 * decides by its own time what can be joined, paid or cancelled.
 */
import { deviceStorage } from '../storage/deviceStorage';

/** Nobody misses a few seconds, and none of our own clocks is better. */
const TOLERANCE_MS = 3000;
const BEAT_MS = 1000;

/** So far a time of the server's can lie from ours. */
export const CLOCK_TOLERANCE_MS = TOLERANCE_MS + 2000;

/** No answer is waited for so long: the clock was set while it was on its way, or the phone slept. */
const LONGEST_ANSWER_MS = 60_000;

let correction = 0;
let beat: ReturnType<typeof setInterval> | undefined;
const readers = new Set<() => void>();
const tellReaders = () => readers.forEach((reader) => reader());

export const now = () => Date.now() + correction;

function setCorrection(corrected: number) {
  correction = corrected;
  tellReaders();
}

/** Until the first answer of this start, the phone is taken to be as wrong as it was. */
export async function restoreClock() {
  const kept = Number(await deviceStorage.get('clockCorrection').catch(() => null));
  if (kept) setCorrection(kept);
}

/**
 * From the `Date` header, in whole seconds, of an answer that no cache has kept. The server wrote it between the
 * sending and now: a slow answer says little.
 */
export function correctClock(date: string | null | undefined, tookMs: number) {
  const written = Date.parse(date ?? '');
  if (Number.isNaN(written) || tookMs < 0 || tookMs > LONGEST_ANSWER_MS) return;
  const least = written - Date.now();
  const most = least + 1000 + tookMs;
  const fits = (offset: number) => offset > least - TOLERANCE_MS && offset < most + TOLERANCE_MS;
  if (fits(correction)) return;
  setCorrection(fits(0) ? 0 : correction < least ? least : most);
  const kept = correction
    ? deviceStorage.set('clockCorrection', String(correction))
    : deviceStorage.remove('clockCorrection');
  kept.catch(() => console.warn('The clock was not kept'));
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
