import { useAtTime } from '@/foundation/clock';

/** It ends at 0. */
export const useSecondsUntil = (time: number) =>
  useAtTime((now) => Math.max(Math.ceil((time - now) / 1000), 0));
