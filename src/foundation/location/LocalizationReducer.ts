import { requestSlice } from '../request';
import * as actions from './localizationActions';

const LIBYA = { location: 'Libya', country_code: 'LY', countryRate: 0 };

const initial = {
  ...LIBYA,
  locationAr: null as string | null,
  /** Only a confirmed `countryRate` is sure to be the one that the server charges. */
  countryRateStatus: 'checking' as 'checking' | 'confirmed' | 'failed',
  /** Dinars for a dollar. */
  exchangeRate: 5,
  /** Whether a rate has been read since the start. If a later read fails, it is still good for display. */
  isExchangeRateKnown: false,
  isLocationLoading: true,
  locationError: false as unknown,
  locationSuccess: false,
  exchangeRateError: false as unknown,
  exchangeRateSuccess: false,
};

type Failed = { error: unknown };
export const LocalizationReducer = requestSlice([], {
  initial,
  on: {
    [actions.FETCH_LOCATION]: () => ({
      isLocationLoading: true,
      countryRateStatus: 'checking' as const,
      locationError: false,
      locationSuccess: false,
    }),
    [actions.fetchLocationSuccessAction.type]: (
      _,
      { payload }: ReturnType<typeof actions.fetchLocationSuccessAction>,
    ) => ({
      isLocationLoading: false,
      locationError: false,
      locationSuccess: true,
      location: payload.locationData.country_name,
      country_code: payload.locationData.country_code,
      countryRate: payload.countryRate,
    }),
    [actions.fetchLocationErrorAction.type]: (_, { error }: Failed) => ({
      isLocationLoading: false,
      ...LIBYA,
      locationAr: 'ليبيا',
      countryRateStatus: 'failed' as const,
      locationError: error,
      locationSuccess: false,
    }),
    [actions.countryRateCheckedAction.type]: (_, { payload }: { payload: boolean }) => ({
      countryRateStatus: payload ? ('confirmed' as const) : ('failed' as const),
    }),

    [actions.fetchExchangeRateAction.type]: () => ({
      exchangeRateError: false,
      exchangeRateSuccess: false,
    }),
    [actions.fetchExchangeRateSuccessAction.type]: (_, { payload }: { payload: number }) => ({
      exchangeRateError: false,
      exchangeRateSuccess: true,
      isExchangeRateKnown: true,
      exchangeRate: payload,
    }),
    [actions.fetchExchangeRateErrorAction.type]: (_, { error }: Failed) => ({
      exchangeRateError: error,
      exchangeRateSuccess: false,
    }),

    [actions.fetchArCountryNameSuccessAction.type]: (_, { payload }: { payload: string | null }) => ({
      locationAr: payload,
    }),
    [actions.fetchArCountryNameErrorAction.type]: () => ({ locationAr: null }),
  },
});
