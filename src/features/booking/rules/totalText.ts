import type { Prices } from '@/foundation/format/PriceUtils';
import type { Usd } from '@/records';
import type { Bill } from './payment';

/** Each amount is rounded for the eye, so the total is taken from the rounded ones: the lines add up. */
export function totalText(prices: Prices, { price, credit }: Bill) {
  const asShown = (amount: Usd) => Number(prices.text(amount, 1, false, false));
  const alreadyConverted = 1;
  return prices.text(Math.max(asShown(price) - asShown(credit), 0), 1, true, false, true, alreadyConverted);
}
