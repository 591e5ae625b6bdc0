import { coverOf } from '@/features/wallet/shared/balances';
import { useBalances } from '@/features/wallet/shared/useBalances';
import type { Usd } from '@/records';
import { billFor, payingMethod } from '../rules/payment';
import { usePromoCode } from './usePromoCode';
import { useRates } from './useRates';

/** Works out the patient's bill for a fee, and whether and how the wallet can pay it. */
export function useBill(fee: Usd | undefined, isInstantAppointment = false) {
  const rates = useRates();
  const wallet = useBalances();
  const promo = usePromoCode(fee, { keepsRefused: isInstantAppointment });

  // A free visit stays free at any rate, so it need not wait for the rates.
  const isPriced = fee === 0 || (fee !== undefined && rates.known);
  const bill = isPriced ? billFor(fee, rates.countryRate, promo.credit) : null;
  const method = bill && wallet.balances && payingMethod(bill, wallet.balances);

  return {
    /** Null while there is no fee, or the rates are not known. */
    bill,
    /** Null while there is no bill, or the balances are not known or too low. */
    method,
    isBalInsufficient: !!bill && !!wallet.balances && !coverOf(bill.price, wallet.balances).real,
    /** Whether both credits together are too low. Without a fee it is false; until we know, undefined. */
    isCombinedInsufficient: fee !== undefined && (bill && wallet.balances ? method === null : undefined),
    rates,
    wallet,
    promo,
    isInstantAppointment,
  };
}
