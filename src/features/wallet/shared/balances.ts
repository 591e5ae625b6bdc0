import type { Profile, Usd } from '@/records';

/** A balance is null if the server has left it out: it need not be zero. */
export interface WalletBalances {
  balance: Usd | null;
  promoBalance: Usd | null;
}

/** Money is added and compared in whole cents, as the server does: 0.1 + 0.7 must cover 0.8. */
export const cents = (amount: Usd) => Math.round(amount * 100);

/**
 * Cuts off fractions of a cent, which come from turning dinars into dollars. A server's 9.999999999999998
 * still counts as 10.
 */
export const inWholeCents = (amount: Usd): Usd => Math.floor(amount * 100 + 1e-6) / 100;

const known = (amount: Usd | null | undefined) => (amount == null ? null : inWholeCents(amount));

export const balancesOf = ({ user }: Profile): WalletBalances => ({
  balance: known(user.balance),
  promoBalance: known(user.promoBalance),
});

const sumOf = ({ balance, promoBalance }: WalletBalances): Usd =>
  (cents(balance ?? 0) + cents(promoBalance ?? 0)) / 100;

export const totalOf = (balances: WalletBalances) => (balances.balance === null ? null : sumOf(balances));

/** Says which credit is enough to pay a fee: the real one, the promotional one, the two together. */
export const coverOf = (fee: Usd, balances: WalletBalances) => ({
  real: cents(fee) <= cents(balances.balance ?? 0),
  promotional: cents(fee) <= cents(balances.promoBalance ?? 0),
  together: cents(fee) <= cents(sumOf(balances)),
});
