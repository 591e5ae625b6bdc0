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

/** By how much the phone's clock leads one that nobody can set, but that may stand still while the phone sleeps. */
const lead = () => Date.now() - performance.now();

let correction = 0;
let usualLead = lead();
let askServer: (() => Promise<unknown>) | undefined;
let isAsking = false;
let beat: ReturnType<typeof setInterval> | undefined;
const readers = new Set<() => void>();
const tellReaders = () => readers.forEach((reader) => reader());

/** By how much the phone's clock has been set, as long as the server can still tell which of the two times is right. */
function jump() {
  const by = lead() - usualLead;
  return askServer && Math.abs(by) > TOLERANCE_MS ? by : 0;
}

export const now = () => Math.round(Date.now() + correction - jump());

function setCorrection(corrected: number) {
  correction = corrected;
  tellReaders();
}

/** Until the first answer of this start, the phone is taken to be as wrong as it was. */
export async function restoreClock() {
  const kept = Number(await deviceStorage.get('clockCorrection').catch(() => null));
  if (kept) setCorrection(kept);
}

/** From now on `ask`, any request to the server, finds out what a jump of the phone's clock means. */
export const watchClock = (ask: typeof askServer) => void (askServer = ask);

async function settleJump() {
  isAsking = true;
  await askServer?.().catch(() => {});
  isAsking = false;
  // Where the server has not told the time, the phone does.
  usualLead = lead();
  tellReaders();
}

/** Measures by both clocks: the one can be set, and the other can stand still. */
export function stopwatch() {
  const [time, steady] = [Date.now(), performance.now()];
  return () => Math.max(Date.now() - time, performance.now() - steady);
}

/**
 * From the `Date` header, in whole seconds, of an answer that no cache has kept. The server wrote it between the
 * sending and now: a slow answer says little.
 */
export function correctClock(date: string | null | undefined, tookMs: number) {
  const written = Date.parse(date ?? '');
  if (Number.isNaN(written) || tookMs > LONGEST_ANSWER_MS) return;
  const least = written - Date.now();
  const most = least + 1000 + tookMs;
  const fits = (offset: number) => offset > least - TOLERANCE_MS && offset < most + TOLERANCE_MS;
  const held = correction - jump();
  usualLead = lead();
  if (held === correction && fits(held)) return;
  setCorrection([0, held].find(fits) ?? (held < least ? least : most));
  const kept = correction
    ? deviceStorage.set('clockCorrection', String(correction))
    : deviceStorage.remove('clockCorrection');
  kept.catch(() => console.warn('The clock was not kept'));
}

function onBeat() {
  if (jump() && !isAsking) void settleJump();
  tellReaders();
}

/** Told every second, and when the clock has been corrected. */
export function followClock(reader: () => void) {
  readers.add(reader);
  beat ??= setInterval(onBeat, BEAT_MS);
  return () => {
    readers.delete(reader);
    if (readers.size > 0) return;
    clearInterval(beat);
    beat = undefined;
  };
}
