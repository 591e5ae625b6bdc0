import type { Prices } from '@/foundation/format/PriceUtils';
import type { Usd } from '@/records';
import { inWholeCents } from './balances';

/** An amount as it enters or leaves the wallet: without the country's percentage, at today's rate or the given one. */
export const walletText = (prices: Prices, amount: Usd | null | undefined, rate?: number | null) =>
  prices.text(amount && inWholeCents(amount), 1, true, false, true, rate);
