export {
  CLOCK_TOLERANCE_MS,
  clockCorrection,
  correctClock,
  followClock,
  now,
  restoreClock,
  stamp,
  timeOf,
} from './clock';
export { useAtTime, useNow } from './useAtTime';
