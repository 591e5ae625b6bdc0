import { useEffect, useRef, useState } from 'react';
import type { Reading } from '@/store/useRead';

type Found = Pick<Reading<unknown>, 'data' | 'loading' | 'failed'>;

/** Holds a search back until the typing has stopped. Leaving the screen cancels it. */
export function useSearchDelay(delayMs: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isWaiting, setWaiting] = useState(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  function cancel() {
    clearTimeout(timer.current);
    setWaiting(false);
  }

  function restart(search: () => void) {
    cancel();
    setWaiting(true);
    timer.current = setTimeout(() => {
      setWaiting(false);
      search();
    }, delayMs);
  }

  /** Meanwhile the loader shows: what the last search found must not be pressed under other words. */
  const covered = <Read extends Found>(found: Read): Read =>
    isWaiting ? { ...found, data: null, loading: true, failed: false } : found;

  return { restart, cancel, covered };
}

export type SearchDelay = ReturnType<typeof useSearchDelay>;
