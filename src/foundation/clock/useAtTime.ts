import { useSyncExternalStore } from 'react';
import { followClock, now } from './clock';

/** What depends on the time. The component is drawn again when it changes, and not at each second. */
export const useAtTime = <Value extends string | number | boolean | undefined>(
  read: (now: number) => Value,
): Value => useSyncExternalStore(followClock, () => read(now()));

const MINUTE_MS = 60_000;

/** The present minute, for lists and days. A rule that must turn to the second takes `useAtTime`. */
export const useNow = () => useAtTime((now) => now - (now % MINUTE_MS));
