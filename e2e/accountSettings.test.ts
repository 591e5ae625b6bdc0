import assert from 'node:assert/strict';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { RouteName } from '@/foundation/routes';
import type { DoctorProfile, PatientProfile } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';
import { underEachFault } from './support/underEachFault';

const { patient, doctor } = demoAccounts;
const PUSH = 'settingsScreen:pushNotification';
const EMAIL = 'settingsScreen:emailNotification';

const switchOf = (phone: Phone, label: TranslationKey, checked?: boolean) =>
  phone.page.getByRole('switch', { name: phone.t(label), checked });

async function go(phone: Phone, entry: TranslationKey, route: RouteName) {
  await phone.press(entry);
  await phone.onRoute(route);
}

/** Opens each of these entries, and comes back to `page` each time. */
async function visit(phone: Phone, page: RouteName, entries: [TranslationKey, RouteName][]) {
  for (const [entry, route] of entries) {
    await go(phone, entry, route);
    await go(phone, 'Generic:goBack', page);
  }
}

async function logOut(phone: Phone) {
  await phone.open('More', { screen: 'Menu', pop: true });
  await go(phone, 'Menu:logout', 'Landing');
}

journey('a patient opens every entry of the menus, and saves the settings', async ({ openPhone, api }) => {
  const read = async () => (await api<PatientProfile>(patient, 'GET', '/api/patient/profile/')).user.settings;
  const phone = await openPhone({ as: patient });
  await phone.tab('Screen:more').click();
  await phone.see('Menu:logout');
  await phone.screenshot('more-patient');
  await visit(phone, 'Menu', [
    ['profileScreen:notifications', 'Notifications'],
    ['Menu:health', 'Records'],
    ['Menu:wallet', 'Wallet'],
  ]);

  const opened = phone.page
    .context()
    .waitForEvent('request', (request) => request.url().endsWith('/privacy'));
  const popup = phone.page.context().waitForEvent('page');
  await phone.press('Menu:privacyPolicy');
  await opened;
  // The popup would keep the app in the background if it stayed open.
  await (await popup).close();
  await phone.press('Menu:share');
  await phone.text(/https:\/\/vireta\.example\/app$/).waitFor();
  await phone.button(/^(OK|حسناً)$/).click();

  await go(phone, 'Menu:settings', 'Settings');
  await phone.screenshot('settings-patient');
  await visit(phone, 'Settings', [['settingsOptiions:personalProfile', 'PersonalProfile']]);

  // The patient turns a switch on another phone, after this one has read the profile.
  const profile = await api<PatientProfile>(patient, 'GET', '/api/patient/profile/');
  const { smsNotifications, emailNotifications } = profile.user.settings;
  const before = { smsNotifications, emailNotifications: !emailNotifications };
  await api(patient, 'PUT', '/api/patient/update/', {
    ...profile,
    user: { ...profile.user, settings: before },
  });
  await go(phone, 'settingsOptiions:accountSettings', 'AccountSettings');
  await switchOf(phone, EMAIL, before.emailNotifications).waitFor();
  await visit(phone, 'AccountSettings', [
    ['settingsScreen:changePassword', 'ChangePassword'],
    ['settingsScreen:changePhoneNumber', 'ChangePhoneNumber'],
  ]);

  await switchOf(phone, PUSH, before.smsNotifications).click();
  await phone.screenshot('account-settings');
  await phone.press('settingsScreen:save');
  await phone.see('settingsScreen:profileUpdatesSuccess');
  await switchOf(phone, PUSH, !before.smsNotifications).waitFor();
  assert.deepEqual(await read(), { ...before, smsNotifications: !before.smsNotifications });

  await phone.press('settingsScreen:deleteAccount');
  await phone.see('accountSettings:sorryToSeeYouGo');
  await phone.screenshot('delete-account');
  // The dialog takes the focus, and with it the Escape key, once it has faded in.
  await phone.page.getByRole('dialog').locator(':focus').waitFor();
  await phone.page.keyboard.press('Escape');
  await phone.press('registerScreen:dismiss');
  await phone.gone('accountSettings:sorryToSeeYouGo');
  await phone.press('settingsScreen:deleteAccount');
  await go(phone, 'Alert:ok', 'Help');
  await phone.gone('accountSettings:sorryToSeeYouGo');
  await logOut(phone);
});

journey(
  'a doctor opens every entry of the menus, and leaves no stored room when signing out',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: doctor, stored: { channelUserAppointment: '{}' } });
    await phone.tab('Screen:more').click();
    await phone.see('Menu:logout');
    await phone.screenshot('more-doctor');
    await visit(phone, 'Menu', [
      ['profileScreen:notifications', 'Notifications'],
      ['Menu:wallet', 'Wallet'],
    ]);
    await go(phone, 'Menu:settings', 'Settings');
    await phone.screenshot('settings-doctor');
    await visit(phone, 'Settings', [
      ['settingsOptiions:personalProfile', 'PersonalProfile'],
      ['settingsOptiions:professional', 'ProfessionalProfile'],
      ['settingsOptiions:accountSettings', 'AccountSettings'],
    ]);
    await logOut(phone);
    assert.equal((await phone.stored()).channelUserAppointment, undefined);
  },
  { languages: ['ar'] },
);

for (const [role, account, path, language] of [
  ['patient', patient, '/api/patient/profile/', 'ar'],
  ['doctor', doctor, '/api/doctor/fullProfile', 'en'],
] as const) {
  journey(
    `a ${role} loads the settings after failures, and saves them by keyboard`,
    async ({ openPhone, api }) => {
      const read = async () =>
        (await api<PatientProfile | DoctorProfile>(account, 'GET', path)).user.settings;
      const { emailNotifications: was } = await read();
      const phone = await openPhone({
        as: account,
        before: (page) => page.route(`**${path}`, (route) => route.fulfill({ status: 500 })),
      });
      const { keyboard } = phone.page;
      const save = () => phone.button(phone.t('settingsScreen:save')).press('Enter');

      await phone.tab('Screen:more').click();
      await go(phone, 'Menu:settings', 'Settings');
      await go(phone, 'settingsOptiions:accountSettings', 'AccountSettings');
      await phone.see('Generic:error');
      await phone.screenshot('account-settings-failed');
      await phone.page.unroute(`**${path}`);
      await phone.press('Generic:refresh');

      await switchOf(phone, EMAIL, was).click();
      await underEachFault(phone, /\/update/, save, 'settingsScreen:profileUpdatesFailed');
      await switchOf(phone, EMAIL, !was).waitFor();
      await phone.screenshot('account-settings-refused');

      // The refused change is gone when the page is opened again.
      await phone.open('Settings');
      await go(phone, 'settingsOptiions:accountSettings', 'AccountSettings');
      await switchOf(phone, PUSH).focus();
      await switchOf(phone, EMAIL, was).waitFor();
      await keyboard.press('Tab');
      await keyboard.press('Space');
      for (let stop = 0; stop < 6; stop++) await keyboard.press('Tab');
      await keyboard.press('Enter');
      await phone.see('settingsScreen:profileUpdatesSuccess');
      assert.equal((await read()).emailNotifications, !was);
    },
    { languages: [language] },
  );
}
