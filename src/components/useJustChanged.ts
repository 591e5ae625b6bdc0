import { useEffect, useState } from 'react';

const DOUBLE_TAP_MS = 500;

/**
 * Whether what lies beneath the finger may have changed a moment ago, as when a deleted row has gone. A button that acts
 * without a question then waits, or it would take the second tap of a double tap.
 */
export function useJustChanged(shown?: number | string) {
  const [settled, setSettled] = useState(shown);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(shown), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [shown]);
  return settled !== undefined && settled !== shown;
}
