import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { useReturns } from '@/components/useReturns';
import { useExchangeRate } from '@/store/useExchangeRate';

/**
 * The exchange rate, read again at each return to the page or the app, which a phone keeps open for days. Nobody
 * may agree to an amount while it is `loading` or has `failed`.
 */
export function useTodaysRate() {
  const rate = useExchangeRate();
  const isFocused = useIsFocused();
  const returns = useReturns();
  const readAgain = useEffectEvent(() => isFocused && rate.reload());
  // Runs before the first paint, which would otherwise show the old amount above a button that works.
  useLayoutEffect(() => void readAgain(), [isFocused, returns, rate.inDinars]);
  return rate;
}
