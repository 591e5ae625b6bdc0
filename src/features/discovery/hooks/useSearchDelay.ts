import { useEffect, useRef } from 'react';

const DELAY_MS = 2000;

/** Holds a search back until the typing has stopped. Leaving the screen cancels it. */
export function useSearchDelay() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancel = () => clearTimeout(timer.current);
  useEffect(() => cancel, []);

  function restart(search: () => void) {
    cancel();
    timer.current = setTimeout(search, DELAY_MS);
  }
  return { restart, cancel };
}
