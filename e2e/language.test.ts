/*
 * Checks how the language is switched, by a guest in the page header and by a patient in the
 * settings. A switch restarts the app, so the tests wait for the restart before they look up any
 * more labels. The settings involve two copies of the language, one on the phone and one on the
 * server, and the second journey sets them against each other to see which one wins.
 */
import assert from 'node:assert/strict';
import type { LangKey, PatientProfile } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';
import { restartedIn } from './support/restartedIn';

const { patient } = demoAccounts;
/**
 * Each language is listed under its own name, whichever one the app is in, so these do not go
 * through t().
 */
const NAMES = { en: 'English', ar: 'العربية' };
const otherThan = (language: LangKey) => (language === 'en' ? 'ar' : 'en');

/**
 * Has to start from a page with the language button in its header. The restart ends on the landing
 * page, wherever the switch was made.
 */
async function switchInHeader(phone: Phone) {
  const language = otherThan(phone.language);
  await phone.button(/EN \| عربى/).click();
  await phone.button(NAMES[language]).click();
  await restartedIn(phone, language);
  await phone.see('landingScreen:caringForYou');
}

journey(
  'a guest switches the language on the landing, login and registration pages',
  async ({ openPhone, language }) => {
    const phone = await openPhone();
    await phone.see('landingScreen:caringForYou');
    await phone.screenshot('landing');

    await phone.button(/EN \| عربى/).click();
    // Only once it has faded in does the dialog have its role, and react to the Escape key.
    await phone.page.getByRole('dialog').waitFor();
    await checkPage(phone, 'language-modal');
    await phone.page.keyboard.press('Escape');
    await phone.gone('Language:favouriteLanguage');

    await phone.press('loginScreen:help');
    await phone.button(language === 'en' ? 'Skip' : 'تخطي الكل').click();

    await switchInHeader(phone);
    // Started in English, the app turns Arabic on the landing page and English again on the login
    // page. The registration page is then left open, in English, for the steps below the loop.
    for (const [button, route] of [
      ['loginScreen:login', 'Login'],
      ['loginScreen:register', 'Register'],
    ] as const) {
      await phone.press(button);
      await phone.onRoute(route);
      await phone.gone('landingScreen:caringForYou');
      if (route === 'Register') break;
      await switchInHeader(phone);
    }

    const firstName = phone.field(phone.t('registerDetails:firstName'));
    await firstName.fill('Salma');
    const other = otherThan(phone.language);
    // Cancelling must keep the page and the typed name, which the second round proves. Confirming
    // then restarts the app.
    for (const answer of ['Alert:cancel', 'settingsScreen:changeLanguage'] as const) {
      await phone.button(/EN \| عربى/).click();
      await phone.button(NAMES[other]).click();
      await phone.see('registerScreen:detailsWillBeLost');
      await phone.screenshot('registration-before-a-restart');
      assert.equal(await firstName.inputValue(), 'Salma');
      await phone.press(answer);
    }
    await restartedIn(phone, other);
  },
);

journey(
  "a patient who saves the settings keeps this phone's language, unless another one is picked",
  async ({ openPhone, api, language }) => {
    const other = otherThan(language);
    const read = () => api<PatientProfile>(patient, 'GET', '/api/patient/profile/');
    const profile = await read();
    // Gives the server the other language before the phone signs in, so that the two disagree.
    await api(patient, 'PUT', '/api/patient/update/', {
      ...profile,
      user: { ...profile.user, langKey: other },
    });

    const phone = await openPhone({ as: patient });
    await phone.open('More', { screen: 'AccountSettings' });
    await phone.page.getByRole('radio', { name: NAMES[language], checked: true }).waitFor();
    await phone.press('settingsScreen:save');
    await phone.see('settingsScreen:profileUpdatesSuccess');
    // Saving without a new choice has overwritten the server's language with the phone's.
    assert.equal((await read()).user.langKey, language);

    await phone.page.getByRole('radio', { name: NAMES[other] }).click();
    // A choice alone changes nothing on the phone; it takes effect on saving.
    assert.equal((await phone.stored()).lang, language);
    // The phone's storage is full, so it keeps its language. The server
    // has saved the settings, so the app must not call that a failure.
    await phone.page.evaluate(() => {
      // Fails a single write. The real function is put back before the throw, so the second
      // attempt further down can store the language.
      const { setItem } = Storage.prototype;
      Storage.prototype.setItem = function () {
        Storage.prototype.setItem = setItem;
        throw new DOMException('', 'QuotaExceededError');
      };
    });
    await phone.press('settingsScreen:save');
    await phone.see('Generic:phoneFull');
    await phone.page.getByRole('radio', { name: NAMES[language], checked: true }).waitFor();

    await phone.page.getByRole('radio', { name: NAMES[other] }).click();
    await phone.press('settingsScreen:save');
    await restartedIn(phone, other);
    await phone.tab('Screen:home').waitFor();
    assert.equal((await read()).user.langKey, other);
  },
);
