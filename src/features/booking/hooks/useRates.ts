import { useAppSelector } from '@/store/useAppSelector';
import { useExchangeRate } from '@/store/useExchangeRate';
import { useLocationAndRate } from '@/store/useLocationAndRate';

/** What turns a doctor's fee into the patient's price. Until it is `known`, prices rest on defaults. */
export function useRates() {
  const reload = useLocationAndRate();
  const { countryRate, countryRateStatus } = useAppSelector((state) => state.LocalizationReducer);
  const exchange = useExchangeRate();
  return {
    countryRate,
    known: countryRateStatus === 'confirmed' && !exchange.loading && !exchange.failed,
    failed: countryRateStatus === 'failed' || exchange.failed,
    reload,
  };
}

export type Rates = ReturnType<typeof useRates>;
