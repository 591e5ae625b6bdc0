import assert from 'node:assert/strict';
import type { Route } from 'playwright-core';
import { demoAccounts, SMS_CODE } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';
import { pickDay } from './support/pickDay';
import { signedInProfile, signIn, signOut } from './support/signInSteps';
import { underEachFault } from './support/underEachFault';

const newcomer = { phone: '+218915550123', password: 'a good password' };

const dateOfBirth = (phone: Phone) => phone.button(phone.t('settingsScreen:dateOfBirth'));
const female = (phone: Phone) => phone.page.getByRole('radio', { name: phone.t('registerDetails:female') });

journey('a patient registers, signs out and signs in again', async ({ openPhone, language }) => {
  const phone = await openPhone({ stored: { promo: '"WELCOME"' } });
  const sent: string[] = [];
  phone.page.on('request', (request) => sent.push(request.url()));
  const firstName = phone.field(phone.t('registerDetails:firstName'));
  const number = phone.field(phone.t('settingsScreen:mobileNumber'));

  await phone.press('loginScreen:register');
  await number.waitFor();
  await phone.screenshot('register');
  await firstName.fill('Salma');
  await phone.field(phone.t('registerDetails:lastName')).fill('Zawi');
  await number.fill(demoAccounts.patient.phone.replace('+218', ''));
  await phone.field(phone.t('registerScreen:password')).fill(newcomer.password);
  await phone.field(phone.t('registerScreen:confirmPassword')).fill(newcomer.password);
  await dateOfBirth(phone).click();
  await pickDay(phone, '23-05-1994');
  // We do not press Done. The date that the picker shows counts all the same.
  await checkPage(phone, 'register-date');
  await female(phone).click();
  await phone.press('loginScreen:register');
  await phone.see('registerScreen:phoneNumberAlreadyExists');
  await phone.screenshot('register-taken');

  await number.fill(newcomer.phone.replace('+218', '0'));
  await phone.press('loginScreen:register');
  await phone.see('registerScreen:sixDigits');
  await checkPage(phone, 'register-code');

  await phone.page.evaluate('vireta.navigation.goBack()');
  await firstName.fill('S4lma');
  await phone.press('loginScreen:register');
  await phone.see('OnboardingWizard:lettersOnly');
  await firstName.fill('Selma');
  await phone.press('loginScreen:register');
  await phone.field(phone.t('registerScreen:sixDigits')).fill(SMS_CODE);
  await phone.button(phone.t('registerScreen:verifyCode')).dblclick();

  const { firstName: name, gender, dateOfBirth: born, user } = await signedInProfile(phone);
  assert.deepEqual([name, gender, born, user.langKey], ['Selma', 'F', '23-05-1994', language]);
  assert.deepEqual(
    sent.flatMap((url) => url.match(/phone\/start|patient\/register.*/) ?? []),
    ['phone/start', 'patient/register?affiliateCode=WELCOME&platform=2'],
  );

  await signOut(phone);
  await signIn(phone, newcomer);
  assert.equal((await signedInProfile(phone)).user.phoneNumber, newcomer.phone);
});

journey(
  'a newcomer registers by keyboard alone, after mistakes and failures at every step',
  async ({ openPhone }) => {
    const phone = await openPhone();
    const { keyboard } = phone.page;
    const register = () => phone.button(phone.t('loginScreen:register')).press('Enter');
    const verify = () => phone.button(phone.t('registerScreen:verifyCode')).press('Enter');
    // The message is the last line of an alert. Above it stands the field's name, for screen readers.
    const messages = async () =>
      (await phone.page.getByRole('alert').allInnerTexts()).map((words) => words.split('\n').at(-1));
    async function typeLines(...lines: string[]) {
      for (const line of lines) {
        await keyboard.press('ControlOrMeta+A');
        await keyboard.type(`${line}\n`);
      }
    }
    // We come from the login page. It stays open beneath, and must not show this page's failures.
    await phone.open('Login');
    await phone.see('loginScreen:gladBack');
    await register();
    await phone.field(phone.t('registerDetails:firstName')).waitFor();

    await register();
    assert.deepEqual(await messages(), Array(7).fill(phone.t('OnboardingWizard:required')));
    await typeLines('سلمى', 'Zawi', '0915', 'short', 'short');
    await keyboard.press('Enter');
    for (const part of ['23', 'May', '1994']) {
      await keyboard.type(part);
      await keyboard.press('Tab');
    }
    await keyboard.press('Enter');
    await female(phone).press('Enter');
    await register();
    assert.deepEqual(await messages(), [
      phone.t('OnboardingWizard:lettersOnly'),
      phone.t('OnboardingWizard:invalidPhone'),
      ...Array(2).fill(phone.t('changePassword:enter8To20Ch')),
    ]);
    await phone.screenshot('register-mistakes');
    await typeLines('Salma', 'Zawi', '0915550123', newcomer.password, newcomer.password);
    await underEachFault(phone, /user\/validate/, register);
    await register();

    await phone.field(phone.t('registerScreen:sixDigits')).waitFor();
    await keyboard.type(SMS_CODE);
    await underEachFault(phone, /patient\/register/, verify);
    // From here on the account exists, and only its sign-in fails.
    const overloaded = (route: Route) => route.fulfill({ status: 503 });
    await underEachFault(phone, /authenticate/, verify, 'Generic:error', overloaded);
    await verify();
    assert.equal((await signedInProfile(phone)).user.phoneNumber, newcomer.phone);
  },
  { languages: ['en'] },
);
