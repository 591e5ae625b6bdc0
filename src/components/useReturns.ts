import { useEffect, useReducer } from 'react';
import { AppState } from 'react-native';

/** Counts how often the app has come back to the front. What it shows may have changed meanwhile. */
export function useReturns() {
  const [returns, countReturn] = useReducer((times: number) => times + 1, 0);
  useEffect(() => {
    const listening = AppState.addEventListener('change', (state) => state === 'active' && countReturn());
    return () => listening.remove();
  }, []);
  return returns;
}
