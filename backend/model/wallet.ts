/*
 * Works out how a price is split between an account's real and promotional balances, and books the
 * result. Planning only reads the balances and returns entries; posting applies them and writes
 * one wallet line for each. A caller therefore plans first, finishes its other checks, and posts
 * last.
 */
import type { AppointmentId, AppointmentPayingMethod, TransactionType } from '@/records';
import { Refusal } from '../refusals';
import { DINARS_PER_DOLLAR } from './money';
import type { Account, Cents, Price, WalletLine } from './State';

export const PayingMethod = { REAL: 0, PROMOTIONAL: 1, BOTH: 2, LATER: 3 } as const;
export const LineType = {
  REFUND: 100,
  MIZA: 130,
  ICASH: 131,
  SADAD: 132,
  PAYMENT_BOOTH: 134,
  TADAWUL: 135,
  CARD: 136,
  PROMOTIONAL_MONEY: 140,
  PROMOTION_CODE: 142,
  APPOINTMENT: 200,
  BOOKING_COMMISSION: 201,
  CHAT_EXTENSION: 204,
  PATIENT_NO_SHOW: 400,
  APPOINTMENT_FEE: 410,
  CHAT_EXTENSION_FEE: 440,
  WITHDRAWAL: 500,
} as const;

/**
 * The amount carries no sign; the type gives the direction. Type 100 divides to 1 and adds, while
 * 201 divides to 2 and takes.
 */
type Entry = Pick<WalletLine, 'type' | 'amount' | 'promo'>;

/** Lines of the types 1xx and 4xx add money, all others take it. */
export const signedAmount = ({ type, amount }: Entry) =>
  [1, 4].includes(Math.floor(type / 100)) ? amount : -amount;

export const codeCredit = (amount: Cents): Entry => ({ type: LineType.PROMOTION_CODE, amount, promo: true });

/** The entries that pay a price. Refuses if the credit is too small, and changes nothing: `post` does that. */
export function planPayment(
  { balance, promoBalance }: Pick<Account, 'balance' | 'promoBalance'>,
  method: AppointmentPayingMethod,
  price: Price,
): Entry[] {
  if (method === PayingMethod.LATER) return [];
  let promoLeft = method === PayingMethod.REAL ? 0 : promoBalance;
  let realLeft = method === PayingMethod.PROMOTIONAL ? 0 : balance;
  const entries: Entry[] = [];
  for (const [type, amount] of [
    [LineType.APPOINTMENT, price.doctorFee + price.countrySurcharge],
    [LineType.BOOKING_COMMISSION, price.bookingCommission],
  ] as const) {
    // Promotional money goes first and real money covers the rest. With 1500 promotional, a fee of
    // 1800 takes 1500 and 300 real, and a commission of 200 then takes 200 real.
    const fromPromo = Math.min(amount, promoLeft);
    promoLeft -= fromPromo;
    realLeft -= amount - fromPromo;
    entries.push(
      { type, amount: fromPromo, promo: true },
      { type, amount: amount - fromPromo, promo: false },
    );
  }
  // Checked after both parts, so realLeft may dip below zero in the loop. When paying by
  // PROMOTIONAL it starts at 0, so any uncovered cent refuses.
  if (realLeft < 0) {
    throw new Refusal('no_credit', {
      en: 'Your balance is not enough for this appointment.',
      ar: 'رصيدك لا يكفي لحجز هذا الموعد.',
    });
  }
  // Parts of zero would only leave empty lines in the wallet.
  return entries.filter(({ amount }) => amount > 0);
}

/** The only way in which a balance changes. */
export function post(account: Account, entries: Entry[], appointmentId: AppointmentId | null) {
  // No balance is checked here, so a payment must come from planPayment.
  for (const entry of entries) {
    account[entry.promo ? 'promoBalance' : 'balance'] += signedAmount(entry);
    account.walletLines.push({
      ...entry,
      appointmentId,
      exchangeRate: DINARS_PER_DOLLAR,
      createdAt: Date.now(),
    });
  }
}

export const topUp = (account: Account, type: TransactionType, amount: Cents) =>
  post(account, [{ type, amount, promo: false }], null);
