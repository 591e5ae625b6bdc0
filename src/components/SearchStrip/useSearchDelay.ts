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

  /** Shows the loader while the search waits: nobody should press an old result that does not fit the new words. */
  const covered = <Read extends Found>(found: Read): Read =>
    isWaiting ? { ...found, data: null, loading: true, failed: false } : found;

  return { restart, cancel, covered };
}

export type SearchDelay = ReturnType<typeof useSearchDelay>;
