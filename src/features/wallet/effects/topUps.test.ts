/*
 * Checks what a patient is told after a top-up, above all when no answer arrives and the money may
 * have moved anyway. Each test puts a fake server behind a real store, sends an operation, waits
 * with `settle` and reads the outcome or the remembered doubt. The fake history is an array that
 * the server's handler changes while a payment is under way, which is how a credit shows up
 * without an answer.
 */
import { convertToUTC } from '@/foundation/format/dates';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { sent } from '@/testing/sent';
import { settle } from '@/testing/settle';
import { cardCharge, cardOnce } from '../state/card';
import { iCashDeposit, iCashOnce } from '../state/iCash';
import { mizaCode, mizaDeposit } from '../state/miza';

const earlier = { transactionType: 130, status: 1 };
const deposit = mizaDeposit.request({ rechargeCode: '100001', codePin: '123456', amount: 97 });
/**
 * An empty body with status 200 counts as success, unlike the empty record `{}`, which leaves the
 * outcome to the history.
 */
const done = () => new Response('');
/**
 * Rejects as `fetch` does when the network fails, so the sender cannot tell whether the request
 * arrived.
 */
const silence = () => Promise.reject(new TypeError('Failed to fetch'));

// The token is awaited so that it is stored before a test sends anything.
beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await sessionToken.set('token');
});

test.each([
  // The server's answer, and what is added to the history meanwhile
  ['done', done, [], true],
  ['answered with an empty record, and posted', () => json({}), [earlier], true],
  ['answered with an empty record, and not posted', () => json({}), [], false],
  ['answered by a bare no', () => json(false), [], false],
  ['refused', () => json({ status: 7001 }, 400), [], false],
  ['unanswered, and posted', silence, [earlier], true],
  ['unanswered, and only an earlier one is posted', silence, [], false],
  ['unanswered, and posted as failed', silence, [{ ...earlier, status: 0 }], false],
  ['unanswered, while a refund comes', silence, [{ ...earlier, transactionType: 100 }], false],
])('the patient learns whether a top-up went through that is %s', async (_, answer, posted, success) => {
  // The history already holds one top-up, and the posted one is equal to it. Success therefore has
  // to come from a new entry, not from finding a matching one: with silence, one entry before and
  // two after means true, one and one means false.
  const history = [earlier];
  const requests = fakeServer((url, { method }) => {
    if (method !== 'PUT') return json(url.endsWith('/history') ? history : { user: {} });
    history.push(...posted);
    return answer();
  });
  const store = createStore();
  const topUp = sent(store, deposit);
  await settle();

  // A top-up without an answer must not be repeated by itself, as the first sending may have been
  // carried out.
  expect(requests.filter(({ method }) => method === 'PUT')).toHaveLength(1);
  expect(topUp.ok).toBe(success);
  // The balances are read again even after a refusal: an earlier try may have brought the credit.
  const { PatientProfileReducer } = store.getState();
  expect(PatientProfileReducer.patientProfileProgress.outdated).toBe('due');
});

// With no history from before the payment there is nothing to compare with, so the age of the
// entry decides. After silence, one made just now counts and one from 60 seconds ago does not. A
// plain success needs no such proof, which is why the first case passes with an old entry.
test.each([
  ['done', done, 60_000, true],
  ['unanswered, and posted', silence, 0, true],
  ['unanswered, a minute after another', silence, 60_000, false],
])(
  'the patient can top up though the history fails, and learns the outcome: %s',
  async (_, answer, lastOneAgoMs, success) => {
    let isSent = false;
    fakeServer((url, { method }) => {
      if (method === 'PUT') {
        isSent = true;
        return answer();
      }
      if (!url.endsWith('/history')) return json({ user: {} });
      const createdAt = convertToUTC(new Date(Date.now() - lastOneAgoMs));
      // The history fails until the payment is sent and can be read from then on.
      return isSent ? json([{ ...earlier, createdAt }]) : json({}, 500);
    });
    const store = createStore();
    const topUp = sent(store, deposit);
    await settle();
    expect([isSent, topUp.ok]).toEqual([true, success]);
  },
);

