import assert from 'node:assert/strict';
import { setTimeout as pause } from 'node:timers/promises';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { GenericPush, NotificationMeta, PushPayload } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import type { Backend } from '../backend/startBackend';
import { chatLine } from '../backend/testing/chatLine';
import { cards, fact, openDetails, openLists, withoutPushes } from './support/appointmentPages';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import { playTray, setInBackground, trayOf } from './support/notificationTray';
import type { Phone } from './support/Phone';
import { doctors, toursSeen, Wizard, yousef } from './support/Wizard';

const AMAL = 101;
const HANA = { ...demoAccounts.doctor, phone: '+218920000004' };
const accepted: GenericPush = {
  title: 'Dr. Omar',
  message: 'See you soon.',
  type: 'appointment',
  refId: '1004',
  subType: 'accepted',
};
const system = (meta: Partial<NotificationMeta>): GenericPush => ({
  ...accepted,
  type: 'system',
  refId: '',
  subType: '',
  meta: JSON.stringify({ title: 'Welcome', message: 'Hello', ...meta }),
});

async function pushToAmal(backend: Backend, data: PushPayload) {
  for (let tries = 0; tries < 100; tries++, await pause(100)) if (backend.push(AMAL, data)) return;
  assert.fail('The phone never registered for pushes');
}

journey(
  'a patient sees a push notification as a popup, whose button leads to the page that it names',
  async ({ openPhone, backend, api }) => {
    const phone = await openPhone({ as: demoAccounts.patient });

    await pushToAmal(backend, { ...accepted, meta: 'no JSON' });
    await phone.see('notificationsScr:appointmentAccepted');
    await phone.screenshot('push-popup');
    const opensAppointment = async (id: number) => {
      await phone.press('notificationsScr:open');
      await phone.page.waitForFunction(`vireta.navigation.getCurrentRoute().params?.appointmentId === ${id}`);
      await phone.onRoute('AppointmentDetails');
    };
    await opensAppointment(1004);
    // This push comes while the appointments' stack is open, which has a route "Appointments" of its own.
    await pushToAmal(backend, { ...accepted, refId: '1005' });
    await opensAppointment(1005);
    // The page below the popup shows what has become of its appointment.
    await api(demoAccounts.doctor, 'PUT', '/api/appointment/doctor/update/1005/2', 'Ill');
    await phone.press('notificationsScr:close');
    await fact(phone, 'AppointmentDetails:appointmentStatus', phone.t('appointmentCard:rejected'));

    for (const [meta, route] of [
      [{ pageName: 'Wallet', pageLink: 'javascript:alert(1)' }, 'Wallet'],
      [{ pageName: 'AddCreditMiza' }, 'AddCreditMiza'],
      [{ pageName: 'ChangePassword' }, 'ChangePassword'],
      // A notification cannot open a page that lacks its appointment, nor one for doctors (`Availability`).
      [{ pageName: 'AppointmentDetails' }, 'Notifications'],
      [{ pageName: 'Instruction' }, 'Instruction'],
      [{ pageName: 'Availability' }, 'Notifications'],
    ] as const) {
      await pushToAmal(backend, system(meta));
      await phone.press('notificationsScr:open');
      await phone.onRoute(route);
    }
    assert.equal(phone.page.context().pages().length, 1);

    await phone.open('EncounterRejoin', { appointmentId: 1001 });
    await phone.onRoute('EncounterRejoin');
    await pushToAmal(backend, accepted);
    await pause(300);
    assert.equal(await phone.text(accepted.message).count(), 0);
    await phone.tab('Screen:offers').click();
    await phone.press('notificationsScr:close');
    await phone.onRoute('Offers');
  },
);

journey(
  'a patient and a doctor who return to the app see what has become of their visits',
  async ({ openPhone, api }) => {
    const { patient, doctor } = demoAccounts;
    const amal = await openPhone({ as: patient, stored: toursSeen, before: withoutPushes });
    const omar = await openPhone({ as: doctor, before: withoutPushes });
    const status = (phone: Phone, key: TranslationKey) =>
      fact(phone, 'AppointmentDetails:appointmentStatus', phone.t(key));
    const decline = (id: number) => api(doctor, 'PUT', `/api/appointment/doctor/update/${id}/2`, 'Ill');
    async function whileAway(phone: Phone, change: () => Promise<unknown>) {
      await setInBackground(phone.page, true);
      await change();
      await setInBackground(phone.page, false);
    }

    await openDetails(amal, 1005);
    await status(amal, 'appointmentCard:pending');
    // When the patient returns to the app, the phone has no connection yet.
    await amal.page.context().setOffline(true);
    await whileAway(amal, () => decline(1005));
    await amal.see('Generic:noInternet');
    await amal.page.context().setOffline(false);
    await status(amal, 'appointmentCard:rejected');

    await openLists(omar);
    await omar.tab('AppointmentsScreen:upcoming').click();
    const cancelled = cards(omar).filter({ hasText: omar.t('appointmentCard:cancelled') });
    await cancelled.waitFor();
    await whileAway(omar, () => api(yousef, 'PUT', '/api/appointment/cancel/1030', 'Away'));
    await cancelled.nth(1).waitFor();

    const wizard = new Wizard(amal, api, patient);
    await wizard.open(doctors.for15);
    await wizard.fillIn('chat', 'My knee');
    await wizard.pay();
    await wizard.booked();
    const { appointmentId } = await wizard.theAppointment('My knee');
    await whileAway(amal, () => api(HANA, 'PUT', `/api/appointment/doctor/update/${appointmentId}/2`, 'Ill'));
    await amal.see('notificationsScr:appointmentRejected');
    await amal.gone('AppointmentsScreen:bookSuccess');
    await checkPage(amal, 'booking-declined');
    await amal.press('AppointmentsScreen:viewMyAppointments');
    await amal.onRoute('Appointments');
  },
);

