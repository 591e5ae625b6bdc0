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

/** These give money back to patients: in a doctor's wallet it went out. */
const PATIENT_REFUNDS: number[] = [
  REFUND_TO_PATIENT_BY_ADMIN,
  PATIENT_PARTIALLY_REFUNDED,
  PATIENT_REFUNDED_AFTER_CHAT_EXTENSION,
];

/** The hundreds of a type say which way the money went, where it has any. */
export const isMoneyIn = ({ transactionType }: WalletTransaction, isPatient: boolean) =>
  [1, 4].includes(Math.floor(transactionType / 100)) ||
  (isPatient && PATIENT_REFUNDS.includes(transactionType));

/** At its posted rate; at today's where it has none. */
export function amountText(prices: Prices, transaction: WalletTransaction) {
  const { amount } = transaction;
  const rate = postedRateOf(transaction);
  return amount != null && rate ? prices.posted(inWholeCents(amount), rate) : walletText(prices, amount);
}

/** A doctor in Libya is shown the whole conversion, which is too long for large type. */
export const isWorkedOut = (amount: string) => amount.includes('=');
