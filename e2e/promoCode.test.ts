import assert from 'node:assert/strict';
import { demoAccounts } from '../backend/demoAccounts';
import { journey } from './support/journey';
import { refusedInJargon } from './support/loseAnswer';
import { doctors, toursSeen, Wizard, yousef } from './support/Wizard';

const amal = demoAccounts.patient;
const CHECK = /completeValidation/;

journey('a patient is told why a code is refused, and books with a good one', async ({ openPhone, api }) => {
  const phone = await openPhone({ as: amal, stored: toursSeen });
  const wizard = new Wizard(phone, api, amal);
  await wizard.open(doctors.for20);
  await wizard.fillIn('video', 'Back pain');

  for (const [code, answer] of [
    ['', 'promoCode:notValid'],
    ['SUMMER', 'promoCode:expired'],
    ['FRIEND', 'promoCode:alreadyUsed'],
    ['WELCOME&x=1', 'promoCode:notValid'],
  ] as const) {
    await wizard.applyCode(code, answer);
    assert.equal(await wizard.code().inputValue(), '');
    await wizard.totalIs('97.0');
  }

  await phone.page.route(CHECK, refusedInJargon, { times: 1 });
  await wizard.applyCode('SPRING', 'Generic:error');
  assert.equal(await wizard.code().inputValue(), '');

  await phone.page.route(CHECK, (route) => route.abort(), { times: 1 });
  await wizard.applyCode('WELCOME', 'Generic:error');
  await phone.press('doctorFilter:apply');
  await phone.see('promoCode:success');
  await phone.text(`${phone.t('AppointmentsScreen:discount')} 25%`).waitFor();
  await wizard.totalIs('72.5');
  await phone.screenshot('promo-accepted');
  // The server is down for a moment, which says nothing about the code.
  await phone.page.route(CHECK, (route) => route.fulfill({ status: 503 }), { times: 1 });
  await wizard.pay();
  await phone.see('Generic:error');
  await wizard.pay();
  await wizard.booked();
  await wizard.assertBalances(120, 0);
  await phone.press('AppointmentsScreen:viewMyAppointments');

  // The code is used up, and its credit has not stayed behind for the next booking.
  await wizard.open(doctors.for20);
  await wizard.fillIn('chat', 'Back pain again');
  await wizard.applyCode('WELCOME', 'promoCode:alreadyUsed');
  await wizard.totalIs('97.0');
  // The check of a code gets an empty answer. That must not keep the patient from paying.
  await wizard.code().fill('SPRING');
  await phone.page.route(CHECK, (route) => route.fulfill({ json: {} }), { times: 1 });
  await wizard.pay();
  await phone.see('promoCode:notApplied');
  assert.equal(await wizard.code().inputValue(), '');
  await wizard.pay();
  await wizard.booked();
  assert.equal(await phone.page.getByTestId('toast').count(), 0, 'no error lies over the good news');
});

journey(
  'a patient short of credit books with a code from a link, which is then forgotten',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: yousef, stored: { ...toursSeen, promo: '"WELCOME"' } });
    const wizard = new Wizard(phone, api, yousef);
    await wizard.open(doctors.for15);
    await Promise.all([phone.see('promoCode:success'), wizard.fillIn('chat', 'Worries')]);
    await wizard.totalIs('48.5');
    await wizard.pay();
    await wizard.booked();
    await wizard.assertBalances(2, 0);
    assert.equal((await phone.stored()).promo, undefined);
  },
  { languages: ['ar'] },
);

journey(
  'a patient gets no credit for a code that is changed during its check, or used up after it',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: amal, stored: toursSeen });
    const wizard = new Wizard(phone, api, amal);
    await wizard.open(doctors.for20);
    await wizard.fillIn('chat', 'Dizziness');
    await phone.page.route(
      CHECK,
      async (route) => {
        assert.ok(await phone.button(phone.t('AppointmentWizard:payNow')).isDisabled());
        await wizard.code().fill('OTHER');
        await route.continue();
      },
      { times: 1 },
    );
    const answered = phone.page.waitForEvent('requestfinished', (request) => CHECK.test(request.url()));
    await wizard.code().fill('WELCOME');
    await phone.press('doctorFilter:apply');
    await answered;
    await wizard.applyCode('SUMMER', 'promoCode:expired');
    await wizard.totalIs('97.0');

    // Pay Now applies a code that was only typed, and pays nothing yet.
    await wizard.code().fill('WELCOME ');
    await wizard.pay();
    await phone.see('promoCode:success');
    await wizard.totalIs('72.5');
    await phone.page.route(
      /patient\/add/,
      async (route) => {
        const { pathname, search, searchParams } = new URL(route.request().url());
        assert.equal(searchParams.get('promoCode'), 'WELCOME');
        const onAnotherPhone = { ...route.request().postDataJSON(), problemDetails: 'Something else' };
        await api(amal, 'POST', pathname + search, onAnotherPhone);
        await route.continue();
      },
      { times: 1 },
    );
    await wizard.pay();
    await phone.see('promoCode:alreadyUsed');
    await wizard.totalIs('97.0');
    await phone.see('AppointmentWizard:paidFromCredit');
    await wizard.pay();
    await wizard.booked();
    await wizard.assertBalances(100, 0);
  },
  { languages: ['en'] },
);
