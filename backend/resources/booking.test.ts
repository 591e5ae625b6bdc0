/*
 * Checks booking from the outside: what it costs, which wallet entries it makes, when it is
 * refused, and what happens when two patients want the same slot. Each test starts its own server,
 * finds a real free slot through the public availability route and books it. Amounts in answers
 * are in dollars, those in wallet lines in cents, so 20 in one matches 2000 in the other.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { AppointmentDTO, PatientAvailabilitySlot, PatientProfile } from '@/records';
import { HOUR } from '../model/time';
import { byId } from '../seeds/byId';
import { HANA, LEILA, MUSTAFA, NADIA, OMAR, SAMIR, TARIQ } from '../seeds/doctorTable';
import { AMAL, KARIM, YOUSEF } from '../seeds/seedPatients';
import { BOOK, bookingBody, testServer, type TestServer } from '../testing/testServer';

/** The id of the doctor's first free slot from this day of May on. */
async function slotOf({ answer }: TestServer, doctor: number, { day = 11, clinic = 0 } = {}) {
  // The span runs to the end of May, so `day` sets only the earliest date. Clinic 0 stands for
  // none and leads to the online slots.
  const span = `${day}-05-2030%2000:00:00/31-05-2030%2000:00:00`;
  const query = clinic ? `?filter=clinic&clinicId=${clinic}` : '';
  const [slot] = await answer<PatientAvailabilitySlot[]>(
    `GET /api/availability/public/patient/view/${doctor}/${span}${query}`,
  );
  // Fails here if the seeds leave no free slot, and not later with an undefined id.
  assert.ok(slot);
  return slot.availabilityId;
}

/**
 * `more` is appended as it is, so it has to begin with "&".
 */
const paying = (method: number, more = '') => `${BOOK}&appointmentPayingMethod=${method}${more}`;

// Amal has $120 and $15 of promotional credit, Yousef $8 and $4. `lines` are the new entries in the wallet: the type
// and the cents of each, with a "p" for promotional credit.
for (const { title, as = AMAL, doctor, method, more, slot, country, ...expected } of [
  { title: 'real credit', doctor: OMAR, method: 0, fee: 20, left: [100, 15], lines: '200 2000' },
  { title: 'all promotional credit', doctor: HANA, method: 1, fee: 15, left: [120, 0], lines: '200 1500p' },
  {
    title: 'both, promotional first',
    as: YOUSEF,
    doctor: TARIQ,
    method: 2,
    fee: 10,
    left: [2, 0],
    lines: '200 400p, 200 600',
  },
  {
    title: 'a code that closes the gap',
    doctor: OMAR,
    method: 1,
    more: '&promoCode=WELCOME',
    fee: 20,
    left: [120, 0],
    lines: '142 500p, 200 2000p',
  },
  {
    title: "the country's percentage",
    doctor: SAMIR,
    method: 0,
    country: 'TN',
    fee: 5.5,
    left: [114.5, 15],
    lines: '200 550',
  },
  {
    title: "a clinic's commission",
    doctor: TARIQ,
    method: 2,
    more: '&clinicId=1',
    slot: { clinic: 1 },
    fee: 17,
    left: [118, 0],
    lines: '200 1500p, 201 200',
  },
  {
    title: 'messaging only',
    doctor: NADIA,
    method: 0,
    slot: null,
    fee: 30,
    left: [90, 15],
    lines: '200 3000',
  },
  { title: 'a free doctor', as: YOUSEF, doctor: LEILA, method: 1, fee: 0, left: [8, 4], lines: '' },
  {
    title: 'paying later',
    as: YOUSEF,
    doctor: HANA,
    method: 3,
    slot: { day: 13 },
    fee: 15,
    left: [8, 4],
    lines: '',
  },
]) {
  // Three rows show how credit is used. Yousef's $10 takes his $4 of promotional credit first and
  // then $6 of his $8, which leaves 2 and 0. The code adds $5 to Amal's 15, which just covers a
  // fee of 20 and leaves her $120 alone. At the clinic her 15 go first and the remaining $2 come
  // from the 120, which leaves 118.
  test(`a booking costs the server's own price: ${title}`, async (t) => {
    const server = testServer(t);
    // The country has to be set before the booking, since the price depends on it.
    if (country) await server.answer(`PUT /api/user/updateCountryLocated/${country}`, { as });
    // A null slot means a booking by messages only, while a row without a slot gets the defaults
    // of `slotOf`.
    const body = bookingBody(doctor, slot === null ? null : await slotOf(server, doctor, slot));
    const booked = await server.answer<AppointmentDTO>(paying(method, more), { as, body });
    const { user } = await server.answer<PatientProfile>('GET /api/patient/profile/', { as });
    // Only the lines of this booking are compared, so entries from the seeds don't disturb the
    // result.
    const lines = byId(server.state.patients, as)
      .account.walletLines.filter(({ appointmentId }) => appointmentId === booked.appointmentId)
      .map(({ type, amount, promo }) => `${type} ${amount}${promo ? 'p' : ''}`)
      .join(', ');
    // `expected` is whatever the row has left after the named fields are taken out. A new field in
    // the rows must therefore be named in the loop's pattern, or this comparison fails.
    assert.deepEqual({ fee: booked.fee, left: [user.balance, user.promoBalance], lines }, expected);
    // Only paying later leaves the payment open; a booking with a free doctor counts as paid too.
    assert.deepEqual([booked.status, booked.paymentStatus], [0, method === 3 ? 0 : 1]);
    // Both lists put the last booking first, so the new one must be at the top and equal the
    // answer to the booking in every field.
    for (const list of ['view/', 'upcoming/']) {
      const [latest] = await server.answer<AppointmentDTO[]>(`GET /api/appointment/patient/${list}`, { as });
      assert.deepEqual(latest, booked);
    }
  });
}

