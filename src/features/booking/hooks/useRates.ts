import { useAppSelector } from '@/store/useAppSelector';
import { useExchangeRate } from '@/store/useExchangeRate';
import { useLocationAndRate } from '@/store/useLocationAndRate';

/**
 * The rates that turn a doctor's fee into the patient's price. Until they are `known`, prices are worked out from
 * defaults.
 */
export function useRates() {
  const reload = useLocationAndRate();
  const { countryRate, countryRateStatus } = useAppSelector((state) => state.LocalizationReducer);
  const exchange = useExchangeRate();
  return {
    countryRate,
    // While another page reads the exchange rate again, the old one still counts: Pay Now reads it again anyway.
    known: countryRateStatus === 'confirmed' && exchange.known,
    failed: countryRateStatus === 'failed' || (exchange.failed && !exchange.known),
    reload,
  };
}

export type Rates = ReturnType<typeof useRates>;
