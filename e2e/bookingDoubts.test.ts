import assert from 'node:assert/strict';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import { connectionLost, loseAnswer, PATIENCE_MS, serverDown } from './support/loseAnswer';
import { doctors, toursSeen, Wizard } from './support/Wizard';

const amal = demoAccounts.patient;
const BOOK = /appointment\/patient\/add/;
const APPOINTMENTS = /appointment\/patient\/view\/$/;

journey('a patient who gets no answer to a booking is booked once, or warned', async ({ openPhone, api }) => {
  const phone = await openPhone({ as: amal, stored: toursSeen, before: (page) => page.clock.install() });
  const { page } = phone;
  const wizard = new Wizard(phone, api, amal);

  // The booking fails on its way, and the patient may try again.
  await wizard.open(doctors.for5);
  await wizard.fillIn('video', 'A cough');
  await page.route(BOOK, serverDown, { times: 1 });
  await wizard.pay();
  await phone.see('AppointmentWizard:notBooked');
  await phone.screenshot('fault-not-booked');
  assert.deepEqual(await wizard.appointmentsAbout('A cough'), []);

  // The booking is made, but the server does not answer.
  const unanswered = await holdNext(page, BOOK);
  await wizard.pay();
  await (await unanswered.request).fetch();
  await page.clock.fastForward(PATIENCE_MS);
  await wizard.booked();
  await wizard.theAppointment('A cough');
  await phone.press('AppointmentsScreen:viewMyAppointments');

  // The booking is made, and then the network is gone altogether. The
  // visit is by messages only, so no taken slot would stop a second booking.
  await wizard.open(doctors.for5);
  await wizard.fillIn('chat', 'A question');
  await page.route(APPOINTMENTS, connectionLost);
  await loseAnswer(phone, BOOK);
  await wizard.pay();
  await phone.see('AppointmentWizard:outcomeUnknown');
  await phone.gone('AppointmentWizard:payNow');
  await checkPage(phone, 'fault-unknown');
  await page.unroute(APPOINTMENTS);
  await phone.press('AppointmentWizard:checkAgain');
  await wizard.booked();
  await wizard.theAppointment('A question');
  await phone.press('AppointmentsScreen:viewMyAppointments');

  // The booking reaches the server only after the app has looked for it there. So the next try finds its slot taken.
  await wizard.open(doctors.for5);
  await wizard.fillIn('video', 'Another question');
  const delayed = await holdNext(page, BOOK);
  await wizard.pay();
  const request = (await delayed.request).request();
  await page.clock.fastForward(PATIENCE_MS);
  await phone.see('AppointmentWizard:notBooked');
  const { pathname, search } = new URL(request.url());
  await api(amal, 'POST', pathname + search, request.postDataJSON());
  await wizard.pay();
  await wizard.booked();
  await wizard.theAppointment('Another question');
  await wizard.assertBalances(120, 0);
  await phone.press('AppointmentsScreen:viewMyAppointments');

  // A booking by messages takes no slot. So a try that was only slow
  // can still be booked beside the next one, and the patient is warned.
  await wizard.open(doctors.for5);
  await wizard.fillIn('chat', 'A last question');
  const slow = await holdNext(page, BOOK);
  await wizard.pay();
  await slow.request;
  await page.clock.fastForward(PATIENCE_MS);
  await phone.see('AppointmentWizard:notBooked');
  await wizard.pay();
  await phone.see('AppointmentWizard:mayComeTwice');
  await phone.screenshot('booked-may-come-twice');
});

journey(
  'a patient whose booking got no answer learns in the next wizard that it was made',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: amal, stored: toursSeen });
    const { page } = phone;
    const wizard = new Wizard(phone, api, amal);
    await wizard.open(doctors.for5);
    await wizard.fillIn('chat', 'A question');
    await page.route(BOOK, (route) => route.fulfill({ status: 409, json: { error: 'x', message: 'SQL' } }), {
      times: 1,
    });
    await wizard.pay();
    await phone.see('Generic:error');
    await page.route(BOOK, (route) => route.fulfill({ json: {} }), { times: 1 });
    await wizard.pay();
    await phone.see('AppointmentWizard:notBooked');

    await page.route(BOOK, async (route) => {
      await route.fetch();
      await page.route(APPOINTMENTS, connectionLost);
      await connectionLost(route);
    });
    await wizard.pay();
    await phone.see('AppointmentWizard:outcomeUnknown');
    for (let step = 0; step < 4; step++) await wizard.back();
    await page.unrouteAll();

    await wizard.open(doctors.for5);
    await wizard.toggleMode('chat');
    await wizard.next();
    await wizard.describe('Something else');
    await wizard.next();
    await phone.press('Wallet:proceedToPayment');
    await phone.gone('AppointmentWizard:payNow');
    await phone.press('AppointmentWizard:checkAgain');
    // The earlier try that got an empty answer may still be booked.
    await phone.see('AppointmentWizard:mayComeTwice');
    await phone.see('AppointmentWizard:earlierBooking');
    await phone.screenshot('booked-earlier-may-come-twice');
    await wizard.theAppointment('A question');
  },
  { languages: ['ar'] },
);

journey(
  'a patient whose app is killed during a booking is not booked twice',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: amal, stored: toursSeen });
    const wizard = new Wizard(phone, api, amal);
    await wizard.open(doctors.for5);
    await wizard.fillIn('chat', 'A question');
    const unanswered = await holdNext(phone.page, BOOK);
    await wizard.pay();
    await (await unanswered.request).fetch();
    await phone.page.reload();
    await phone.tab('Screen:home').waitFor();

    await wizard.open(doctors.for5);
    await wizard.toggleMode('chat');
    await wizard.next();
    await wizard.describe('A question');
    await wizard.next();
    await phone.press('Wallet:proceedToPayment');
    await phone.press('AppointmentWizard:checkAgain');
    await phone.see('AppointmentWizard:bookedByEarlierTry');
    await wizard.theAppointment('A question');
  },
  { languages: ['en'] },
);
