import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';
import { fetchExchangeRateAction, fetchLocationAction } from '@/foundation/location';
import type { RootState } from './rootReducer';

/** Asks for the user's country and the exchange rate if the screen mounts without them. Gives a way to retry. */
export function useLocationAndRate() {
  const store = useStore<RootState>();
  const ask = useCallback(() => {
    const { LocalizationReducer: held, LoginReducer: session } = store.getState();
    if (!held.exchangeRateSuccess) store.dispatch(fetchExchangeRateAction());
    if (!held.locationSuccess) store.dispatch(fetchLocationAction());
    // The server has not heard yet of a country that was found before the sign-in, and would charge wrong fees.
    else if (session.isLoggedIn)
      store.dispatch(
        fetchLocationAction({ manual: true, country_code: held.country_code, country_name: held.location }),
      );
  }, [store]);
  useEffect(ask, [ask]);
  return ask;
}
