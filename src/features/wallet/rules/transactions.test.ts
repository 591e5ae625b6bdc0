import { pricesBy } from '@/foundation/format/PriceUtils';
import { amountText } from './transactions';

const postedAt = (rate: unknown) => JSON.stringify({ currencyUsedMeta: { currentUSDToLYDRate: rate } });

test.each([
  [10, postedAt(5.25), '52.5 LYD'],
  [10.000000000000002, postedAt(5.25), '52.5 LYD'],
  [10.000000000000002, null, '50.0 LYD'],
  [10, postedAt(0), '50.0 LYD'],
  [10, postedAt('soon'), '50.0 LYD'],
  [10, '{"currencyUsedMeta":', '50.0 LYD'],
  [3.2, null, '16.0 LYD'],
  [null, postedAt(5.25), ''],
])('%s dollars posted with %s', (amount, transactionMeta, text) => {
  const prices = pricesBy({ country_code: 'LY', countryRate: 10, exchangeRate: 5, userRole: 'ROLE_PATIENT' });
  expect(amountText(prices, { transactionType: 131, amount, transactionMeta })).toBe(text);
});
