import { useEffect, useReducer } from 'react';
import { AppState } from 'react-native';

/** Counts how often the app has come back to the front, for what may have changed meanwhile. */
export function useReturns() {
  const [returns, count] = useReducer((times: number) => times + 1, 0);
  useEffect(() => {
    const listening = AppState.addEventListener('change', (state) => state === 'active' && count());
    return () => listening.remove();
  }, []);
  return returns;
}
