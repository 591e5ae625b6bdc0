import { parseJson } from '@/foundation/format/parseJson';
import type { TransactionMeta, WalletTransaction } from '@/records';

/** How many dinars a dollar cost when the transaction was posted, if the transaction says so. */
export function postedRateOf({ transactionMeta }: WalletTransaction) {
  const rate = Number(parseJson<TransactionMeta>(transactionMeta)?.currencyUsedMeta?.currentUSDToLYDRate);
  return rate > 0 ? rate : undefined;
}
