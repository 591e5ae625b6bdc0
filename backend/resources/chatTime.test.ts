/*
 * Tests who may prolong, open, join or write in the chat of an appointment, against a seeded
 * server that each test starts for itself. The first test follows the money of a paid extension
 * through a refusal and an approval, checking the wallet between the steps, so its calls must stay
 * in this order. The others cover free extensions, channel ownership and the messages of an
 * encounter.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { AppointmentDTO, EncounterChatMessage, EncounterSession } from '@/records';
import { totalOf } from '../model/money';
import { DAY } from '../model/time';
import { byId } from '../seeds/byId';
import { HANA, OMAR } from '../seeds/doctorTable';
import { seededChannelUrl } from '../seeds/seedChats';
import { AMAL, HUDA, YOUSEF } from '../seeds/seedPatients';
import { testServer } from '../testing/testServer';

const EXTEND = 'PUT /api/appointment/chat/extension';
const statusOf = (id: number) => `GET /api/appointment/chat/enableStatus/${id}`;

test('a paid extension waits for the doctor, who answers it once, and each cent moves once', async (t) => {
  const { state, answer, refusal, wait } = testServer(t);
  const { patient, doctor, price } = byId(state.appointments, 1011);
  const fee = totalOf(price);
  // The real credit is 100 and the promotional credit equals the whole fee, so a charge has to use
  // both: 100 real and fee - 100 promotional, which leaves [0, 100].
  Object.assign(patient.account, { balance: 100, promoBalance: fee });
  const wallet = () => [patient.account.balance, patient.account.promoBalance];
  const ask = `${EXTEND}/1011?appointmentPayingMethod=0`;

  await answer(ask, { as: AMAL });
  // Asking again while a request waits is refused, and the wallet below shows that only one fee
  // was taken.
  await refusal(409, ask, { as: AMAL });
  assert.deepEqual([wallet(), await answer(statusOf(1011), { as: AMAL })], [[0, 100], false]);
  await answer(`${EXTEND}/decline/1011`, { as: HANA });
  // The decline has used up the request, so it can no longer be approved, and both credits are
  // back at their first amounts.
  await refusal(409, `${EXTEND}/approve/1011`, { as: HANA });
  assert.deepEqual(wallet(), [100, fee]);

  const earned = doctor.account.balance;
  await answer(ask, { as: AMAL });
  // To a doctor who is not part of the appointment it does not exist. The request survives his
  // attempt, as Hana approves it next.
  await refusal(404, `${EXTEND}/approve/1011`, { as: OMAR });
  await answer(`${EXTEND}/approve/1011`, { as: HANA });
  await refusal(409, `${EXTEND}/decline/1011`, { as: HANA });
  assert.ok(doctor.account.balance > earned);
  assert.equal(await answer(statusOf(1011), { as: AMAL }), true);
  // The extension itself runs out: after three days the chat is closed again, asked with a session
  // issued after the jump in time.
  wait(3 * DAY);
  assert.equal(await answer(statusOf(1011), { as: state.sessions.issue(patient, DAY) }), false);
});

test('a doctor extends a chat for free, a patient for credit, and nobody after a missed visit', async (t) => {
  const { answer, refusal } = testServer(t);
  // Three refusals: credit that does not cover the fee (402), a patient who names no paying method
  // (400), and a visit that leaves no chat to extend (409). The doctor below needs no paying
  // method.
  await refusal(402, `${EXTEND}/1033?appointmentPayingMethod=0`, { as: YOUSEF });
  await refusal(400, `${EXTEND}/1032`, { as: HUDA });
  await refusal(409, `${EXTEND}/1015?appointmentPayingMethod=0`, { as: AMAL });
  await answer(`${EXTEND}/1032`, { as: OMAR });
  assert.equal(await answer(statusOf(1032), { as: HUDA }), true);
});

test('an appointment accepts only the chat channel of its own doctor and patient', async (t) => {
  const { answer, refusal } = testServer(t);
  const attach = 'PUT /api/appointment/chat/channelURL?appointmentId=1030';
  // A channel belongs to a pair of doctor and patient, not to one appointment. The URL seeded for
  // 1031 therefore fits 1030, while the one for 1001 is refused.
  await refusal(400, attach, { as: OMAR, body: seededChannelUrl(1001) });
  await answer(attach, { as: OMAR, body: seededChannelUrl(1031) });
  const appointment = await answer<AppointmentDTO>('GET /api/appointment/patient/view/1030', { as: YOUSEF });
  assert.equal(appointment.appointmentGeneralMeta?.chatChannelUrl, seededChannelUrl(1031));
});

test('only the two parties of an encounter can read and write its chat', async (t) => {
  const { answer, refusal } = testServer(t);
  const { chatId } = await answer<EncounterSession>('GET /api/encounter/session/1001', { as: OMAR });
  // The refused and the accepted sender post the same body, so it is `fromUser`, 201, that tells
  // whose message was kept.
  const body = { chatId, message: 'Hello', date: '10-05-2030 09:10:00' };
  await refusal(404, 'POST /api/chat_message/addAndNotify', { as: YOUSEF, body });
  await answer('POST /api/chat_message/addAndNotify', { as: OMAR, body });
  await refusal(404, `GET /api/chat_message/view/chat/${chatId}`, { as: HANA });
  const [only] = await answer<EncounterChatMessage[]>(`GET /api/chat_message/view/chat/${chatId}`, {
    as: AMAL,
  });
  assert.deepEqual([only?.message, only?.fromUser], ['Hello', 201]);
});
