import { useEffect, useState } from 'react';

/** Read from the clock at each tick, since a phone in a pocket stops ticking. It ends at 0. */
export function useSecondsUntil(time: number) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const ticks = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(ticks);
  }, []);
  return Math.max(Math.ceil((time - now) / 1000), 0);
}
