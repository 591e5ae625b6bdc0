import { parseJson } from '@/foundation/format/parseJson';
import type { TransactionMeta, WalletTransaction } from '@/records';

/** The dinars for a dollar on the day when the transaction was posted, if it names them. */
export function postedRateOf({ transactionMeta }: WalletTransaction) {
  const rate = Number(parseJson<TransactionMeta>(transactionMeta)?.currencyUsedMeta?.currentUSDToLYDRate);
  return rate > 0 ? rate : undefined;
}
