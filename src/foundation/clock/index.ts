export {
  CLOCK_TOLERANCE_MS,
  correctClock,
  followClock,
  now,
  restoreClock,
  stopwatch,
  watchClock,
} from './clock';
export { useAtTime, useNow } from './useAtTime';
