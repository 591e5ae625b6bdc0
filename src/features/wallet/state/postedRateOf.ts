import { parseJson } from '@/foundation/format/parseJson';
import type { TransactionMeta, WalletTransaction } from '@/records';

/** Dinars for a dollar on the day on which it was posted, where it says so. */
export function postedRateOf({ transactionMeta }: WalletTransaction) {
  const rate = Number(parseJson<TransactionMeta>(transactionMeta)?.currencyUsedMeta?.currentUSDToLYDRate);
  return rate > 0 ? rate : undefined;
}
