/*
 * Checks what each change to an appointment does to its status, its payment, and both parties'
 * money and notifications, whether a person or the clock makes the change. Most tests put the
 * whole effect into one line of text and compare it with a table. The rest cover refusals, split
 * refunds and appointments by messages alone.
 */
import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import type { AppointmentDTO } from '@/records';
import { passTime } from '../model/appointmentClock';
import { DAY, HOUR, MINUTE } from '../model/time';
import { byId } from '../seeds/byId';
import { HANA, LEILA, NADIA, OMAR, TARIQ } from '../seeds/doctorTable';
import { AMAL, YOUSEF } from '../seeds/seedPatients';
import { BOOK, bookingBody, NOW, testServer } from '../testing/testServer';

const put = (path: string) => `PUT /api/appointment/${path}`;

/** `outcome` says how the appointment and both parties' balances and notifications have changed since. */
function watch(t: TestContext, id: number) {
  // Balances and notification counts are noted before anything happens, so an outcome shows only
  // what changed since. It is computed anew at each call and can be read several times in one
  // test.
  const server = testServer(t);
  const appointment = byId(server.state.appointments, id);
  const parties = [appointment.patient, appointment.doctor].map(({ account }) => ({
    account,
    balance: account.balance,
    told: account.notifications.length,
  }));
  const outcome = () => {
    const sides = parties.map(({ account, balance, told }) => {
      // Skips the notifications that were there at the start, and later ones about other
      // appointments.
      const news = account.notifications.slice(told).filter(({ appointmentId }) => appointmentId === id);
      // Cents become dollars: a refund of 2000 with one rejection reads "20 rejected", and no
      // change reads "0".
      return [(account.balance - balance) / 100, ...news.map(({ subType }) => subType)].join(' ');
    });
    return [`${appointment.status}/${appointment.paymentStatus}`, ...sides].join(' | ');
  };
  return { ...server, appointment, outcome };
}

// An outcome reads: status/payment | the patient's dollars and notifications | the doctor's.
for (const [as, path, expected, body = 'Because'] of [
  [OMAR, 'doctor/update/1030/1', '1/1 | 0 accepted | 0'],
  [OMAR, 'doctor/update/1030/2', '2/2 | 20 rejected | 0'],
  [OMAR, 'doctor/update/1005/2', '2/0 | 0 rejected | 0'],
  [OMAR, 'doctor/refer/1030', '4/2 | 20 referred | 0', { doctorIds: [HANA] }],
  [OMAR, 'cancel/1003', '3/2 | 27 cancelled | 0'],
  [AMAL, 'cancel/1004', '3/2 | 20 | 0 cancelled'],
  [AMAL, 'cancel/1007', '3/1 | 0 | 0 cancelled'],
  [AMAL, 'patient/pay/1005?appointmentPayingMethod=0', '0/1 | -20 | 0 fee_paid'],
  [AMAL, 'patient/update/1004', '1/1 | 0 | 0 problem_updated', { problemDetails: 'Worse' }],
  [OMAR, 'successfully/conducted/1001', '5/3 | 0 appointment_conducted | 16 fee_paid_to_doctor'],
  [NADIA, 'successfully/conducted/1008', '106/3 | 0 appointment_conducted | 24 fee_paid_to_doctor'],
  [OMAR, 'unsuccessfully/conducted/1001?type=0', '6/3 | 0 appointment_not_conducted | 16 fee_paid_to_doctor'],
  [OMAR, 'unsuccessfully/conducted/1001?type=', '6/2 | 20 appointment_not_conducted | 0'],
] as const) {
  test(`${path} changes status, money and notifications, and is refused to strangers`, async (t) => {
    // Takes the first run of four digits, so the 1 at the end of 'doctor/update/1030/1' is not
    // mistaken for the id.
    const { answer, refusal, send, outcome } = watch(t, Number(path.match(/\d{4}/)));
    // The stranger tries first. The outcome is compared only afterwards, so a refused attempt that
    // changed something would show up there too.
    await refusal(404, put(path), {
      as: as === AMAL ? YOUSEF : HANA,
      body: path.includes('refer') ? { doctorIds: [OMAR] } : body,
    });
    await answer(put(path), { as, body });
    assert.equal(outcome(), expected);
    // A repeated change meets a status that has moved on and gets 409. Updating the problem leaves
    // the status alone, so it is left out.
    if (!path.startsWith('patient/update')) assert.equal((await send(put(path), { as, body })).status, 409);
  });
}

