import assert from 'node:assert/strict';
import type { AppointmentDTO, DoctorDTO, PatientAvailabilitySlot, PatientProfile } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import { playClock } from './support/playClock';
import { PATIENCE_MS, serverDown } from './support/loseAnswer';
import { doctors, toursSeen, Wizard, yousef } from './support/Wizard';

const amal = demoAccounts.patient;
const SLOTS = /availability\/public\/patient\/view/;
const PROFILE = '**/api/patient/profile/';
const BOOK = /appointment\/patient\/add/;

journey('a patient books although slots and balances first fail to load', async ({ openPhone, api }) => {
  const phone = await openPhone({
    as: amal,
    stored: toursSeen,
    before: (page) => Promise.all([page.clock.install(), page.route(PROFILE, serverDown)]),
  });
  const { page } = phone;
  const wizard = new Wizard(phone, api, amal);
  const skeleton = page.getByRole('progressbar', { name: phone.t('Generic:loading') });
  await page.route(SLOTS, serverDown);
  await wizard.open(doctors.for15);
  await wizard.toggleMode('video');
  await wizard.next();
  await wizard.chooseQuickDate();
  await phone.see('Generic:error');
  assert.ok(await phone.button(phone.t('AppointmentWizard:next')).isDisabled());
  await phone.screenshot('fault-slots');
  await page.unroute(SLOTS);

  const silent = await holdNext(page, SLOTS);
  await phone.press('Generic:refresh');
  await silent.request;
  await skeleton.waitFor();
  await phone.screenshot('fault-slow');
  await page.clock.fastForward(PATIENCE_MS);
  await phone.press('Generic:refresh');
  await phone.see('loginScreen:SelectedTime');

  // A late answer about a month that the patient has left must not empty the month on show.
  await phone.press('BookAppointment:findAnother');
  const late = await holdNext(page, SLOTS);
  await phone.press('AppointmentWizard:nextMonth');
  const lateRequest = await late.request;
  await phone.press('AppointmentWizard:nextMonth');
  await phone.press('AppointmentWizard:previousMonth');
  await wizard.choices().filter({ hasText: /^10$/ }).click();
  await wizard.next();
  await lateRequest.fulfill({ json: [] });
  await wizard.choices().first().click();
  await wizard.next();
  await wizard.describe('Headaches');
  await wizard.toCheckout();

  // The balances cannot be read. The app must not take them for too low.
  await phone.see('Generic:error');
  await phone.gone('BookAppointment:insufficientBalance');
  await phone.gone('AppointmentWizard:payNow');
  await page.unroute(PROFILE);
  await phone.press('Generic:refresh');

  // While the booking is slow, a second press sends no second one, and the patient cannot leave the page.
  const slow = await holdNext(page, BOOK);
  await phone.button(phone.t('AppointmentWizard:payNow')).dblclick();
  const slowRequest = await slow.request;
  await page.evaluate('vireta.navigation.goBack()');
  await phone.see('AppointmentWizard:sending');
  assert.ok(await phone.button(phone.t('registerScreen:back')).isDisabled());
  await phone.screenshot('fault-sending');
  await slowRequest.continue();
  await wizard.booked();
  await wizard.theAppointment('Headaches');
  await wizard.assertBalances(120, 0);
});

for (const { unread, address, country, total } of [
  { unread: 'exchange rate', address: /conversion\/rate/, country: 'LY', total: '73.0 LYD' },
  { unread: "country's rate", address: /feeFluctuation/, country: 'TN', total: '$16.5' },
]) {
  journey(
    `a patient sees no price and cannot pay while the ${unread} cannot be read`,
    async ({ openPhone, api }) => {
      const phone = await openPhone({
        as: amal,
        stored: toursSeen,
        before: (page) => page.route(address, serverDown),
      });
      const wizard = new Wizard(phone, api, amal);
      await wizard.open(doctors.for15);
      await wizard.toggleMode('chat');
      await wizard.next();
      await wizard.describe('A question');
      await wizard.next();
      await phone.see('doctorProfile:doctorName');
      await phone.gone('doctorProfile:appointmentFee');
      await phone.press('Wallet:proceedToPayment');
      await phone.see('Generic:error');
      await phone.gone('AppointmentWizard:payNow');
      await phone.screenshot('fault-rates');

      await phone.page.unroute(address);
      await phone.press('Generic:refresh');
      await phone.page.getByRole('group', { name: 'Total' }).getByText(total).waitFor();
      await wizard.pay();
      await wizard.booked();
      assert.equal((await wizard.theAppointment('A question')).fee, country === 'TN' ? 16.5 : 15);
    },
    { languages: ['en'], country },
  );
}

journey(
  'a patient who has left the checkout is told that nothing was booked',
  async ({ openPhone, api }) => {
    const phone = await openPhone({
      as: amal,
      stored: toursSeen,
      before: (page) => page.route(/updateCountryLocated/, serverDown),
    });
    const { page } = phone;
    const wizard = new Wizard(phone, api, amal);
    await wizard.open(doctors.for15);
    await wizard.fillIn('video', 'A cough');

    // The exchange rate changes, and with it the price.
    const slow = await holdNext(page, /conversion\/rate/);
    await wizard.pay();
    const lastLook = await slow.request;
    await phone.tab('Screen:home').click();
    await lastLook.fulfill({ json: 6 });
    await phone.see('AppointmentWizard:notBooked');
    await phone.tab('Screen:book').click();
    await phone.see('AppointmentWizard:feeChanged');
    await wizard.totalIs('90.0');

    // The balance has been spent on another phone.
    await page.route(/conversion\/rate/, (route) => route.fulfill({ json: 6 }));
    await page.route(PROFILE, async (route) => {
      const profile: PatientProfile = await (await route.fetch()).json();
      const user = { ...profile.user, balance: 0, promoBalance: 0 };
      await route.fulfill({ json: { ...profile, user } });
    });
    await wizard.pay();
    await page.getByTestId('toast').getByText(phone.t('BookAppointment:insufficientBalance')).waitFor();
    assert.deepEqual(await wizard.appointmentsAbout('A cough'), []);

    await page.unroute(PROFILE);
    await phone.tab('Screen:home').click();
    await phone.tab('Screen:book').click();
    await wizard.pay();
    await wizard.booked();
    await wizard.theAppointment('A cough');
  },
  { languages: ['ar'] },
);

