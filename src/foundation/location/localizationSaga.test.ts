import { setIsLoggedInTrue } from '@/features/accounts/state/sessionActions';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';
import { getPriceText } from '../format/PriceUtils';
import { fetchExchangeRateAction, fetchLocationAction } from './localizationActions';

const tunisia = () => new Response('{"country_code":"TN","country_name":"Tunisia"}');

async function locate(answers: Record<string, () => Response | Promise<Response>>, signedIn = false) {
  const requests = fakeServer(
    (url) => Object.entries(answers).find(([path]) => url.includes(path))?.[1]() ?? json({}, 500),
  );
  const store = createStore();
  if (signedIn) store.dispatch(setIsLoggedInTrue());
  store.dispatch(fetchLocationAction());
  store.dispatch(fetchExchangeRateAction());
  await settle();
  return {
    held: store.getState().LocalizationReducer,
    reported: requests.some(({ method }) => method === 'PUT'),
  };
}

test("the country's rate reaches the prices, and only a signed-in user's country is reported", async () => {
  const answers = {
    '/json/': tunisia,
    'feeFluctuation/TN': () => json(10),
    'alpha/TN': () => json([{ translations: { ara: { common: 'تونس' } } }]),
  };
  const guest = await locate(answers);
  expect([guest.held.locationAr, getPriceText(20), guest.reported]).toEqual(['تونس', '$22.0', false]);
  expect((await locate(answers, true)).reported).toBe(true);
});

test('the country is set at once, even if its rate never arrives and its name and the report fail', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { held } = await locate({ '/json/': tunisia, feeFluctuation: () => new Promise(() => {}) }, true);
  expect(held).toMatchObject({
    country_code: 'TN',
    countryRate: 0,
    locationSuccess: true,
    locationError: false,
  });
  jest.useRealTimers();
});

test.each([
  ['', 'confirmed'],
  ['null', 'confirmed'],
  ['<html>', 'failed'],
])(
  "the answer %j makes the country's rate 0, and %s, even if the report fails",
  async (text, countryRateStatus) => {
    const { held } = await locate({ '/json/': tunisia, feeFluctuation: () => new Response(text) }, true);
    expect(held).toMatchObject({ countryRate: 0, countryRateStatus });
  },
);

test.each(['<html>', '{"error":true}'])(
  'when the location service answers %s, which names no country, the country is Libya',
  async (text) => {
    const { held } = await locate({ '/json/': () => new Response(text) });
    expect([held.country_code, !!held.locationError]).toEqual(['LY', true]);
  },
);

test.each([
  [4.85, 4.85],
  ['4.85', 4.85],
  [null, 5],
  ['', 5],
  ['soon', 5],
  [0, 5],
])('an exchange rate of %j counts as %d', async (answer, rate) => {
  const { held } = await locate({ conversion: () => json(answer) });
  expect([held.exchangeRate, held.exchangeRateSuccess]).toEqual([rate, rate !== 5]);
});
