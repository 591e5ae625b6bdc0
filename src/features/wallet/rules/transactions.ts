import type { Prices } from '@/foundation/format/PriceUtils';
import type { WalletTransaction } from '@/records';
import { inWholeCents } from '../shared/balances';
import { walletText } from '../shared/walletText';
import { postedRateOf } from '../state/postedRateOf';

/** The hundreds of a type say which way the money went. */
export const isMoneyIn = ({ transactionType }: WalletTransaction) =>
  [1, 4].includes(Math.floor(transactionType / 100));

/** At its posted rate; at today's where it has none. */
export function amountText(prices: Prices, transaction: WalletTransaction) {
  const { amount } = transaction;
  const rate = postedRateOf(transaction);
  return amount != null && rate ? prices.posted(inWholeCents(amount), rate) : walletText(prices, amount);
}

/** A doctor in Libya is shown the whole conversion, which is too long for large type. */
export const isWorkedOut = (amount: string) => amount.includes('=');
