import { getPriceText } from '@/foundation/format/PriceUtils';
import type { Usd } from '@/records';
import type { Bill } from './payment';

const asShown = (amount: Usd) => Number(getPriceText(amount, 1, false, false));

/** Each amount is rounded for the eye, so the total is taken from the rounded ones: the lines add up. */
export function totalText({ price, credit }: Bill) {
  const alreadyConverted = 1;
  return getPriceText(Math.max(asShown(price) - asShown(credit), 0), 1, true, false, true, alreadyConverted);
}
