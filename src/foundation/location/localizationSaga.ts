import type { SagaIterator } from 'redux-saga';
import { all, call, put, select } from 'redux-saga/effects';
import type { CountryCode, CountryNames, LocationRecord } from '@/records';
import { ApiClient, Endpoints, pathOf } from '../api';
import { UNREADABLE_ANSWER } from '../api/failure';
import type { Handlers } from '../request';
import * as actions from './localizationActions';

async function findCountry(): Promise<LocationRecord> {
  const record = await ApiClient.getRequestDataWithoutAuth<LocationRecord | null>(
    Endpoints.FETCH_LOCATION_URL,
  );
  if (!record || !/^[A-Z]{2}$/.test(record.country_code)) throw UNREADABLE_ANSWER;
  return { country_code: record.country_code, country_name: record.country_name };
}

/** An empty answer is 0: a country without a rate of its own pays the plain fee. */
async function readRate(url: string): Promise<number> {
  const answer = await ApiClient.getRequestDataWithoutAuth(url);
  const rate = typeof answer === 'string' ? Number(answer) : (answer ?? 0);
  if (typeof rate !== 'number' || !Number.isFinite(rate)) throw UNREADABLE_ANSWER;
  return rate;
}

function* addCountryRate(locationData: LocationRecord): SagaIterator {
  try {
    const countryRate: number = yield call(
      readRate,
      `${Endpoints.FETCH_COUNTRY_RATE}/${pathOf(locationData.country_code)}`,
    );
    yield put(actions.fetchLocationSuccessAction({ locationData, countryRate }));
    yield put(actions.countryRateCheckedAction(true));
  } catch {
    console.warn('The country rate is unknown');
    yield put(actions.countryRateCheckedAction(false));
  }
}

function* addArabicName(code: CountryCode): SagaIterator {
  try {
    const names: CountryNames = yield call(
      ApiClient.getRequestDataWithoutAuth,
      `${Endpoints.ARABIC_COUNTRY_URL}/${pathOf(code)}`,
    );
    yield put(actions.fetchArCountryNameSuccessAction(names?.[0]?.translations?.ara?.common ?? null));
  } catch (thrown) {
    yield put(actions.fetchArCountryNameErrorAction(thrown));
  }
}

/** The server raises each fee by the rate of the country that was reported last. */
function* reportCountry(code: CountryCode): SagaIterator {
  if (!(yield select((state: { LoginReducer: { isLoggedIn: boolean } }) => state.LoginReducer.isLoggedIn)))
    return;
  try {
    yield call(
      ApiClient.putRequestData1,
      `${Endpoints.UPDATE_COUNTRY_LOCATED}/${pathOf(code)}`,
      '',
      false,
      true,
    );
  } catch {
    console.warn('The country was not reported');
  }
}

const settleCountry = (locationData: LocationRecord) =>
  all([call(addCountryRate, locationData), call(reportCountry, locationData.country_code)]);

/** Sets the country at once. Its rate, its Arabic name and the report to the server may fail. */
export function* fetchLocationSaga({
  payload,
}: ReturnType<typeof actions.fetchLocationAction>): SagaIterator {
  let locationData: LocationRecord;
  try {
    locationData = payload.manual
      ? { country_code: payload.country_code, country_name: payload.country_name }
      : yield call(findCountry);
  } catch (thrown) {
    yield put(actions.fetchLocationErrorAction(thrown));
    return;
  }
  const code = locationData.country_code;
  const held: { country_code: CountryCode; countryRate: number } = yield select(
    (state: { LocalizationReducer: unknown }) => state.LocalizationReducer,
  );
  yield put(
    actions.fetchLocationSuccessAction({
      locationData,
      countryRate: held.country_code === code ? held.countryRate : 0,
    }),
  );
  yield all([settleCountry(locationData), call(addArabicName, code)]);
}

export function* fetchExchangeRateSaga(): SagaIterator {
  try {
    const rate: number = yield call(readRate, Endpoints.FETCH_EXCHANGE_RATE_URL);
    // At a rate of 0 every fee would read as free.
    yield put(
      rate > 0
        ? actions.fetchExchangeRateSuccessAction(rate)
        : actions.fetchExchangeRateErrorAction(UNREADABLE_ANSWER),
    );
  } catch (thrown) {
    yield put(actions.fetchExchangeRateErrorAction(thrown));
  }
}

/**
 * Reads the rates again that turn a fee into a price. Those that are held stay in force meanwhile. Where amounts
 * are in dinars, it throws without a new exchange rate.
 */
export function* rereadRates(): SagaIterator {
  const held: { country_code: CountryCode; location: string } = yield select(
    (state: { LocalizationReducer: unknown }) => state.LocalizationReducer,
  );
  yield all([
    settleCountry({ country_code: held.country_code, country_name: held.location }),
    call(fetchExchangeRateSaga),
  ]);
  const { exchangeRateError }: { exchangeRateError: unknown } = yield select(
    (state: { LocalizationReducer: unknown }) => state.LocalizationReducer,
  );
  if (held.country_code === 'LY' && exchangeRateError) throw exchangeRateError;
}

export const locationHandlers: Handlers = [
  { types: [actions.FETCH_LOCATION], work: fetchLocationSaga, latest: true },
  { types: [actions.fetchExchangeRateAction.type], work: fetchExchangeRateSaga, latest: true },
];
