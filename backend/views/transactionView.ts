import type { PaymentMethod, TransactionType, WalletTransaction } from '@/records';
import { toDollars } from '../model/money';
import type { WalletLine } from '../model/State';
import { toServerTime } from '../model/time';
import { LineType } from '../model/wallet';

const OWN_CREDIT = 1;
const METHOD_OF_TOP_UP: Partial<Record<TransactionType, PaymentMethod>> = {
  [LineType.MIZA]: 0,
  [LineType.ICASH]: 2,
  [LineType.SADAD]: 3,
  [LineType.PAYMENT_BOOTH]: 5,
  [LineType.TADAWUL]: 4,
  [LineType.CARD]: 6,
};

export const transactionView = (line: WalletLine): WalletTransaction => ({
  transactionType: line.type,
  promo: line.promo,
  amount: toDollars(line.amount),
  status: 1,
  paymentMethod: METHOD_OF_TOP_UP[line.type] ?? OWN_CREDIT,
  appointmentId: line.appointmentId,
  createdAt: toServerTime(line.createdAt),
  transactionMeta: JSON.stringify({ currencyUsedMeta: { currentUSDToLYDRate: line.exchangeRate } }),
});
