export { CLOCK_TOLERANCE_MS, correctClock, now, restoreClock } from './clock';
export { useAtTime, useNow } from './useAtTime';
