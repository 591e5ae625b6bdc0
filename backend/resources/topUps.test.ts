/*
 * Runs each way of adding money against a test server, including the refusals that must leave the
 * balance alone. The tests pay in as one patient and end by comparing his balance with the opening
 * 800 cents plus the expected credit. That last step also replays the history of all accounts, so
 * a credit booked without a matching history line fails too.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { CardToken, SadadValidateResult, TadawulToken, WalletTransaction } from '@/records';
import { SMS_CODE } from '../demoAccounts';
import { everybody } from '../model/people';
import { byId } from '../seeds/byId';
import { AMAL, YOUSEF } from '../seeds/seedPatients';
import { testServer, type TestServer } from '../testing/testServer';

const as = YOUSEF;

/** Yousef's balance in cents. It also checks that every account's history adds up to its balances. */
async function yousefsBalance({ state, answer }: TestServer) {
  for (const { id, role, account } of everybody(state)) {
    const owner = role === 'ROLE_PATIENT' ? 'patient' : 'doctor';
    const history = await answer<WalletTransaction[]>(`GET /api/payment/${owner}/history`, { as: id });
    const sums = { balance: 0, promoBalance: 0 };
    for (const { transactionType, amount, promo } of history) {
      // A type whose digits begin with 1 or 4 counts as money in, and any other as money out.
      const sign = /^[14]/.test(String(transactionType)) ? 1 : -1;
      // Amounts are turned back into whole cents. Rounding is needed because, for example, 1.1 *
      // 100 gives 110.00000000000001.
      sums[promo ? 'promoBalance' : 'balance'] += sign * Math.round(amount! * 100);
      // Checked after each line, so the history must come in an order in which the running balance
      // stays at zero or above.
      assert.ok(sums.balance >= 0, `${id} was in debt`);
    }
    assert.deepEqual(sums, { balance: account.balance, promoBalance: account.promoBalance }, `of ${id}`);
  }
  return byId(state.patients, as).account.balance;
}

test('a Miza voucher pays out its worth in parts, each with a code of its own', async (t) => {
  const server = testServer(t);
  const askCode = (voucher: string) => `GET /api/payment/miza/public/sendSecretToken?rechargeCode=${voucher}`;
  const DEPOSIT = 'PUT /api/payment/miza/deposit';
  const body = { rechargeCode: '100001', codePin: SMS_CODE, amount: 97 };
  // Expects HTTP status 400 and returns the provider's own status from the body. The deposit's
  // body can be changed field by field, while asking for a code sends none.
  const refusedWith = async (request: string, more = {}) =>
    (await server.refusal(400, request, { as, body: request === DEPOSIT ? { ...body, ...more } : undefined }))
      .status;

  assert.deepEqual([await refusedWith(askCode('9')), await refusedWith(askCode('400001'))], [60001, 60004]);
  await server.answer(askCode('100001'), { as });
  // A wrong code does not use up the one that was sent, so the deposit below works without asking
  // again.
  assert.equal(await refusedWith(DEPOSIT, { codePin: '000000' }), 60003);
  await server.answer(DEPOSIT, { as, body });
  // The deposit has used up its code, so even the right one is refused until another is asked for.
  assert.equal(await refusedWith(DEPOSIT, { amount: 3 }), 60003);
  await server.answer(askCode('100001'), { as });
  // With a fresh code the amount is what fails: after 97 has been paid out, less than 4 is left on
  // the voucher.
  assert.equal(await refusedWith(DEPOSIT, { amount: 4 }), 60002);
  // The 97 dinars arrive as 2000 cents.
  assert.equal(await yousefsBalance(server), 800 + 2000);
});

test('an iCash voucher counts once', async (t) => {
  const server = testServer(t);
  const deposit = (voucher: string) => `PUT /api/payment/iCash/deposit?voucherCode=${voucher}`;
  await server.answer(deposit('50000000000001'), { as });
  // Object.entries lists the key '1' first because it is an integer key. The order does not
  // matter, as a refused voucher changes nothing.
  for (const [voucher, status] of Object.entries({
    '70000000000001': 7000,
    '50000000000001': 7001,
    '1': 7002,
  }))
    assert.equal((await server.refusal(400, deposit(voucher), { as })).status, status);
  assert.equal(await yousefsBalance(server), 800 + 1030);
});

