/*
 * Writes wallet histories that explain the balances the accounts were seeded with. Appointment
 * fees go in first, then some fixed lines for Amal and Omar, and at the end a pass over every
 * person closes the remaining gap. That pass must stay last, because it adds up the lines already
 * there.
 */
import type { TransactionType } from '@/records';
import { isUnpaid, Payment } from '../model/appointments';
import { doctorsShareOf } from '../model/fees';
import { DINARS_PER_DOLLAR, dinarsToCents, toCents, totalOf } from '../model/money';
import type { Account, Appointment, Cents, CommonState, Person, WalletLine } from '../model/State';
import { DAY, HOUR } from '../model/time';
import { LineType, signedAmount } from '../model/wallet';
import { byId } from './byId';
import { OMAR } from './doctorTable';
import { AMAL } from './seedPatients';

/** Adds a line to the history, but leaves the balance, which is seeded with the account. */
function note(
  { walletLines }: Account,
  type: TransactionType,
  amount: Cents,
  createdAt: number,
  more?: Partial<WalletLine>,
) {
  // Amounts are stored as positive numbers, and signedAmount gives them their direction. Dropping
  // the rest keeps free visits out of the history, and lets reconcile try both a credit and a
  // withdrawal although one at most applies.
  if (amount <= 0) return;
  walletLines.push({
    type,
    amount,
    createdAt,
    promo: false,
    appointmentId: null,
    exchangeRate: DINARS_PER_DOLLAR,
    ...more,
  });
}

function noteFees(appointment: Appointment) {
  if (isUnpaid(appointment)) return;
  const { id, patient, doctor, price, paymentStatus, createdAt, end } = appointment;
  const about = { appointmentId: id };
  const total = totalOf(price);
  // The commission is taken out of the total, so the two lines add up to it: a total of 2000 cents
  // with 100 of commission gives 1900 and 100.
  note(patient.account, LineType.APPOINTMENT, total - price.bookingCommission, createdAt, about);
  note(patient.account, LineType.BOOKING_COMMISSION, price.bookingCommission, createdAt, about);
  if (paymentStatus === Payment.REFUNDED)
    note(patient.account, LineType.REFUND, total, createdAt + HOUR / 2, about);
  if (paymentStatus === Payment.EXTENSION_PAID)
    note(patient.account, LineType.CHAT_EXTENSION, total, end + 3 * DAY, about);
  // The doctor is credited at the end of the visit in these two states alone, so a refunded visit
  // earns nothing here.
  if (paymentStatus === Payment.FINALIZED || paymentStatus === Payment.EXTENSION_PAID)
    note(doctor.account, LineType.APPOINTMENT_FEE, doctorsShareOf(appointment), end, about);
}

/** Adds lines that make the history add up to the seeded balances. */
function reconcile({ role, account }: Person, now: number) {
  const lines = account.walletLines;
  // Takes every signed line off the balance. With a balance of 12000, lines worth 9000 leave 3000,
  // which becomes an opening credit; lines worth 15000 leave -3000, which becomes a withdrawal of
  // 3000.
  const missing = lines.reduce((rest, line) => rest - signedAmount(line), account.balance);
  // One day before the oldest line, or before now if there is none, so the opening credit comes
  // first after sorting.
  const beforeAll = lines.reduce((first, { createdAt }) => Math.min(first, createdAt), now) - DAY;
  note(
    account,
    role === 'ROLE_PATIENT' ? LineType.PAYMENT_BOOTH : LineType.APPOINTMENT_FEE,
    missing,
    beforeAll,
  );
  note(account, LineType.WITHDRAWAL, -missing, now);
  // Added after the gap was worked out, so promotional money does not count towards the main
  // balance.
  note(account, LineType.PROMOTIONAL_MONEY, account.promoBalance, now - 9 * DAY, { promo: true });
  lines.sort((one, other) => one.createdAt - other.createdAt);
}

/** Gives every account the history of its seeded appointments and balances. */
export function seedWalletLines({ startedAt: now, patients, doctors, appointments }: CommonState) {
  appointments.forEach(noteFees);
  const amal = byId(patients, AMAL).account;
  note(amal, LineType.MIZA, dinarsToCents(100), now - 40 * DAY);
  note(amal, LineType.SADAD, dinarsToCents(80), now - 25 * DAY);
  note(amal, LineType.TADAWUL, dinarsToCents(100), now - 12 * DAY);
  note(amal, LineType.CARD, toCents(25), now - 6 * DAY);
  note(amal, LineType.ICASH, dinarsToCents(50), now - 2 * HOUR);
  note(byId(doctors, OMAR).account, LineType.WITHDRAWAL, toCents(50), now - 10 * DAY);
  for (const person of [...patients, ...doctors]) reconcile(person, now);
}