journey(
  'a patient who taps a notification during the splash is led to its appointment',
  async ({ openPhone, backend }) => {
    const phone = await openPhone({ as: demoAccounts.patient, splash: true, before: playTray });
    await setInBackground(phone.page, true);
    await pushToAmal(backend, accepted);
    await pushToAmal(backend, system({ pageName: 'Wallet' }));
    await phone.page.waitForFunction('tray.length === 2');
    await phone.page.waitForFunction('vireta.store.getState().PatientProfileReducer.patientProfile');
    await phone.onRoute('SplashVideo');
    await trayOf(phone.page).tap(accepted.message);
    await phone.onRoute('AppointmentDetails');
  },
  { languages: ['en'] },
);

journey(
  'a patient who joins a second call from a notification and ends it is back in the first one',
  async ({ openPhone, backend }) => {
    const phone = await openPhone({
      as: demoAccounts.patient,
      media: ['camera', 'microphone'],
      before: playTray,
    });
    const inCall = (id: number) =>
      phone.page.waitForFunction(
        `(({ name, params }) => name === 'Encounter' && params.appointmentId === ${id})(vireta.navigation.getCurrentRoute())`,
      );
    await phone.joinButton().click();
    await inCall(1001);
    await setInBackground(phone.page, true);
    for (const [refId, below] of [
      ['1008', 1001],
      ['1001', undefined],
    ] as const) {
      await pushToAmal(backend, { ...accepted, refId, message: refId });
      await trayOf(phone.page).tap(refId);
      await phone.onRoute('AppointmentDetails');
      await phone.joinButton().click();
      await inCall(Number(refId));
      await phone.press('Generic:goBack');
      await phone.press('encounterScr:yes');
      await (below ? inCall(below) : phone.onRoute('Profile'));
    }
  },
  { languages: ['en'] },
);

journey(
  'a patient is notified of a chat message unless its chat is in view',
  async ({ openPhone, backend, language }) => {
    const phone = await openPhone({ as: demoAccounts.patient, before: playTray });
    const tray = trayOf(phone.page);
    const omar = await chatLine(backend.url, demoAccounts.doctor);
    await phone.tab('Screen:more').click();
    await pushToAmal(backend, {
      message: 'How can we help?',
      sendbird: JSON.stringify({ channel: { channel_url: 'support', name: 'Amal - طبي الدعم' } }),
    });

    await omar.say('channel-1001', 'Elsewhere');
    await tray.tap('Elsewhere');
    await phone.onRoute('RealTimeChat');
    await phone.text('Elsewhere').waitFor();
    await omar.say('channel-1001', 'In view');
    await phone.text('In view').waitFor();
    // Back leads to the page over which the chat has opened.
    await phone.press('Generic:goBack');
    await phone.onRoute('Menu');

    await setInBackground(phone.page, true);
    await omar.say('channel-1001', 'Away');
    await phone.page.waitForFunction('tray.length >= 3');
    const title = language === 'en' ? 'You have a new message' : 'لديك رسالة جديدة';
    assert.deepEqual(
      await tray.texts(),
      ['How can we help?', 'Elsewhere', 'Away'].map((text) => `${title}: ${text}`),
    );

    await setInBackground(phone.page, false);
    await tray.tap('How can we help?');
    await phone.onRoute('MedicalSupport');
  },
);

journey(
  'the promotion code of a sign-in link is stored for the guest, and that of any other link is not',
  async ({ openPhone }) => {
    const launchedBy = async (link: string) => {
      const phone = await openPhone({ query: `&link=${encodeURIComponent(link)}` });
      await phone.see('landingScreen:caringForYou');
      return phone;
    };
    assert.equal((await (await launchedBy('demo://app/LogIn/WELCOME')).stored()).promo, '"WELCOME"');

    const phone = await launchedBy('demo://app/Wallet/WELCOME');
    assert.equal((await phone.stored()).promo, undefined);
    await phone.page.evaluate(
      'dispatchEvent(new CustomEvent("link", { detail: "demo://app/LogIn/SUMMER" }))',
    );
    await phone.onRoute('Login');
    assert.equal((await phone.stored()).promo, '"SUMMER"');
  },
  { languages: ['en'] },
);
