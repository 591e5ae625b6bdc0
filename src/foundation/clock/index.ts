export { CLOCK_TOLERANCE_MS, correctClock, now, restoreClock, stopwatch, watchClock } from './clock';
export { useAtTime, useNow } from './useAtTime';
