import { useTodaysRate } from '@/features/wallet/shared/useTodaysRate';

/** The doctor's currency. No fee may be published by it while it is `loading` or has `failed`. */
export function useCurrency() {
  const { inDinars, rate, ...reading } = useTodaysRate();
  return { inDinars, perDollar: inDinars ? rate : 1, ...reading };
}