// All rows share one server, so a refusal that left something behind would show in a later row.
// Had the first one used up Yousef's code, the second would get a 400 and not a 402.
test('a refused booking leaves slot, code and money as they were', async (t) => {
  const server = testServer(t);
  const hanas = await slotOf(server, HANA);
  const tariqs = await slotOf(server, TARIQ);
  // This slot is still free when it is fetched; the hour's wait below puts its start in the past.
  const passed = await slotOf(server, HANA, { day: 10 });
  const atClinic = (clinic: number) => slotOf(server, TARIQ, { clinic });
  server.wait(HOUR);
  // Yousef falls just short each time. Tariq's $10 is more than his $8 of real credit, to which
  // the code adds nothing, and more than his promotional 4 + 5 = 9. Hana's $15 is more than all
  // his 8 + 4 = 12. In the "taken" rows the slot belongs to another doctor, has passed, or is a
  // clinic's slot booked without naming the clinic.
  for (const [status, error, as, request, doctor, slot] of [
    [402, 'no_credit', YOUSEF, paying(0, '&promoCode=WELCOME'), TARIQ, tariqs],
    [402, 'no_credit', YOUSEF, paying(1, '&promoCode=WELCOME'), TARIQ, tariqs],
    [402, 'no_credit', YOUSEF, paying(2), HANA, hanas],
    [400, 'invalid', AMAL, paying(0, '&promoCode=SUMMER'), HANA, hanas],
    [400, 'invalid', AMAL, paying(4), HANA, hanas],
    [400, 'invalid', KARIM, paying(0), LEILA, null],
    [409, 'too_late', AMAL, paying(3), HANA, hanas],
    [409, 'taken', AMAL, paying(0), LEILA, hanas],
    [409, 'taken', AMAL, paying(0), HANA, passed],
    [409, 'taken', AMAL, paying(0), TARIQ, await atClinic(1)],
    [409, 'wrong_status', AMAL, paying(0, '&clinicId=5'), TARIQ, await atClinic(5)],
    [409, 'wrong_status', AMAL, paying(0), MUSTAFA, null],
    [404, 'not_found', AMAL, paying(0), 20, null],
  ] as const) {
    assert.equal(
      (await server.refusal(status, request, { as, body: bookingBody(doctor, slot) })).error,
      error,
    );
  }
});

test('a code is used up by a booking, not by a check, and only for that account', async (t) => {
  const { answer, refusal } = testServer(t);
  const check = (code: string) => `POST /api/affiliate/codes/completeValidation?code=${code}`;
  // All three codes give HTTP status 400; the number in the body tells them apart.
  for (const [code, status] of Object.entries({ SUMMER: 40500, NOPE: 40501, FRIEND: 40502 })) {
    assert.equal((await refusal(400, check(code), { as: AMAL })).status, status);
  }
  assert.deepEqual(await answer(check('WELCOME'), { as: AMAL }), { credit: 5 });
  // Without a slot the same booking can be sent twice, so the second refusal can only come from
  // the code.
  const sent = { as: AMAL, body: bookingBody(HANA, null) };
  await answer(paying(0, '&promoCode=WELCOME'), sent);
  // The lowercase spelling is recognised as the code already used, so case is no way to use it
  // again.
  assert.equal((await refusal(400, paying(0, '&promoCode=welcome'), sent)).status, 40502);
  // Yousef can still check the code after Amal has used it up.
  await answer(check('WELCOME'), { as: YOUSEF });
});

test('if two patients book a slot at once, one gets it, and only he pays', async (t) => {
  const server = testServer(t);
  const slot = await slotOf(server, SAMIR);
  const body = bookingBody(SAMIR, slot);
  const countLines = () => server.state.patients.flatMap(({ account }) => account.walletLines).length;
  const linesBefore = countLines();
  // Both requests are sent before either answer is awaited, so they really compete for the slot.
  const responses = await Promise.all([AMAL, YOUSEF].map((as) => server.send(paying(0), { as, body })));
  // Either patient may win, so the statuses are sorted before they are compared.
  assert.deepEqual(responses.map(({ status }) => status).sort(), [200, 409]);
  // Paying with real credit makes one wallet line, so a single new line means the loser wasn't
  // charged.
  assert.equal(countLines(), linesBefore + 1);
  assert.notEqual(await slotOf(server, SAMIR), slot);
});
