import type { Profile, Usd } from '@/records';

export interface WalletBalances {
  balance: Usd;
  promoBalance: Usd;
}

/** Money is added and compared in whole cents, as the server does: 0.1 + 0.7 must cover 0.8. */
export const cents = (amount: Usd) => Math.round(amount * 100);

/** A server's sum can carry noise, and dinars turned into dollars a part of a cent. Neither is shown or spent. */
export const inWholeCents = (amount: Usd): Usd => Math.floor(amount * 100 + 1e-6) / 100;

export const balancesOf = ({ user }: Profile): WalletBalances => ({
  balance: inWholeCents(user.balance ?? 0),
  promoBalance: inWholeCents(user.promoBalance ?? 0),
});

export const totalOf = ({ balance, promoBalance }: WalletBalances): Usd =>
  (cents(balance) + cents(promoBalance)) / 100;

/** What would be enough to pay a fee: the real credit, the promotional credit, the two together. */
export const coverOf = (fee: Usd, balances: WalletBalances) => ({
  real: cents(fee) <= cents(balances.balance),
  promotional: cents(fee) <= cents(balances.promoBalance),
  together: cents(fee) <= cents(totalOf(balances)),
});
