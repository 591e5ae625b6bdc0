import type { Prices } from '@/foundation/format/PriceUtils';
import type { WalletTransaction } from '@/records';
import {
  PATIENT_PARTIALLY_REFUNDED,
  PATIENT_REFUNDED_AFTER_CHAT_EXTENSION,
  REFUND_TO_PATIENT_BY_ADMIN,
} from '../state/paymentCodes';
import { inWholeCents } from '../shared/balances';
import { walletText } from '../shared/walletText';
import { postedRateOf } from '../state/postedRateOf';

/** Refunds that bring money into a patient's wallet and take it out of a doctor's. */
const PATIENT_REFUNDS: number[] = [
  REFUND_TO_PATIENT_BY_ADMIN,
  PATIENT_PARTIALLY_REFUNDED,
  PATIENT_REFUNDED_AFTER_CHAT_EXTENSION,
];

/** Most types have three digits, and the first one says which way the money went. */
export const isMoneyIn = ({ transactionType }: WalletTransaction, isPatient: boolean) =>
  [1, 4].includes(Math.floor(transactionType / 100)) ||
  (isPatient && PATIENT_REFUNDS.includes(transactionType));

/** The amount at the rate that was posted with it, or else at today's. */
export function amountText(prices: Prices, transaction: WalletTransaction) {
  const { amount } = transaction;
  const rate = postedRateOf(transaction);
  return amount != null && rate ? prices.posted(inWholeCents(amount), rate) : walletText(prices, amount);
}

/** Whether the text shows the whole conversion, as for a doctor in Libya. That is too long for large type. */
export const isWorkedOut = (amount: string) => amount.includes('=');
