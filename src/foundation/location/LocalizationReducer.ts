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
  isLocationLoading: true,
  locationError: false as unknown,
  locationSuccess: false,
  fetchLocationFirstTime: true,
  isShown: false,
  forceLibya: false,
  isExchangeRateLoading: true,
  exchangeRateError: false as unknown,
  exchangeRateSuccess: false,
  isLocationArLoading: false,
  locationArSuccess: false,
  locationArError: false as unknown,
};

type Failed = { error: unknown };
const located = { fetchLocationFirstTime: false, isLocationLoading: false };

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
      ...located,
      locationError: false,
      locationSuccess: true,
      location: payload.locationData.country_name,
      country_code: payload.locationData.country_code,
      countryRate: payload.countryRate,
    }),
    [actions.fetchLocationErrorAction.type]: (_, { error }: Failed) => ({
      ...located,
      ...LIBYA,
      locationAr: 'ليبيا',
      countryRateStatus: 'failed' as const,
      locationError: error,
      locationSuccess: false,
    }),
    [actions.countryRateCheckedAction.type]: (_, { payload }: { payload: boolean }) => ({
      countryRateStatus: payload ? ('confirmed' as const) : ('failed' as const),
    }),
    [actions.setShowLocationMessage.type]: (_, { payload }: { payload: boolean }) => ({ isShown: payload }),
    [actions.forceLibyaAction.type]: (_, { payload }: { payload: boolean }) => ({ forceLibya: payload }),

    [actions.fetchExchangeRateAction.type]: () => ({
      isExchangeRateLoading: true,
      exchangeRateError: false,
      exchangeRateSuccess: false,
    }),
    [actions.fetchExchangeRateSuccessAction.type]: (_, { payload }: { payload: number }) => ({
      isExchangeRateLoading: false,
      exchangeRateError: false,
      exchangeRateSuccess: true,
      exchangeRate: payload,
    }),
    [actions.fetchExchangeRateErrorAction.type]: (_, { error }: Failed) => ({
      isExchangeRateLoading: false,
      exchangeRateError: error,
      exchangeRateSuccess: false,
    }),

    [actions.fetchArCountryName.type]: () => ({
      isLocationArLoading: true,
      locationArSuccess: false,
      locationArError: false,
    }),
    [actions.fetchArCountryNameSuccessAction.type]: (_, { payload }: { payload: string | null }) => ({
      locationAr: payload,
      isLocationArLoading: false,
      locationArSuccess: true,
      locationArError: false,
    }),
    [actions.fetchArCountryNameErrorAction.type]: (_, { error }: Failed) => ({
      locationAr: null,
      isLocationArLoading: false,
      locationArSuccess: false,
      locationArError: error,
    }),
  },
});
