import { useEffect, useRef } from 'react';

/** Holds a search back until the typing has stopped. Leaving the screen cancels it. */
export function useSearchDelay(delayMs: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancel = () => clearTimeout(timer.current);
  useEffect(() => cancel, []);

  function restart(search: () => void) {
    cancel();
    timer.current = setTimeout(search, delayMs);
  }
  return { restart, cancel };
}
