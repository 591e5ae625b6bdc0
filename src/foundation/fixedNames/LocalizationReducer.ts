import * as actions from '../location/localizationActions';
import { localAction, requestSlice } from '../request';

export const fetchArCountryName = localAction('FETCH_COUNTRY_NAME_AR');
export const setShowLocationMessage = localAction<boolean>('SET_SHOW_LOCATION_MESSAGE');
export const forceLibyaAction = localAction<boolean>('FORCE_LIBYA');

type Carrying = { payload: boolean };
type Failed = { error: unknown };
const located = () => ({ fetchLocationFirstTime: false });
const rate = (isExchangeRateLoading: boolean) => () => ({ isExchangeRateLoading });
const arabicName = {
  isLocationArLoading: false,
  locationArSuccess: false,
  locationArError: false as unknown,
};

export const LocalizationReducer = requestSlice([], {
  initial: {
    fetchLocationFirstTime: true,
    isShown: false,
    forceLibya: false,
    isExchangeRateLoading: true,
    ...arabicName,
  },
  on: {
    [actions.fetchLocationSuccessAction.type]: located,
    [actions.fetchLocationErrorAction.type]: located,
    [setShowLocationMessage.type]: (_, { payload }: Carrying) => ({ isShown: payload }),
    [forceLibyaAction.type]: (_, { payload }: Carrying) => ({ forceLibya: payload }),
    [actions.fetchExchangeRateAction.type]: rate(true),
    [actions.fetchExchangeRateSuccessAction.type]: rate(false),
    [actions.fetchExchangeRateErrorAction.type]: rate(false),
    [fetchArCountryName.type]: () => ({ ...arabicName, isLocationArLoading: true }),
    [actions.fetchArCountryNameSuccessAction.type]: () => ({ ...arabicName, locationArSuccess: true }),
    [actions.fetchArCountryNameErrorAction.type]: (_, { error }: Failed) => ({
      ...arabicName,
      locationArError: error,
    }),
  },
});
