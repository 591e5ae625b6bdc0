import { useEffect, useState } from 'react';

/** Read from the clock at each tick, since a phone in a pocket stops ticking. It ends at 0. */
export function useSecondsUntil(time: number) {
  const secondsLeft = () => Math.max(Math.ceil((time - Date.now()) / 1000), 0);
  const [seconds, setSeconds] = useState(secondsLeft);
  useEffect(() => {
    const ticks = setInterval(() => setSeconds(secondsLeft), 1000);
    return () => clearInterval(ticks);
  });
  return seconds;
}