test('a Sadad invoice is paid once, by its owner, at its total', async (t) => {
  const server = testServer(t);
  const [VALIDATE, PAY] = ['POST /api/payment/sadad/validateCustomer', 'POST /api/payment/sadad/payInvoice'];
  const customer = { Msisdn: '+218910000003', BirthYear: '1978', Amount: 97 };
  assert.equal(
    (await server.refusal(400, VALIDATE, { as, body: { ...customer, BirthYear: '1999' } })).status,
    50025,
  );
  const { invoiceNo, result } = await server.answer<SadadValidateResult>(VALIDATE, { as, body: customer });
  // The amount to pay is 98, the 97 asked for plus a fee of 1.
  const body = { transactionId: result.transactionId, OTP: SMS_CODE, amount: 98, invoiceNumber: invoiceNo };

  // Three refusals leave the invoice open: another payer, the amount without the fee, and a wrong
  // code. Once it is paid it is gone, so paying again gives 404.
  await server.refusal(404, PAY, { as: AMAL, body });
  await server.refusal(400, PAY, { as, body: { ...body, amount: 97 } });
  assert.equal((await server.refusal(400, PAY, { as, body: { ...body, OTP: '000000' } })).status, 50022);
  await server.answer(PAY, { as, body });
  await server.refusal(404, PAY, { as, body });
  // The fee is not credited: 97 becomes 2000 cents, just as with the voucher.
  assert.equal(await yousefsBalance(server), 800 + 2000);
});

test("Tadawul's page credits a payment once, and never after a cancellation", async (t) => {
  const server = testServer(t);
  // The plus sign is written as %2B, since a bare one in a query is read as a space.
  const query = 'transactionAmount=97&cardHolderMailAddress=a%40b.ly&cardHolderPhoneNumber=%2B218910000003';
  for (const choice of ['cancel', 'pay']) {
    const { tempToken } = await server.answer<TadawulToken>(
      `POST /api/payment/tadawul/validateCustomer?${query}`,
      { as },
    );
    const complete = `POST /ss-ecom-merchant-kit/buyForm/completeTransaction?tempToken=${tempToken}`;
    await server.send(complete, { body: `choice=${choice}` });
    // Either choice uses up the token, so paying afterwards finds nothing. Of the two rounds only
    // the second adds money.
    await server.refusal(404, complete, { body: 'choice=pay' });
  }
  assert.equal(await yousefsBalance(server), 800 + 2000);
});

test("a card's token is charged once, and the card's last digits can make it fail", async (t) => {
  const server = testServer(t);
  const [TOKEN, CHARGE] = ['POST /dev/card/token', 'POST /api/payment/charge'];
  const card = { number: '4242 4242 4242 4242', expiry: '05/30', cvc: '123' };
  const tokenOf = async (number: string) =>
    (await server.answer<CardToken>(TOKEN, { body: { ...card, number } })).id;
  // One month earlier than the card's own expiry is refused, while 05/30 is accepted below.
  await server.refusal(400, TOKEN, { body: { ...card, expiry: '04/30' } });

  const stolen = { token: await tokenOf('4242424242428003'), amount: 10 };
  assert.equal((await server.refusal(400, CHARGE, { as, body: stolen })).status, 8003);
  const body = { token: await tokenOf(card.number), amount: 10.1 };
  // Below the least amount of 10 the charge is refused but the token survives, so the next line
  // can still use it.
  await server.refusal(400, CHARGE, { as, body: { ...body, amount: 9.99 } });
  await server.answer(CHARGE, { as, body });
  await server.refusal(400, CHARGE, { as, body });
  // Card amounts are not converted from dinars: 10.1 becomes 1010 cents.
  assert.equal(await yousefsBalance(server), 800 + 1010);
});
