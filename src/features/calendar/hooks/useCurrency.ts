import { useExchangeRate } from '@/store/useExchangeRate';
import { useLocationAndRate } from '@/store/useLocationAndRate';

/** The doctor's currency. Nothing may be converted by it until it is `known`. */
export function useCurrency() {
  const reload = useLocationAndRate();
  const { inDinars, rate, known, failed } = useExchangeRate();
  return { inDinars, perDollar: inDinars ? rate : 1, known, failed, reload };
}
