import type { Prices } from '@/foundation/format/PriceUtils';
import type { Usd } from '@/records';
import type { Bill } from './payment';

/** Price and credit are shown rounded. The total is worked out from the rounded amounts, so the lines add up. */
export function totalText(prices: Prices, { price, credit }: Bill) {
  const asShown = (amount: Usd) => Number(prices.text(amount, 1, false, false));
  const alreadyConverted = 1;
  return prices.text(Math.max(asShown(price) - asShown(credit), 0), 1, true, false, true, alreadyConverted);
}
