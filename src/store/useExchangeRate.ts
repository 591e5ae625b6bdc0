import { useDispatch } from 'react-redux';
import { fetchExchangeRateAction } from '@/foundation/location';
import { useAppSelector } from './useAppSelector';

/** The exchange rate that was read last. Where somebody agrees to an amount, take `useTodaysRate`. */
export function useExchangeRate() {
  const dispatch = useDispatch();
  const held = useAppSelector((state) => state.LocalizationReducer);
  const inDinars = held.country_code === 'LY';
  const failed = inDinars && !!held.exchangeRateError;
  return {
    inDinars,
    rate: held.exchangeRate,
    /** False until a rate has been read. Till then, amounts in dinars would rest on a default. */
    known: !inDinars || held.isExchangeRateKnown,
    loading: inDinars && !held.exchangeRateSuccess && !failed,
    failed,
    reload: () => void (inDinars && dispatch(fetchExchangeRateAction())),
  };
}
