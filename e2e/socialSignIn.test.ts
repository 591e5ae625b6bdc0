import assert from 'node:assert/strict';
import { SMS_CODE } from '../backend/demoAccounts';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';
import { signedInProfile, signOut } from './support/signInSteps';
import { underEachFault } from './support/underEachFault';
import { toursSeen } from './support/Wizard';

async function choose(phone: Phone, provider: 'Google' | 'Facebook' | 'Apple', choice: string) {
  await phone.button(provider).click();
  const chooser = phone.page.getByRole('dialog', { name: `Sign in with ${provider}` });
  await chooser.getByRole('button', { name: choice }).click();
}

journey('somebody new signs up with a social account, and a known user signs in', async ({ openPhone }) => {
  const phone = await openPhone();
  await phone.press('loginScreen:login');
  await choose(phone, 'Apple', 'Rania Haddad');
  await phone.see('loginScreen:notExist');
  await phone.see('registerScreen:welcome');
  // Apple gives a user's name only the first time.
  await phone.page.route(/social\/accounts/, async (route) => {
    const accounts: object[] = await (await route.fetch()).json();
    await route.fulfill({ json: accounts.map((each) => ({ ...each, firstName: null, lastName: null })) });
  });
  await choose(phone, 'Apple', 'Cancel');
  await phone.see('OnboardingWizard:userCancel');
  await choose(phone, 'Apple', 'Refuse the sign-in');
  await phone.see('OnboardingWizard:appleSigninFailed');
  await phone.screenshot('social-refused');
  const signUp = phone.page.waitForRequest(/socialLogin/);
  await choose(phone, 'Apple', 'rania');
  const { firstName, lastName } = (await signUp).postDataJSON();
  assert.deepEqual([firstName, lastName], ['Rania', 'Haddad']);
  assert.equal((await signedInProfile(phone)).firstName, 'Rania');
  await phone.page.unroute(/social\/accounts/);

  await signOut(phone);
  await phone.press('loginScreen:login');
  await choose(phone, 'Google', 'Karim Trabelsi');
  assert.equal((await signedInProfile(phone)).firstName, 'Karim');
});

journey(
  'a user whose social sign-in is cancelled, refused or fails can try again',
  async ({ openPhone }) => {
    const phone = await openPhone();
    const asAmal = () => choose(phone, 'Facebook', 'Amal Ben Salem');
    await phone.press('loginScreen:login');
    await choose(phone, 'Facebook', 'Cancel');
    await phone.button('Facebook').click({ trial: true });
    assert.equal(await phone.page.getByRole('alert').count(), 0);

    await underEachFault(phone, /socialLogin/, asAmal);
    const answer = phone.page.waitForResponse(/socialLogin/);
    await choose(phone, 'Facebook', 'Yousef Mahdi (refused)');
    await phone.text((await (await answer).json()).message).waitFor();
    await phone.screenshot('social-refused-by-server');

    await choose(phone, 'Facebook', 'Refuse the sign-in');
    await phone.see('Generic:error');
    await underEachFault(phone, /user\/validate/, asAmal);

    // An account without an e-mail address cannot be looked up, so the app signs it in at once.
    await phone.page.route(/user\/validate/, (route) => route.abort());
    await phone.page.route(/social\/accounts/, async (route) => {
      const accounts: object[] = await (await route.fetch()).json();
      await route.fulfill({ json: accounts.map((account) => ({ ...account, email: '' })) });
    });
    await asAmal();
    assert.equal((await signedInProfile(phone)).firstName, 'Amal');
  },
  { languages: ['ar'] },
);

journey(
  'a patient who signed up without a phone number gives one of any country, and can then book',
  async ({ openPhone }) => {
    const phone = await openPhone({ stored: toursSeen });
    await phone.press('loginScreen:login');
    await choose(phone, 'Facebook', 'Rania Haddad');
    await phone.see('registerScreen:welcome');
    await choose(phone, 'Apple', 'Rania Haddad');
    await phone.tab('Screen:home').waitFor();

    async function book() {
      await phone.open('BookAppointment', { screen: 'DoctorsListing', params: { specialityId: 201 } });
      await phone.button(`${phone.t('Screen:book')}, Hana Gharbi`).click();
    }
    await book();
    await phone.press('changePhone:ok');
    await phone.button(new RegExp(phone.t('changePhone:countryCode'))).click();
    await phone.field(phone.t('Generic:searchHere')).fill('United Kingdom');
    await phone.button(/\+44$/).click();
    await phone.field(phone.t('settingsScreen:newPhone')).fill('07400 123456');
    await phone.press('settingsScreen:verify');
    await phone.field(phone.t('registerScreen:sixDigits')).fill(SMS_CODE);
    await phone.press('registerScreen:verifyCode');
    await phone.see('changePhone:phoneUpdated');
    await book();
    await phone.see('SelectModeScreen:modeLine');
  },
  { languages: ['en'] },
);
