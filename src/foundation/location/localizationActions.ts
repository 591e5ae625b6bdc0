import type { LocationRecord } from '@/records';
import { localAction } from '../request';

export type LocationRequest = { manual: false } | ({ manual: true } & LocationRecord);

const failureAction = (type: string) => Object.assign((error: unknown) => ({ type, error }), { type });

export const FETCH_LOCATION = 'FETCH_LOCATION';
export const fetchLocationAction = (payload: LocationRequest = { manual: false }) => ({
  type: FETCH_LOCATION,
  payload,
});
export const fetchLocationSuccessAction = localAction<{ locationData: LocationRecord; countryRate: number }>(
  'FETCH_LOCATION_SUCCESS',
);
export const fetchLocationErrorAction = failureAction('FETCH_LOCATION_ERROR');
/** Says whether the country's rate could be read. */
export const countryRateCheckedAction = localAction<boolean>('COUNTRY_RATE_CHECKED');

export const fetchExchangeRateAction = localAction('FETCH_EXCHANGE_RATE');
export const fetchExchangeRateSuccessAction = localAction<number>('FETCH_EXCHANGE_RATE_SUCCESS');
export const fetchExchangeRateErrorAction = failureAction('FETCH_EXCHANGE_RATE_ERROR');

export const fetchArCountryNameSuccessAction = localAction<string | null>('FETCH_COUNTRY_NAME_AR_SUCCESS');
export const fetchArCountryNameErrorAction = failureAction('FETCH_COUNTRY_NAME_AR_ERROR');
