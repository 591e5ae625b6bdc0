/*
 * Adds money to a patient's wallet through vouchers, invoices and cards, with the providers played
 * by records in the shared state. A handler checks the request against such a record, marks or
 * removes the record, and then books the credit through topUp. Some ways take two requests: one
 * prepares a code, an invoice or a token, and a later one pays with it. Refusals come before any
 * change, so a failed attempt can be repeated. Vouchers and invoices are converted from dinars,
 * while card amounts are taken as they are.
 */
import type { SadadValidateResult, ServerErrorStatus, TadawulToken } from '@/records';
import { SMS_CODE } from '../demoAccounts';
import { signedInPatient } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource, type Call } from '../http/resource';
import { dinarsToCents, toCents } from '../model/money';
import { newId } from '../model/State';
import { HOUR } from '../model/time';
import { LineType, topUp } from '../model/wallet';
import { found, invalid, notFound, Refusal } from '../refusals';

export const topUps = resource({
  'GET /api/payment/miza/public/sendSecretToken': 'patient',
  'PUT /api/payment/miza/deposit': 'patient',
  'PUT /api/payment/iCash/deposit': 'patient',
  'POST /api/payment/sadad/validateCustomer': 'patient',
  'POST /api/payment/sadad/payInvoice': 'patient',
  'POST /api/payment/sadad/resendOTP': 'patient',
  'POST /api/payment/tadawul/validateCustomer': 'patient',
  'POST /api/payment/charge': 'patient',
});

const MIZA = { UNKNOWN: 60001, TOO_MUCH: 60002, WRONG_CODE: 60003, INACTIVE: 60004 } as const;
const ICASH = { UNAVAILABLE: 7000, USED: 7001, UNKNOWN: 7002 } as const;
const SADAD = { WRONG_CODE: 50022, UNKNOWN_CUSTOMER: 50025 } as const;
const CARD_DECLINES = [8000, 8001, 8002, 8003, 8004, 8005, 8006, 8007] as const;

const SADAD_FEE = 1;
const YEAR_THAT_SADAD_REFUSES = '1999';
const LEAST_BY_CARD = 10;
const MOST_AT_ONCE = 100_000;

/** A provider's refusal. The app does not show this sentence: it has its own words for each `status`. */
const byProvider = (status: ServerErrorStatus) =>
  new Refusal(
    'invalid',
    { en: 'The provider has refused this payment.', ar: 'رفض مزوّد الخدمة هذه العملية.' },
    status,
  );

/**
 * Both limits are allowed values: 1 and 100000 pass by default, and a card payment starts at 10.
 */
function amountOf(value: unknown, least = 1) {
  const amount = input.number(value);
  if (amount < least || amount > MOST_AT_ONCE) throw invalid();
  return amount;
}

/**
 * Returns the stored voucher itself, not a copy, so the callers change its worth and its codeSent
 * mark in place.
 */
function mizaVoucher(c: Call, rechargeCode: unknown) {
  const voucher = c.var.state.providers.mizaVouchers.get(input.text(rechargeCode));
  if (!voucher) throw byProvider(MIZA.UNKNOWN);
  if (!voucher.active) throw byProvider(MIZA.INACTIVE);
  return voucher;
}

topUps.get('/api/payment/miza/public/sendSecretToken', (c) => {
  signedInPatient(c);
  mizaVoucher(c, c.req.query('rechargeCode')).codeSent = true;
  return c.json(DONE);
});

topUps.put('/api/payment/miza/deposit', async (c) => {
  const { account } = signedInPatient(c);
  const body = await input.jsonBody(c);
  const amount = amountOf(body.amount);
  const voucher = mizaVoucher(c, body.rechargeCode);
  // The code is checked before the amount, so TOO_MUCH is told only to someone who has given the
  // right code.
  if (!voucher.codeSent || body.codePin !== SMS_CODE) throw byProvider(MIZA.WRONG_CODE);
  if (amount > voucher.worth) throw byProvider(MIZA.TOO_MUCH);
  voucher.worth -= amount;
  // A voucher can be spent in parts, but each part needs a code of its own. Without this reset one
  // code would serve until the worth runs out.
  voucher.codeSent = false;
  topUp(account, LineType.MIZA, dinarsToCents(amount));
  return c.json(DONE);
});

