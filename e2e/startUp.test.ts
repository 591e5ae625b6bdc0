import assert from 'node:assert/strict';
import type { TranslationKey } from '@/foundation/i18n';
import { demoAccounts } from '../backend/demoAccounts';
import { journey } from './support/journey';
import { watchScripts } from './support/watchScripts';

/** A package with more characters of source than this is heavy. Only the framework is needed at the start. */
const HEAVY_SOURCE = 50_000;
const FRAMEWORK = /^(react-dom|react-native-web|@react-navigation\/.+|@redux-saga\/core)$/;

const tabsAround = (centre: TranslationKey): TranslationKey[] => [
  'Screen:home',
  'Screen:offers',
  centre,
  'loginScreen:help',
  'Screen:more',
];

/** The stored keys that belong to no session. */
const OF_THE_DEVICE = ['DoctorProfileOverlay', 'PatientProfileOverlay', 'isAppOpenFirstTime', 'lang'];

journey('a returning patient and a returning doctor get their own five tabs', async ({ openPhone }) => {
  const [patient, doctor] = await Promise.all([
    openPhone({ as: demoAccounts.patient }),
    openPhone({ as: demoAccounts.doctor }),
  ]);
  assert.deepEqual(
    await patient.page.getByRole('tab').allInnerTexts(),
    tabsAround('Screen:book').map(patient.t),
  );
  assert.deepEqual(
    await doctor.page.getByRole('tab').allInnerTexts(),
    tabsAround('Appoinments:myClinic').map(doctor.t),
  );
  await doctor.screenshot('doctor-tabs');
});

journey('an expired session leads to the guest tabs and is cleared', async ({ openPhone }) => {
  const accountInfo = JSON.stringify({ sub: '101', auth: 'ROLE_PATIENT', exp: 1 });
  const phone = await openPhone({ stored: { accountInfo, authenticationToken: 'old', profile: '{}' } });
  await phone.see('landingScreen:caringForYou');
  assert.deepEqual(Object.keys(await phone.stored()).sort(), OF_THE_DEVICE);
});

journey('a patient whose session the server has ended is told so and signed out', async ({ openPhone }) => {
  const phone = await openPhone({ as: demoAccounts.patient });
  await phone.onRoute('Profile');
  const refused = { status: 401, json: { error: 'unauthorized', message: 'No' } };
  // One refused page does not end the session.
  await phone.page.route(/appointment/, (route) => route.fulfill(refused));
  await phone.open('Appointments');
  await phone.see('Generic:refresh');
  await phone.page.route(/\/api\//, (route) => route.fulfill(refused));
  await phone.press('Generic:refresh');
  await phone.see('Generic:sessionEnded');
  await phone.screenshot('session-ended');
  await phone.see('landingScreen:caringForYou');
  assert.deepEqual(Object.keys(await phone.stored()).sort(), OF_THE_DEVICE);
});

journey('a patient who signs out leaves nothing in the store or in storage', async ({ openPhone }) => {
  const phone = await openPhone({ as: demoAccounts.patient });
  const state = () => phone.page.evaluate<string>('JSON.stringify(vireta.store.getState())');
  await phone.page.waitForFunction('JSON.stringify(vireta.store.getState()).includes("Amal")');

  await phone.tab('Screen:more').click();
  await phone.press('Menu:logout');
  await phone.see('landingScreen:caringForYou');

  assert.doesNotMatch(await state(), /Amal|\+218|ROLE_/);
  assert.deepEqual(Object.keys(await phone.stored()).sort(), OF_THE_DEVICE);
});

journey(
  'a guest whose location cannot be found is asked for the country',
  async ({ openPhone, language }) => {
    const country = 'vireta.store.getState().LocalizationReducer.country_code';
    const [choosing, keeping] = await Promise.all([openPhone({ query: '&' }), openPhone({ query: '&' })]);

    await choosing.button(language === 'ar' ? /ليبيا/ : /Libya/).click();
    const [letter, last] = language === 'ar' ? ['و', /والس/] : ['Z', /Zambia/];
    await choosing.button(letter).click();
    const row = await choosing.button(last).boundingBox();
    assert.ok(row!.y < choosing.page.viewportSize()!.height, 'the index leads there');
    await choosing.screenshot('countries');
    await choosing.page
      .getByPlaceholder(choosing.t('Generic:searchHere'))
      .fill(language === 'ar' ? 'تونس' : 'Tunis');
    await choosing.text(language === 'ar' ? /🇹🇳 +تونس/ : /Tunisia/).click();
    await choosing.screenshot('country-picker');
    await choosing.press('Generic:select');
    await keeping.press('Generic:select');

    for (const phone of [choosing, keeping]) await phone.tab('Screen:book').click();
    assert.deepEqual(
      [await choosing.page.evaluate(country), await keeping.page.evaluate(country)],
      ['TN', 'LY'],
    );
  },
  { country: 'none' },
);

journey('a guest who goes offline sees a notice, and keeps what was typed', async ({ openPhone }) => {
  const phone = await openPhone();
  await phone.open('Login');
  const password = phone.page.locator('input[type=password]');
  await password.fill('half a thought');

  await phone.page.context().setOffline(true);
  await phone.see('Generic:noInternet');
  await phone.screenshot('no-network');
  await phone.press('Generic:refresh');
  await phone.see('Generic:noConnectionTitle');
  await phone.press('AppointmentDetails:ok');

  await phone.page.context().setOffline(false);
  await phone.gone('Generic:noInternet');
  assert.equal(await password.inputValue(), 'half a thought');
});

journey(
  'a guest sees the "Oops!" page when a screen crashes, and both of its buttons lead back',
  async ({ openPhone }) => {
    const phone = await openPhone();
    for (const [button, restarts] of [
      ['sentry:tryAgain', false],
      ['sentry:restart', true],
    ] as const) {
      await phone.page.evaluate('globalThis.sameProcess = true');
      // The booking wizard crashes if it is opened without a doctor.
      await phone.open('BookAppointment', { screen: 'BookOnlineAppointment' });
      await phone.see('sentry:oops');
      await phone.screenshot('crash');
      await phone.press(button);
      await phone.see('landingScreen:caringForYou');
      assert.equal(await phone.page.evaluate('!globalThis.sameProcess'), restarts);
    }
  },
  { crashes: true },
);

journey('no heavy package loads before the landing page, and no other screen runs', async ({ openPhone }) => {
  let stopWatching!: Awaited<ReturnType<typeof watchScripts>>;
  const phone = await openPhone({ before: async (page) => (stopWatching = await watchScripts(page)) });
  await phone.see('landingScreen:caringForYou');
  const { packagesLoaded, screensRun } = await stopWatching();

  const heavy = [...packagesLoaded].filter(([, size]) => size > HEAVY_SOURCE).map(([name]) => name);
  assert.ok(heavy.includes('react-dom'), 'the source maps were not understood');
  assert.deepEqual(
    heavy.filter((name) => !FRAMEWORK.test(name)),
    [],
    'import a heavy package from one file, and reach that file by import()',
  );
  assert.deepEqual(screensRun, ['LandingScreen']);
});
