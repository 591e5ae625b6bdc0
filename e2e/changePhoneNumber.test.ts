import assert from 'node:assert/strict';
import { demoAccounts, SMS_CODE } from '../backend/demoAccounts';
import { journey } from './support/journey';
import { connectionLost, loseAnswer } from './support/loseAnswer';
import { underEachFault } from './support/underEachFault';

const { patient, doctor } = demoAccounts;

journey('a patient changes to a number of another country, and signs in with it', async ({ openPhone }) => {
  const phone = await openPhone({ as: patient });
  let smsSent = 0;
  phone.page.on('request', (request) => request.url().endsWith('/phone/start') && smsSent++);
  await phone.open('More', { screen: 'ChangePhoneNumber' });
  const number = phone.field(phone.t('settingsScreen:newPhone'));
  await number.fill(doctor.phone.replace('+218', '0'));
  await phone.press('settingsScreen:verify');
  await phone.see('registerScreen:existPhone');
  await phone.screenshot('change-phone-taken');

  await phone.button(new RegExp(phone.t('changePhone:countryCode'))).click();
  await phone.screenshot('change-phone-countries');
  await phone.field(phone.t('Generic:searchHere')).fill('+92');
  await phone.button(/\+92$/).click();
  await number.fill('0301 2345678');
  await phone.press('settingsScreen:verify');
  await phone.see('Wallet:sendOtpSuccess');
  const code = phone.field(phone.t('registerScreen:sixDigits'));
  await code.fill('654321');
  await phone.press('registerScreen:verifyCode');
  await phone.see('OnboardingWizard:invalidCode');
  await phone.screenshot('change-phone-wrong-code');

  await phone.page.evaluate('vireta.navigation.goBack()');
  await phone.press('settingsScreen:verify');
  await code.fill(SMS_CODE);
  await phone.press('registerScreen:verifyCode');
  await phone.see('changePhone:phoneUpdated');
  await phone.onRoute('Settings');
  assert.equal(smsSent, 1);
  await openPhone({ as: { ...patient, phone: '+923012345678' } });
});

journey(
  'a doctor changes the phone number by keyboard alone, after mistakes and failures',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: doctor });
    const { keyboard } = phone.page;
    await phone.open('More', { screen: 'ChangePhoneNumber' });
    const number = phone.field(phone.t('settingsScreen:newPhone'));
    const code = phone.field(phone.t('registerScreen:sixDigits'));
    const verify = () => number.press('Enter');

    await verify();
    await phone.see('OnboardingWizard:required');
    await keyboard.type('0912345');
    await verify();
    await phone.see('OnboardingWizard:invalidPhone');
    await keyboard.type('678');
    await underEachFault(phone, /user\/validate/, verify);

    await phone.page.route(/phone\/start/, (route) => route.abort(), { times: 1 });
    await verify();
    await phone.see('registerScreen:failSendCode');
    // The alert takes the focus once it has faded in.
    await phone.button(phone.t('registerScreen:dismiss')).and(phone.page.locator(':focus')).waitFor();
    await keyboard.press('Enter');
    await phone.gone('registerScreen:failSendCode');

    await verify();
    await code.press('Enter');
    await phone.see('OnboardingWizard:required');
    await keyboard.type(SMS_CODE);
    await phone.button(phone.t('registerScreen:back')).press('Enter');

    // The number and the code are still there each time. The code was confirmed once, and serves all tries.
    async function sendAgain() {
      await verify();
      await code.press('Enter');
    }
    await underEachFault(phone, /changePhoneNumber/, sendAgain, 'changePhone:phoneError');
    await sendAgain();
    await phone.see('changePhone:phoneUpdated');
  },
  { languages: ['en'] },
);

journey(
  'a patient who gets no code asks for another, and a failed resend leaves the last one valid',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: patient, before: (page) => page.clock.install() });
    const code = phone.field(phone.t('registerScreen:sixDigits'));
    await phone.open('More', { screen: 'ChangePhoneNumber' });
    await phone.field(phone.t('settingsScreen:newPhone')).fill('912345678');
    await phone.press('settingsScreen:verify');
    await code.fill('12');

    await phone.page.clock.runFor(101_000);
    await phone.screenshot('change-phone-resend');
    await phone.press('registerScreen:resendCode');
    await phone.text(/:\s5\d$/).waitFor();
    assert.equal(await code.inputValue(), '');

    await phone.page.clock.runFor(60_000);
    await phone.page.route(/phone\/start/, (route) => route.abort());
    await phone.press('registerScreen:resendCode');
    await phone.press('registerScreen:dismiss');
    await code.fill(SMS_CODE);
    await phone.press('registerScreen:verifyCode');
    await phone.see('changePhone:phoneUpdated');
  },
  { languages: ['ar'] },
);

journey(
  'a patient is told that the phone number has changed, though the answer was lost',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: patient });
    await phone.page.route(/changePhoneNumber/, async (route) => {
      await route.fetch();
      await route.abort();
    });
    await phone.open('More', { screen: 'ChangePhoneNumber' });
    await phone.field(phone.t('settingsScreen:newPhone')).fill('912345678');
    await phone.press('settingsScreen:verify');
    await phone.field(phone.t('registerScreen:sixDigits')).fill(SMS_CODE);
    await phone.press('registerScreen:verifyCode');
    await phone.see('changePhone:phoneUpdated');
  },
  { languages: ['ar'] },
);

journey(
  'after a number change whose answer was lost, saving the settings does not undo it',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: patient });
    const { page } = phone;
    await phone.open('More', { screen: 'ChangePhoneNumber' });
    await phone.field(phone.t('settingsScreen:newPhone')).fill('912345678');
    await phone.press('settingsScreen:verify');
    await phone.field(phone.t('registerScreen:sixDigits')).fill(SMS_CODE);
    await page.route(/patient\/profile/, connectionLost);
    await loseAnswer(phone, /changePhoneNumber/);
    await phone.press('registerScreen:verifyCode');
    await phone.see('Generic:outcomeUnknown');
    await page.unrouteAll();

    await phone.open('AccountSettings');
    const [saved] = await Promise.all([
      page.waitForRequest(/\/update\/?$/),
      phone.press('settingsScreen:save'),
    ]);
    assert.equal(saved.postDataJSON().user.phoneNumber, '+218912345678');
  },
  { languages: ['en'] },
);
