import type { PaymentMethod, TransactionType, WalletTransaction } from '@/records';
import { toDollars } from '../model/money';
import type { WalletLine } from '../model/State';
import { toServerTime } from '../model/time';

const OWN_CREDIT = 1;
const METHOD_OF_TOP_UP: Partial<Record<TransactionType, PaymentMethod>> = {
  130: 0,
  131: 2,
  132: 3,
  134: 5,
  135: 4,
  136: 6,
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
