import {
  PAY_WITH_BOTH_CREDIT as BOTH,
  PAY_WITH_PROMOTIONAL_CREDIT as PROMOTIONAL,
  PAY_WITH_REAL_CREDIT as REAL,
} from '@/features/wallet/shared/PaymentConstants';
import { pricesBy } from '@/foundation/format/PriceUtils';
import { t } from '@/foundation/i18n';
import { totalText } from './totalText';
import { billFor, payingMethod } from './payment';

test.each([
  // fee, country's percentage, credit, balance, promotional balance
  ['promotional credit is used first', 10, 0, 0, 50, 10, PROMOTIONAL],
  ['a balance that equals the bill is enough', 10, 0, 0, 10, 4, REAL],
  ['both credits are used if neither is enough alone', 10, 0, 0, 6, 5, BOTH],
  ['both credits together are enough to the cent', 0.8, 0, 0, 0.1, 0.7, BOTH],
  ['both credits together are too little', 10, 0, 0, 4, 4, null],
  ["the balance is too little for the country's percentage", 10, 10, 0, 10, 0, null],
  ['a promotion code covers the fee', 10, 0, 10, 0, 0, PROMOTIONAL],
  ["a code's credit is spent, though real credit would do", 30, 0, 5, 120, 0, BOTH],
  ['a free visit counts as paid with promotional credit', 0, 10, 0, 0, 0, PROMOTIONAL],
])(
  'the wallet pays a bill from the right credit: %s',
  (_, fee, countryRate, credit, balance, promoBalance, method) => {
    expect(payingMethod(billFor(fee, countryRate, credit), { balance, promoBalance })).toBe(method);
  },
);

test.each([
  // The two lines above the total read 97.0 and 24.5.
  ['LY', 20, 0, 5, 25, `72.5 ${t('Wallet:lyd')}`],
  ['TN', 15, 10, 5, 33.33333333333333, '$11.5'],
  ['EG', 4, 0, 5, 125, '$0.0'],
  ['EG', 0, 0, 5, 0, '$0.0'],
])(
  'the total fits the lines above it: in %s, a fee of %d plus %d percent less a credit of %d',
  (country_code, fee, countryRate, credit, discount, total) => {
    const prices = pricesBy({ country_code, countryRate, exchangeRate: 4.85, userRole: 'ROLE_PATIENT' });
    const bill = billFor(fee, countryRate, credit);
    expect(bill.discount).toBe(discount);
    expect(totalText(prices, bill)).toBe(total);
  },
);
