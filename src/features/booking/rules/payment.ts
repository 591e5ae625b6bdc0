import { cents, coverOf, type WalletBalances } from '@/features/wallet/shared/balances';
import {
  PAY_WITH_BOTH_CREDIT,
  PAY_WITH_PROMOTIONAL_CREDIT,
  PAY_WITH_REAL_CREDIT,
} from '@/features/wallet/shared/PaymentConstants';
import type { AppointmentPayingMethod, Usd } from '@/records';

export interface Bill {
  /** The server's charge: the doctor's fee plus the percentage of the patient's country. */
  price: Usd;
  /** The credit that the accepted promotion code gives. */
  credit: Usd;
  /** The credit as a percentage of the doctor's fee, not rounded. */
  discount: number;
  total: Usd;
}

export function billFor(fee: Usd, countryRate: number, credit: Usd): Bill {
  const price = cents(fee * (1 + countryRate / 100));
  const taken = Math.min(cents(credit), price);
  return {
    price: price / 100,
    credit,
    discount: fee === 0 ? 0 : (credit / fee) * 100,
    total: (price - taken) / 100,
  };
}

/** From which credit the bill is paid; null if the wallet cannot pay it. */
export function payingMethod(
  { total, credit }: Bill,
  balances: WalletBalances,
): AppointmentPayingMethod | null {
  const cover = coverOf(total, balances);
  if (cover.promotional) return PAY_WITH_PROMOTIONAL_CREDIT;
  // The server adds a code's credit to the promotional balance. Real credit alone would pay the full price.
  if (credit === 0 && cover.real) return PAY_WITH_REAL_CREDIT;
  return cover.together ? PAY_WITH_BOTH_CREDIT : null;
}
