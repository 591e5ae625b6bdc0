/*
 * Checks the text of a transaction's amount, with and without a usable posted rate, and which
 * types bring money in for a patient and for a doctor.
 */
import { pricesBy } from '@/foundation/format/PriceUtils';
import type { TransactionType } from '@/records';
import { amountText, isMoneyIn } from './transactions';

const postedAt = (rate: unknown) => JSON.stringify({ currencyUsedMeta: { currentUSDToLYDRate: rate } });

// Ten dollars give 52.5 at the posted 5.25 and 50.0 at today's 5. A rate that is zero, not a
// number or cut off in broken JSON falls back to today's, and a null amount gives an empty text
// even when a rate was posted.
test.each([
  [10, postedAt(5.25), '52.5 LYD'],
  [10.000000000000002, postedAt(5.25), '52.5 LYD'],
  [10.000000000000002, null, '50.0 LYD'],
  [10, postedAt(0), '50.0 LYD'],
  [10, postedAt('soon'), '50.0 LYD'],
  [10, '{"currencyUsedMeta":', '50.0 LYD'],
  [3.2, null, '16.0 LYD'],
  [null, postedAt(5.25), ''],
])('%s dollars posted with %s are shown as %s', (amount, transactionMeta, text) => {
  // The two rates differ on purpose of the check: ten dollars at `countryRate` would read 100 and
  // not 50.
  const prices = pricesBy({ country_code: 'LY', countryRate: 10, exchangeRate: 5, userRole: 'ROLE_PATIENT' });
  expect(amountText(prices, { transactionType: 131, amount, transactionMeta })).toBe(text);
});

test.each<[TransactionType, boolean, boolean]>([
  // The type, and whether it is money in for a patient and for a doctor
  [100, true, true],
  [142, true, true],
  [440, true, true],
  [204, false, false],
  [510, false, false],
  [6, true, false],
  [7, true, false],
  [8, false, false],
  [9, true, false],
])(
  'a transaction of type %i brings a patient money: %s, a doctor: %s',
  (transactionType, patient, doctor) => {
    const entry = { transactionType, amount: 10 };
    expect([isMoneyIn(entry, true), isMoneyIn(entry, false)]).toEqual([patient, doctor]);
  },
);