topUps.put('/api/payment/iCash/deposit', (c) => {
  const { account } = signedInPatient(c);
  const voucher = c.var.state.providers.iCashVouchers.get(input.text(c.req.query('voucherCode')));
  if (!voucher) throw byProvider(ICASH.UNKNOWN);
  // Only a fresh voucher pays. A used one gets 7001 and any other status 7000.
  if (voucher.status !== 'fresh')
    throw byProvider(voucher.status === 'used' ? ICASH.USED : ICASH.UNAVAILABLE);
  voucher.status = 'used';
  // No amount is asked for, because this kind of voucher pays out its whole worth at once.
  topUp(account, LineType.ICASH, dinarsToCents(voucher.worth));
  return c.json(DONE);
});

/**
 * An invoice of another account gets the same answer as a missing one, so the caller can't tell
 * that it exists.
 */
function ownInvoice(c: Call, transactionId: unknown) {
  const { account } = signedInPatient(c);
  const invoice = found(c.var.state.providers.sadadInvoices.get(input.text(transactionId)));
  if (invoice.payer !== account) throw notFound();
  return invoice;
}

topUps.post('/api/payment/sadad/validateCustomer', async (c) => {
  const { account } = signedInPatient(c);
  const { Msisdn, BirthYear, Amount } = await input.jsonBody(c);
  const amount = amountOf(Amount);
  const isKnown = /^\+\d{8,15}$/.test(input.text(Msisdn)) && /^\d{4}$/.test(input.text(BirthYear));
  if (!isKnown || BirthYear === YEAR_THAT_SADAD_REFUSES) throw byProvider(SADAD.UNKNOWN_CUSTOMER);
  const { state } = c.var;
  // The array is filled from left to right, so the transaction takes the first new id and the
  // invoice number the second. An amount of 97 gives a total of 98.
  const [transactionId, invoiceNo, total] = [`T${newId(state)}`, `${newId(state)}`, amount + SADAD_FEE];
  state.providers.sadadInvoices.set(transactionId, { payer: account, invoiceNo, amount, total });
  return c.json<SadadValidateResult>({ invoiceNo, result: { transactionId, total } });
});

topUps.post('/api/payment/sadad/payInvoice', async (c) => {
  const { account } = signedInPatient(c);
  const body = await input.jsonBody(c);
  const invoice = ownInvoice(c, body.transactionId);
  // The comparison is strict: the invoice number must come as text and the amount as a number that
  // equals the total, fee included.
  if (body.invoiceNumber !== invoice.invoiceNo || body.amount !== invoice.total) throw invalid();
  if (body.OTP !== SMS_CODE) throw byProvider(SADAD.WRONG_CODE);
  // The invoice goes before the credit, and nothing is awaited after it was looked up, so two
  // requests can't both be paid from it.
  c.var.state.providers.sadadInvoices.delete(input.text(body.transactionId));
  // Credits the amount without the fee: of 98 paid, 97 is converted and booked.
  topUp(account, LineType.SADAD, dinarsToCents(invoice.amount));
  return c.json(DONE);
});

topUps.post('/api/payment/sadad/resendOTP', (c) => {
  ownInvoice(c, c.req.query('transactionId'));
  return c.json(DONE);
});

topUps.post('/api/payment/tadawul/validateCustomer', (c) => {
  const { account } = signedInPatient(c);
  const query = c.req.query();
  const amount = amountOf(query.transactionAmount);
  input.phoneNumber(query.cardHolderPhoneNumber);
  if (!input.text(query.cardHolderMailAddress).includes('@')) throw invalid();
  // Nothing is credited yet. The payer and the amount wait under the token for an hour.
  const tempToken = c.var.state.providers.tadawulPayments.issue({ payer: account, amount }, HOUR);
  return c.json<TadawulToken>({ tempToken });
});

topUps.post('/api/payment/charge', async (c) => {
  const { account } = signedInPatient(c);
  const body = await input.jsonBody(c);
  const amount = amountOf(body.amount, LEAST_BY_CARD);
  const token = input.text(body.token);
  const { cardTokens } = c.var.state.providers;
  // What a card token stands for is the card's last digits, kept as text, and they decide below
  // whether the charge fails.
  const lastDigits = cardTokens.subjectOf(token);
  if (!lastDigits) throw invalid();
  const decline = CARD_DECLINES.find((code) => String(code) === lastDigits);
  // A decline leaves the token valid. It is ended only by a charge that goes through, which keeps
  // it from being charged twice.
  if (decline) throw byProvider(decline);
  cardTokens.end(token);
  topUp(account, LineType.CARD, toCents(amount));
  return c.json(DONE);
});
