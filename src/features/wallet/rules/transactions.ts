import { parseJson } from '@/foundation/format/parseJson';
import { getPriceTextPosted } from '@/foundation/format/PriceUtils';
import type { TransactionMeta, WalletTransaction } from '@/records';
import { walletText } from '../shared/walletText';

/** The hundreds of a type say which way the money went. */
export const isMoneyIn = ({ transactionType }: WalletTransaction) =>
  [1, 4].includes(Math.floor(transactionType / 100));

/** At the rate of the day on which it was posted; at today's where that is not known. */
export function amountText({ amount, transactionMeta }: WalletTransaction) {
  const rate = Number(parseJson<TransactionMeta>(transactionMeta)?.currencyUsedMeta?.currentUSDToLYDRate);
  return amount != null && rate > 0 ? getPriceTextPosted(amount, rate) : walletText(amount);
}

/** A doctor in Libya is shown the whole conversion, which is too long for large type. */
export const isWorkedOut = (amount: string) => amount.includes('=');
