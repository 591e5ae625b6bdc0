import { useSyncExternalStore } from 'react';
import { followClock, now } from './clock';

/** Gives a value that depends on the time. The component is drawn again when the value changes, not every second. */
export const useAtTime = <Value extends string | number | boolean | undefined>(
  read: (now: number) => Value,
): Value => useSyncExternalStore(followClock, () => read(now()));

const MINUTE_MS = 60_000;

/** The present minute, for lists and days. A rule whose answer must change on the second takes `useAtTime`. */
export const useNow = () => useAtTime((time) => time - (time % MINUTE_MS));
