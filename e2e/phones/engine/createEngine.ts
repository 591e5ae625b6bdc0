import vm from 'node:vm';
import type { Clock } from './Clock';

// The phones' engine applies today's offset to every date. Libya's was another in the past.
process.env.TZ = 'Etc/GMT-2';

/** Node has these; the phones' engine, with the bundle's polyfills, does not. */
const LACKING = `
  Array.prototype.toSorted Array.fromAsync Object.groupBy Map.groupBy Iterator RegExp.escape FinalizationRegistry
  Atomics SharedArrayBuffer WebAssembly Temporal Intl.PluralRules Intl.RelativeTimeFormat Intl.ListFormat
  Intl.DisplayNames Intl.Segmenter Intl.Locale Intl.DurationFormat Intl.supportedValuesOf`;

const FRAME_MS = 16;

type Callback = (...args: unknown[]) => void;

function timersOn(clock: Clock) {
  const lengthOf = (ms: unknown) => Math.max(Number(ms) || 0, 0);
  return {
    setTimeout: (run: Callback, ms: unknown, ...args: unknown[]) =>
      clock.after(lengthOf(ms), () => run(...args)),
    setInterval: (run: Callback, ms: unknown, ...args: unknown[]) =>
      clock.after(lengthOf(ms), () => run(...args), Math.max(lengthOf(ms), 1)),
    requestAnimationFrame: (run: Callback) => clock.after(FRAME_MS, () => run(clock.elapsed)),
    clearTimeout: clock.cancel,
    clearInterval: clock.cancel,
    cancelAnimationFrame: clock.cancel,
    nativePerformanceNow: () => clock.elapsed,
  };
}

function dateOn(clock: Clock, RealDate: DateConstructor) {
  RealDate.now = clock.now;
  return new Proxy(RealDate, {
    construct: (target, args, subclass) =>
      Reflect.construct(target, args.length ? args : [clock.now()], subclass),
  });
}

/** The global object of a new JavaScript context that has what Hermes has, and takes its time from the given clock. */
export function createEngine(clock: Clock) {
  const engine = vm.createContext(vm.constants.DONT_CONTEXTIFY);
  for (const path of LACKING.trim().split(/\s+/)) vm.runInContext(`delete ${path}`, engine);
  return Object.assign(engine, timersOn(clock), {
    Date: dateOn(clock, engine.Date),
    TextEncoder,
    atob,
    btoa,
    HermesInternal: {
      hasPromise: () => true,
      // Node tracks rejected promises itself, and `road` listens to it.
      enablePromiseRejectionTracker() {},
      getRuntimeProperties: () => ({}),
    },
  });
}
