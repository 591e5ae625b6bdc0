import { parseJson } from '@/foundation/format/parseJson';
import { getPriceTextPosted } from '@/foundation/format/PriceUtils';
import type { TransactionMeta, WalletTransaction } from '@/records';
import { inWholeCents } from '../shared/balances';
import { walletText } from '../shared/walletText';

/** The hundreds of a type say which way the money went. */
export const isMoneyIn = ({ transactionType }: WalletTransaction) =>
  [1, 4].includes(Math.floor(transactionType / 100));

/** Dinars for a dollar on the day on which it was posted, where it says so. */
export function postedRateOf({ transactionMeta }: WalletTransaction) {
  const rate = Number(parseJson<TransactionMeta>(transactionMeta)?.currencyUsedMeta?.currentUSDToLYDRate);
  return rate > 0 ? rate : undefined;
}

/** At its posted rate; at today's where it has none. */
export function amountText(transaction: WalletTransaction) {
  const { amount } = transaction;
  const rate = postedRateOf(transaction);
  return amount != null && rate ? getPriceTextPosted(inWholeCents(amount), rate) : walletText(amount);
}

/** A doctor in Libya is shown the whole conversion, which is too long for large type. */
export const isWorkedOut = (amount: string) => amount.includes('=');
