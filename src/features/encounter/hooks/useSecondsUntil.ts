import { useAtTime } from '@/foundation/clock';

/** The seconds left until this time; 0 once it has passed. */
export const useSecondsUntil = (time: number) =>
  useAtTime((now) => Math.max(Math.ceil((time - now) / 1000), 0));
