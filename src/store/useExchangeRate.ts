import { useDispatch } from 'react-redux';
import { fetchExchangeRateAction } from '@/foundation/location';
import { useAppSelector } from './useAppSelector';

/** Today's dinars for a dollar. Until it is `known`, amounts in dinars would rest on a default. */
export function useExchangeRate() {
  const dispatch = useDispatch();
  const held = useAppSelector((state) => state.LocalizationReducer);
  const inDinars = held.country_code === 'LY';
  const known = !inDinars || held.exchangeRateSuccess;
  return {
    inDinars,
    rate: held.exchangeRate,
    known,
    failed: !known && !!held.exchangeRateError,
    askIfMissing: () => void (known || dispatch(fetchExchangeRateAction())),
  };
}
