import type { AppointmentPayingMethod, Usd } from '@/records';
import type { Balances } from '../types';

export const PAY_WITH_REAL_CREDIT = 0;
export const PAY_WITH_PROMOTIONAL_CREDIT = 1;
export const PAY_WITH_BOTH_CREDIT = 2;
export const PAY_LATER = 3;

/** Money is compared in whole cents, as the server does: 0.1 + 0.7 must cover 0.8. */
const cents = (amount: Usd) => Math.round(amount * 100);

export interface Bill {
  /** What the server charges: the doctor's fee and the percentage of the patient's country. */
  price: Usd;
  /** What the accepted code gives. */
  credit: Usd;
  /** The credit in whole percent of the price. */
  discount: number;
  total: Usd;
}

export function billFor(fee: Usd, countryRate: number, credit: Usd): Bill {
  const price = cents(fee * (1 + countryRate / 100));
  const taken = Math.min(cents(credit), price);
  return {
    price: price / 100,
    credit,
    discount: price === 0 ? 0 : Math.round((taken / price) * 100),
    total: (price - taken) / 100,
  };
}

/** Null: the wallet cannot pay this bill. */
export function payingMethod(
  { total, credit }: Bill,
  { balance, promoBalance }: Balances,
): AppointmentPayingMethod | null {
  if (cents(total) <= cents(promoBalance)) return PAY_WITH_PROMOTIONAL_CREDIT;
  // A code's credit lands in the promotional balance: real credit alone would pay the price undiscounted.
  if (credit === 0 && cents(total) <= cents(balance)) return PAY_WITH_REAL_CREDIT;
  return cents(total) <= cents(balance) + cents(promoBalance) ? PAY_WITH_BOTH_CREDIT : null;
}