journey('a patient whose slot is taken by somebody else books another', async ({ openPhone, api }) => {
  const phone = await openPhone({ as: amal, stored: toursSeen });
  const wizard = new Wizard(phone, api, amal);
  await wizard.open(doctors.for5);
  await wizard.fillIn('video', 'A sore throat');
  let theirs: AppointmentDTO | undefined;
  await phone.page.route(
    BOOK,
    async (route) => {
      const path = '/api/appointment/patient/add/v1?isPublic=false&appointmentPayingMethod=0';
      theirs = await api<AppointmentDTO>(yousef, 'POST', path, route.request().postDataJSON());
      await route.continue();
    },
    { times: 1 },
  );
  await wizard.pay();

  await phone.see('Calendar:errors:slotNotAvailableMessage');
  await phone.see('doctorProfile:selectTimeMsg');
  assert.equal(await wizard.choices(true).count(), 0);
  await phone.screenshot('fault-taken');
  await wizard.choices().first().click();
  await wizard.next();
  assert.equal(await wizard.problem().inputValue(), 'A sore throat');
  await wizard.toCheckout();
  await wizard.pay();
  await wizard.booked();
  assert.equal(await phone.page.getByTestId('toast').count(), 0, 'no error lies over the good news');
  assert.ok(theirs?.startTime);
  assert.notEqual((await wizard.theAppointment('A sore throat')).startTime, theirs.startTime);
  await wizard.assertBalances(120, 10);
});

journey(
  'a patient can book slots that share an id, but none without a fee or already begun',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: amal, stored: toursSeen, before: playClock });
    const { page } = phone;
    const wizard = new Wizard(phone, api, amal);
    const starts = ['08:00', '08:30', '09:00'];
    await page.route(SLOTS, async (route) => {
      const slots: PatientAvailabilitySlot[] = await (await route.fetch()).json();
      const days = [...new Set(slots.map(({ startDateTime }) => startDateTime.slice(0, 10)))];
      const odd = days.flatMap((each) =>
        starts.map((start, place) => ({
          availabilityId: 1,
          startDateTime: `${each} ${start}:00`,
          endDateTime: `${each} ${start}:00`,
          fee: place === 0 ? null : 5,
        })),
      );
      await route.fulfill({ json: odd });
    });
    await wizard.open(doctors.for5);
    await wizard.toggleMode('video');
    await wizard.next();
    await wizard.chooseQuickDate();
    await wizard.next();
    await phone.see('doctorProfile:selectTimeMsg');
    assert.deepEqual(await wizard.choices().allInnerTexts(), ['10:30 AM', '11:00 AM']);
    await wizard.choices().last().click();
    assert.deepEqual(await wizard.choices(true).allInnerTexts(), ['11:00 AM']);
    await wizard.next();
    await wizard.describe('A cough');
    await wizard.toCheckout();

    const sent: string[] = [];
    await page.route(BOOK, (route) => {
      sent.push(route.request().postDataJSON().startTime);
      return serverDown(route);
    });
    await Promise.all([page.waitForResponse(SLOTS), wizard.pay()]);
    await phone.see('AppointmentWizard:notBooked');
    const day = sent[0]!.slice(0, 10);

    // The slot begins, and the open checkout says so by itself.
    await page.clock.setSystemTime(`${day.split('-').reverse().join('-')}T09:01:00Z`);
    await phone.see('Calendar:errors:slotNotAvailableMessage');
    assert.deepEqual(sent, [`${day} 09:00:00`]);
  },
  { languages: ['en'] },
);

journey(
  'a patient reads about and books a doctor whose record is almost empty',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: amal, stored: toursSeen });
    const { page } = phone;
    const wizard = new Wizard(phone, api, amal);
    const whole = await api<DoctorDTO>(amal, 'GET', `/api/doctor/get/${doctors.for5}`);
    const bare = {
      id: whole.id,
      firstName: 'Fatma',
      lastName: null,
      recentAvailability: whole.recentAvailability,
    };
    const specialities = [{ isPrimary: 1, specialityName: 'Cardiology', years: null }];
    const assertNothingOdd = async () =>
      assert.doesNotMatch(await page.locator('body').innerText(), /null|undefined|NaN|\d{4} Years/);

    await page.route(/doctor\/get\//, (route) => route.fulfill({ json: { ...bare, specialities } }));
    await page.route(/doctor\/get\//, (route) => route.fulfill({ json: {} }), { times: 1 });
    await phone.open('BookAppointment', {
      screen: 'ViewDoctorProfile',
      params: { doctorId: whole.id },
      initial: false,
    });
    await phone.press('Generic:refresh');
    await phone.text('Fatma').waitFor();
    await assertNothingOdd();

    await phone.open('BookOnlineAppointment', { profile: { ...bare, specialities: null } });
    await wizard.fillIn('chat', 'A question');
    await wizard.pay();
    await wizard.booked();
    await assertNothingOdd();
  },
  { languages: ['en'] },
);
