import { useEffect, useState } from 'react';

/** Counts the seconds down to 0, and allows another SMS one second later. */
export function useResendCountdown() {
  const [left, setLeft] = useState(-1);
  const isOver = left < 0;

  useEffect(() => {
    if (isOver) return;
    const ticks = setInterval(() => setLeft((seconds) => seconds - 1), 1000);
    return () => clearInterval(ticks);
  }, [isOver]);

  return { timer: Math.max(left, 0), canResendCode: isOver, startCountdown: setLeft };
}
