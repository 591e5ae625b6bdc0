import { useTodaysRate } from '@/features/wallet/shared/useTodaysRate';

/**
 * The doctor's currency. While it is `loading` or has `failed`, its rate may be out of date, so no fee may be
 * published.
 */
export function useCurrency() {
  const { inDinars, rate, ...reading } = useTodaysRate();
  return { inDinars, perDollar: inDinars ? rate : 1, ...reading };
}
