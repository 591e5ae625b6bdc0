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
    // A rate that another page reads anew takes no price away: it is read again before anything is paid.
    known: countryRateStatus === 'confirmed' && exchange.known,
    failed: countryRateStatus === 'failed' || (exchange.failed && !exchange.known),
    reload,
  };
}

export type Rates = ReturnType<typeof useRates>;
