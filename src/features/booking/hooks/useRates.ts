import { useAppSelector } from '@/store/useAppSelector';
import { useLocationAndRate } from '@/store/useLocationAndRate';

/** What turns a doctor's fee into the patient's price. Until it is `known`, prices rest on defaults. */
export function useRates() {
  const reload = useLocationAndRate();
  const held = useAppSelector((state) => state.LocalizationReducer);
  const inDinars = held.country_code === 'LY';
  return {
    countryRate: held.countryRate,
    known: held.countryRateStatus === 'confirmed' && (!inDinars || held.exchangeRateSuccess),
    failed: held.countryRateStatus === 'failed' || (inDinars && !!held.exchangeRateError),
    reload,
  };
}

export type Rates = ReturnType<typeof useRates>;
