/**
 * The one source of time: the phone's clock, which may be hours off, corrected by the server's answers. The server
 * decides by its own time what can be joined, paid or cancelled.
 */
import { deviceStorage } from '../storage/deviceStorage';

/** We correct no smaller difference: nobody misses a few seconds, and we cannot measure much better. */
const TOLERANCE_MS = 3000;
const BEAT_MS = 1000;

/** By how much a time that the server has written can differ from ours. */
export const CLOCK_TOLERANCE_MS = TOLERANCE_MS + 2000;

/** No answer takes this long. If one seems to, the phone slept or its clock was set meanwhile. */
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

/** Until the server's first answer, we take the phone's clock to be as wrong as we found it last time. */
export async function restoreClock() {
  const kept = Number(await deviceStorage.get('clockCorrection').catch(() => null));
  if (kept) setCorrection(kept);
}

/**
 * Corrects the clock by the `Date` header of an answer that comes from no cache. The header has whole seconds,
 * and was written at any moment while the request was under way: a slow answer says little.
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

/** Calls `reader` every second, and when the clock has been corrected. */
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