test('a change is refused where the status, the time, the balance or the body does not allow it', async (t) => {
  const { refusal, wait } = testServer(t);
  // Several codes share status 409, so the code is compared as well: it tells a wrong status from
  // a change that comes too late.
  for (const [code, status, as, path, body = 'Because'] of [
    ['wrong_status', 409, AMAL, 'cancel/1003'],
    ['too_late', 409, OMAR, 'cancel/1001'],
    ['invalid', 400, OMAR, 'cancel/1004', ''],
    ['too_late', 409, AMAL, 'patient/update/1001', { problemDetails: 'Worse' }],
    ['no_credit', 402, AMAL, 'patient/pay/1005?appointmentPayingMethod=1'],
    ['invalid', 400, AMAL, 'patient/pay/1005?appointmentPayingMethod=3'],
    ['invalid', 400, OMAR, 'doctor/refer/1005', { doctorIds: [] }],
    ['invalid', 400, OMAR, 'doctor/refer/1005', { doctorIds: [HANA, OMAR] }],
    ['wrong_status', 409, OMAR, 'successfully/conducted/1004'],
    ['wrong_status', 409, LEILA, 'successfully/conducted/1007'],
  ] as const) {
    assert.equal((await refusal(status, put(path), { as, body })).error, code, path);
  }
  // Appointment 1002 starts eight minutes after the server's time. At 7.5 minutes it is too late
  // to cancel, and a minute later, just after the start, it still cannot be marked as conducted.
  wait(7.5 * MINUTE);
  await refusal(409, put('cancel/1002'), { as: AMAL, body: 'Half a minute before' });
  wait(MINUTE);
  await refusal(409, put('successfully/conducted/1002'), { as: TARIQ });
});

test('a fee paid from both balances goes back to both', async (t) => {
  const { answer, state } = testServer(t);
  const { account } = byId(state.patients, AMAL);
  await answer(put('patient/pay/1005?appointmentPayingMethod=2'), { as: AMAL });
  // The fee is 2000 cents. The promotional balance gives all its 1500 and the real one the other
  // 500, from 12000 down to 11500. The refund returns each part to where it came from.
  assert.deepEqual([account.balance, account.promoBalance], [11500, 0]);
  // The quotation marks and Arabic letters must arrive unchanged in the stored reason.
  await answer(put('cancel/1005'), { as: OMAR, body: 'قلت "لا"' });
  assert.deepEqual([account.balance, account.promoBalance], [12000, 1500]);
  assert.equal(
    byId(state.appointments, 1005).rejectReason,
    'Doctor cancelled the appointment. Reason provided: قلت "لا"',
  );
});

test('an appointment by messages alone begins when the doctor approves it', async (t) => {
  const { answer, state } = testServer(t);
  const booking = { as: AMAL, body: bookingBody(HANA, null) };
  const { appointmentId } = await answer<AppointmentDTO>(`${BOOK}&appointmentPayingMethod=0`, booking);
  await answer(put(`doctor/update/${appointmentId}/1`), { as: HANA });
  const { start, end } = byId(state.appointments, appointmentId);
  // There is no slot to take times from, so the approval itself sets both start and end to the
  // present.
  assert.deepEqual([start, end], [NOW, NOW]);
});

// Each row gives the appointment, the time until the clock must act, and the outcomes just before
// and at that moment. For 1005 the reminder is already in the earlier outcome, because it is sent
// during the wait.
for (const [id, due, before, after] of [
  [1030, 2 * DAY, '0/1 | 0 | 0', '3/2 | 20 cancelled | 0 cancelled'],
  [
    1005,
    2 * DAY,
    '0/0 | 0 fee_not_paid_reminder | 0',
    '3/4 | 0 fee_not_paid_reminder fee_not_paid | 0 cancelled',
  ],
  [1004, 3 * HOUR - 10 * MINUTE, '1/1 | 0 | 0', '1/1 | 0 reminder | 0 reminder'],
  [1003, HOUR + 39 * MINUTE, '1/1 | 0 | 0', '5/3 | 0 appointment_conducted | 20 fee_paid_to_doctor'],
  [1007, 3 * DAY - 2 * HOUR, '1/1 | 0 | 0', '5/3 | 0 appointment_conducted | 0'],
  [1008, HOUR + 10 * MINUTE, '105/1 | 0 | 0', '106/3 | 0 appointment_conducted | 24 fee_paid_to_doctor'],
  [1001, DAY + 115 * MINUTE, '1/1 | 0 | 0', '6/2 | 20 appointment_not_conducted | 0'],
] as const) {
  test(`the clock acts on appointment ${id} when it is due, and only once`, (t) => {
    const { state, appointment, outcome } = watch(t, id);
    // Leaves the clock a single appointment, so that no other one can move the same people's
    // balances.
    state.appointments = [appointment];
    // Stops one millisecond early, and the next call supplies it, which pins the due time exactly.
    // The further minute shows that the action is not repeated.
    passTime(state, due - 1);
    assert.equal(outcome(), before);
    passTime(state, 1);
    assert.equal(outcome(), after);
    passTime(state, MINUTE);
    assert.equal(outcome(), after);
  });
}

test('a fee that was collected by hand cannot be paid again, and the clock does not ask for it', async (t) => {
  const { state, appointment, answer, outcome } = watch(t, 1005);
  state.appointments = [appointment];
  await answer(put('markAppointmentPaymentAsCollected/1005'), { as: OMAR });
  // The helper `answer` rejects when a request is refused, whatever the status.
  await assert.rejects(answer(put('patient/pay/1005?appointmentPayingMethod=0'), { as: AMAL }));
  // A day longer than it takes the clock to cancel this appointment for an unpaid fee in the table
  // above. Here there is neither a reminder nor a cancellation.
  passTime(state, 3 * DAY);
  assert.equal(outcome(), '0/0 | 0 | 0');
});
