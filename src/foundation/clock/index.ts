export { CLOCK_TOLERANCE_MS, correctClock, followClock, now, restoreClock, stamp, timeOf } from './clock';
export { useAtTime, useNow } from './useAtTime';