// A new entry in the history does not prove that this voucher was redeemed, since another phone
// may have added it. So the first sending is reported as failed in all three cases, and the second
// one decides. A refusal then counts as success only if the history has gained a top-up.
test.each([
  // The provider's answer to the second sending, and whether the history gained a top-up after the first
  ['never arrived, while another phone redeemed its own', done, true, true],
  ['was redeemed', () => json({ status: 7001 }, 400), true, true],
  ['is worth nothing', () => json({ status: 7001 }, 400), false, false],
])(
  'an unanswered voucher is settled only by sending it again: it %s',
  async (_, answer, isPosted, success) => {
    const answers = [silence, answer];
    const history: object[] = [];
    const requests = fakeServer((url, { method }) => {
      if (method !== 'PUT') return json(url.endsWith('/history') ? history : { user: {} });
      // Adds the entry during the first sending only; the check for an empty history keeps the
      // second from adding another.
      if (isPosted && history.length === 0) history.push({ transactionType: 131, status: 1 });
      return answers.shift()!();
    });
    const store = createStore();
    const outcomes = [];
    for (let nth = 0; nth < 2; nth++) {
      const topUp = sent(store, iCashDeposit.request('5000&amount=99'));
      await settle();
      outcomes.push(topUp.ok);
    }
    expect(outcomes).toEqual([false, success]);
    expect(iCashOnce.doubtIn(store.getState())).toBeUndefined();
    const sentVouchers = requests
      .filter(({ method }) => method === 'PUT')
      .map(({ url }) => url.split('?')[1]);
    // Both sendings must carry the same voucher, with `&` and `=` encoded. Otherwise the typed
    // text would add an `amount` parameter of its own to the address.
    expect(new Set(sentVouchers)).toEqual(new Set(['voucherCode=5000%26amount%3D99']));
  },
);

// The history may show less than was charged: 24.1 for a charge of 25 is accepted, 50 is not.
test.each([
  ['one that is lower by a fee counts as the charge', 24.1, true],
  ['one of another amount does not', 50, false],
])(
  'after an unanswered charge of $25, new entries in the history are compared with it: %s',
  async (_, amount, success) => {
    // This entry matches the charge exactly but was there before it, so it must not count in the
    // second case.
    const history = [{ transactionType: 136, status: 1, amount: 25 }];
    fakeServer((url, { method }) => {
      if (method !== 'POST') return json(url.endsWith('/history') ? history : { user: {} });
      history.push({ transactionType: 136, status: 1, amount });
      return silence();
    });
    const charge = sent(createStore(), cardCharge.request({ token: 'tok_1', amount: 25 }));
    await settle();
    expect(charge.ok).toBe(success);
  },
);

// The declined charge says nothing about the lost one, so the lost one stays in doubt and the
// declined one is not added to it. The third charge succeeds and clears the record.
test('an unanswered charge is remembered while a new one is declined, and forgotten once a new one is made', async () => {
  const answers = [silence, () => json({ status: 8001 }, 400), done];
  fakeServer((url) =>
    url.endsWith('/charge') ? answers.shift()!() : json(url.endsWith('/history') ? [] : {}),
  );
  const store = createStore();
  const inDoubt = [];
  for (const token of ['lost', 'declined', 'made']) {
    sent(store, cardCharge.request({ token, amount: 25 }));
    await settle();
    inDoubt.push(cardOnce.doubtIn(store.getState())?.tries.map(({ request }) => request.request.token));
  }
  expect(inDoubt).toEqual([['lost'], ['lost'], undefined]);
});

// The body's own status shows that the provider has answered, so the HTTP status 500 alone must
// not leave the charge in doubt.
test("a provider's refusal leaves no doubt, even if it comes with the status 500", async () => {
  fakeServer((url) => (url.endsWith('/charge') ? json({ status: 8001 }, 500) : json([])));
  const store = createStore();
  sent(store, cardCharge.request({ token: 'tok_1', amount: 25 }));
  await settle();
  expect(cardOnce.doubtIn(store.getState())).toBeUndefined();
});

// The page comes with status 200, so the status alone cannot tell it from a real answer.
test('a web page in place of an answer does not count as a code that was sent', async () => {
  fakeServer(() => new Response('<html>Sign in to this network</html>'));
  const asked = sent(createStore(), mizaCode.request({ rechargeCode: '100001' }));
  await settle();
  expect(asked.ok).toBe(false);
});
