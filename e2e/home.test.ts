import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { PatientProfile } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import { playClock } from './support/playClock';
import { connectionLost } from './support/loseAnswer';
import { shows } from './support/navigators';
import { openedLinks } from './support/openedLinks';
import type { Phone } from './support/Phone';
import { yousef } from './support/Wizard';

const { patient: amal, doctor: omar } = demoAccounts;
const CONTENT_SERVICE = /mobile-add-banners/;
const PROFILE = '/api/patient/profile/';

const bell = (phone: Phone) => phone.button(new RegExp(`^${phone.t('profileScreen:notifications')}, \\d+$`));
const nextCard = (phone: Phone, place: string) =>
  phone.button(`${phone.t('profileScreen:nextCard')}, ${place}`);

/** The app goes to the background and comes back. */
async function returnToApp(page: Page) {
  for (const state of ['hidden', 'visible']) {
    await page.evaluate(`Object.defineProperty(document, 'visibilityState', { value: '${state}', configurable: true });
      document.dispatchEvent(new Event('visibilitychange'))`);
  }
}

async function takeTour(phone: Phone, name: string, steps: TranslationKey[]) {
  for (const step of steps) {
    await phone.see(step);
    await phone.screenshot(`${name}-${steps.indexOf(step) + 1}`);
    await phone.page.getByRole('dialog').getByRole('button').last().click();
  }
  await phone.page.getByRole('dialog').waitFor({ state: 'hidden' });
}

/** Presses each button, waits for the routes that it leads to, and comes home again by the tab. */
async function visit(phone: Phone, ways: [TranslationKey, string][]) {
  for (const [button, routes] of ways) {
    await phone.press(button);
    await shows(phone, routes);
    await phone.tab('Screen:home').click();
    await phone.onRoute('Profile');
  }
}

journey('a patient takes the tour, and opens every tile of the home page', async ({ openPhone }) => {
  const phone = await openPhone({
    as: amal,
    stored: { PatientProfileOverlay: 'false' },
    width: 360,
    height: 640,
  });
  await takeTour(phone, 'home-tour', [
    'Overlays:help',
    'Overlays:patientAppointments',
    'Overlays:patientRecords',
  ]);
  await nextCard(phone, '1/6').waitFor();
  await checkPage(phone, 'home-small');

  await bell(phone).click();
  await shows(phone, 'More > Notifications');
  await phone.tab('Screen:home').click();
  await visit(phone, [
    ['loginScreen:help', 'SupportStack'],
    ['profileScreen:appointments', 'Home > Appointments'],
    ['Menu:health', 'More > Records'],
    ['Screen:myConversations', 'Home > Conversations'],
  ]);
  await phone.press('Screen:medicalSupport');
  await phone.onRoute('MedicalSupport');
});

journey(
  'a doctor takes the tour, and opens every tile of the home page',
  async ({ openPhone }) => {
    const phone = await openPhone({
      as: omar,
      stored: { DoctorProfileOverlay: 'false' },
      width: 360,
      height: 640,
    });
    await takeTour(phone, 'doctor-tour', [
      'Overlays:help',
      'Overlays:doctorAppointments',
      'Overlays:doctorCalendar',
    ]);
    // Five cards: two appointments, and three of the four banners. The fourth is for users in Egypt.
    await nextCard(phone, '1/5').waitFor();
    await checkPage(phone, 'doctor-home-small');

    await visit(phone, [
      ['AppointmentsScreen:myAppointment', 'Home > Appointments'],
      ['Calendar:calendar', 'Home > Calendar'],
      ['Screen:myConversations', 'Home > Conversations'],
      ['profileScreen:instantAppointment', 'Home > DoctorInstantAppointment'],
    ]);
    await phone.joinButton().click();
    await phone.onRoute('Encounter');
  },
  { wholeAnswers: true },
);

journey('a patient can join the next visit from an open home page once it is time', async ({ openPhone }) => {
  const phone = await openPhone({ as: amal, before: playClock });
  await nextCard(phone, '1/6').waitFor();
  await phone.screenshot('home');
  await nextCard(phone, '1/6').click();
  await nextCard(phone, '2/6').click();
  await phone.screenshot('home-clinic');

  // The present visits have ended, and the next one begins in half an hour.
  await phone.page.clock.fastForward('02:30:00');
  await nextCard(phone, '1/3').click();
  await phone.screenshot('home-banner');
  await phone.page.clock.fastForward('25:00');
  await nextCard(phone, '1/4').waitFor();
  await phone.joinButton().click();
  await phone.onRoute('Encounter');
  assert.deepEqual(await phone.page.evaluate('vireta.navigation.getCurrentRoute().params'), {
    appointmentId: 1004,
  });
});

