import { useEffect, useState } from 'react';

const DOUBLE_TAP_MS = 500;

/**
 * Whether `shown` changed a moment ago, as when a deleted row has gone and the next one lies under the finger. A
 * button that acts without a question must wait for so long, or it would take the second tap of a double tap.
 */
export function useJustChanged(shown?: number | string) {
  const [settled, setSettled] = useState(shown);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(shown), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [shown]);
  return settled !== undefined && settled !== shown;
}
