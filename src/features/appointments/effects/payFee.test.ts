import { sessionToken } from '@/foundation/storage/sessionToken';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { sent } from '@/testing/sent';
import { settle } from '@/testing/settle';
import { payAppointmentFee } from '../state/patientActions';

const refusal = () => json({ error: 'wrong_status', message: 'Not as it stands' }, 400);
const silence = () => Promise.reject(new TypeError('Failed to fetch'));
const PAID = { paymentStatus: 1 };
const NOT_PAID = { paymentStatus: 4 };
const CANCELLED = { ...NOT_PAID, status: 3 };
const payment = { transactionType: 200, status: 1, appointmentId: 7 };
const refund = { ...payment, transactionType: 100 };

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await sessionToken.set('token');
});

test.each([
  // The answer to the payment, then the appointment and the wallet's history as the app reads them
  ['never sent, since another phone has paid', undefined, PAID, [], true],
  [
    'never sent, since the fee was paid outside the wallet',
    undefined,
    { ...NOT_PAID, commissionCollected: 1 },
    [],
    true,
  ],
  ['never sent, since another phone has cancelled', undefined, CANCELLED, [], false],
  ['refused, since another phone has paid', refusal, PAID, [], true],
  ['refused', refusal, NOT_PAID, [], false],
  ['unanswered, but in the history', silence, {}, [refund, payment], true],
  [
    'unanswered, with only another visit in the history',
    silence,
    {},
    [{ ...payment, appointmentId: 8 }],
    false,
  ],
  ['unanswered, with a later refund in the history', silence, {}, [payment, refund], false],
])(
  'the patient learns whether the fee is paid when the payment is %s',
  async (_, answer, appointment, history, success) => {
    let isSent = false;
    fakeServer((url, { method }) => {
      if (method === 'PUT') {
        isSent = true;
        return answer!();
      }
      const record = isSent || !answer ? appointment : NOT_PAID;
      return json(url.endsWith('/history') ? history : { appointmentId: 7, ...record });
    });
    const paid = sent(
      createStore(),
      payAppointmentFee.request({ appointmentId: 7, appointmentPayingMethod: 0 }),
    );
    await settle();
    expect([isSent, paid.ok]).toEqual([!!answer, success]);
  },
);