journey(
  'a patient opens pages and links from banners and offers, but not by a swipe',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: yousef });
    const { page } = phone;
    const nextLink = await openedLinks(phone);
    await nextCard(phone, '1/3').waitFor();
    const [from, to] = phone.language === 'ar' ? [60, 300] : [300, 60];
    await page.mouse.move(from, 280);
    await page.mouse.down();
    await page.mouse.move(to, 280, { steps: 8 });
    await page.mouse.up();
    await nextCard(phone, '2/3').waitFor();
    await phone.button(/sleep|نوم/).click();
    assert.equal(await nextLink(), 'https://vireta.example/articles/sleep');
    await nextCard(phone, '2/3').click();
    await nextCard(phone, '3/3').click();
    await phone.button(/heart|قلب/).click();
    await phone.button(/Omar|عمر/).waitFor();

    await phone.tab('Screen:offers').click();
    await phone.button(/check-up|فحص/).click();
    assert.equal(await nextLink(), 'https://vireta.example/offers/check-up');
    await checkPage(phone, 'offers');
    await phone.button(/Top up|عبّئ/).click();
    await phone.onRoute('Wallet');
  },
);

journey(
  'a patient sees the home page before any answer comes, and is told what could not be read',
  async ({ openPhone, language }) => {
    const silent = await openPhone({ as: amal, before: (page) => page.route(/\/api\/|banners/, () => {}) });
    await silent.text(/Amal|أمل/).waitFor();
    await silent.see('Screen:myConversations');
    await silent.screenshot('home-waiting');
    await silent.tab('Screen:offers').click();
    await silent.screenshot('offers-waiting');

    const phone = await openPhone({
      as: yousef,
      before: (page) => page.route(CONTENT_SERVICE, connectionLost),
    });
    await phone.see('profileScreen:noAppointment');
    await phone.screenshot('home-empty');
    await phone.page.route(/comingDay/, connectionLost, { times: 1 });
    await returnToApp(phone.page);
    await phone.see('Generic:error');
    await phone.gone('profileScreen:noAppointment');
    await phone.screenshot('home-failed');
    await phone.press('Generic:refresh');
    await phone.see('profileScreen:noAppointment');

    await phone.tab('Screen:offers').click();
    await phone.see('Generic:noInternetMsg');
    await phone.screenshot('offers-failed');
    await phone.page.unroute(CONTENT_SERVICE);
    await phone.press('Generic:refresh');
    await phone.button(language === 'ar' ? /عبّئ/ : /Top up/).waitFor();
  },
);

journey('a patient becomes a blood donor after a refusal, and is thanked', async ({ openPhone, api }) => {
  const phone = await openPhone({ as: amal });
  const donorSwitch = phone.page.getByRole('switch');
  const refusal = { status: 400, json: { error: 'invalid' } };
  await phone.page.route(/bloodDonor/, (route) => route.fulfill(refusal), { times: 1 });
  await donorSwitch.click();
  await phone.see('Generic:error');
  await phone.see('profileScreen:bloodSwitchOff');

  await donorSwitch.click();
  await phone.see('Generic:congratulation');
  await phone.screenshot('donor-thanks');
  await phone.gone('Generic:congratulation');
  assert.ok(await donorSwitch.isChecked());
  assert.ok((await api<PatientProfile>(amal, 'GET', PROFILE)).bloodDonor);
  await checkPage(phone, 'home-donor');
});

journey(
  "a patient's account takes this phone's language; if that fails, the next return to the app tries again",
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: amal });
    const { page } = phone;
    await nextCard(phone, '1/6').waitFor();
    const profile = await api<PatientProfile>(amal, 'GET', PROFILE);
    const fromAnotherPhone = { ...profile, weight: 71, user: { ...profile.user, langKey: 'ar' } };
    await api(amal, 'PUT', '/api/patient/update/', fromAnotherPhone);

    let updates = 0;
    await page.route(/patient\/update/, (route) =>
      ++updates > 1 ? route.continue() : connectionLost(route),
    );
    const failed = page.waitForEvent('requestfailed');
    await returnToApp(page);
    await failed;
    await page.waitForFunction('vireta.store.getState().ProfileWritesReducer.queue.length === 0');
    assert.equal(updates, 1);

    const saved = page.waitForResponse(/patient\/update/);
    await returnToApp(page);
    await saved;
    const { weight, user } = await api<PatientProfile>(amal, 'GET', PROFILE);
    assert.deepEqual([weight, user.langKey, updates], [71, 'en', 2]);
  },
  { languages: ['en'] },
);
