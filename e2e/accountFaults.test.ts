import assert from 'node:assert/strict';
import type { Route } from 'playwright-core';
import type { PatientProfile } from '@/records';
import { demoAccounts, SMS_CODE } from '../backend/demoAccounts';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import { connectionLost, loseAnswer } from './support/loseAnswer';
import type { Phone } from './support/Phone';
import { pickDay } from './support/pickDay';
import { signedInProfile } from './support/signInSteps';

const { patient } = demoAccounts;
const CHANGE = /change_password/;
const SIGN_IN = /authenticate/;
const PROFILE = /patient\/profile\/$/;
const UPDATE = /\/update\/?$/;
const NEW_PASSWORD = 'a new password';

async function typePasswords(phone: Phone, next: string) {
  await phone.field(phone.t('settingsScreen:oldPassword')).fill(patient.password);
  await phone.field(phone.t('settingsScreen:newPassword')).fill(next);
  await phone.field(phone.t('settingsScreen:newPasswordConfirmation')).fill(next);
}

journey(
  'a patient who changes the password is told the truth, even if the answer is odd, late or lost',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: patient });
    const { page } = phone;
    const save = () => phone.press('settingsScreen:save');
    await phone.open('More', { screen: 'ChangePassword', initial: false });
    await typePasswords(phone, NEW_PASSWORD);

    const oddAnswers: [string, Parameters<Route['fulfill']>[0]][] = [
      [phone.t('Generic:error'), { contentType: 'text/html', body: '<h1>Hotel network</h1>' }],
      [phone.t('changePassword:invalidOldPass'), { json: { error: 'refused', message: 'SQL [n/a]' } }],
      [phone.t('Generic:error'), { status: 403, contentType: 'text/html', body: '<h1>Hotel network</h1>' }],
      [phone.t('changePassword:invalidOldPass'), { status: 422, json: { title: 'Unprocessable' } }],
    ];
    for (const [message, answer] of oddAnswers) {
      await page.route(CHANGE, (route) => route.fulfill(answer), { times: 1 });
      await save();
      await phone.text(message).waitFor();
    }

    const slow = await holdNext(page, CHANGE);
    await save();
    const request = await slow.request;
    await phone.press('Generic:goBack');
    await request.fulfill({ status: 400, json: { error: 'invalid' } });
    await phone.see('changePassword:invalidOldPass');

    await phone.open('ChangePassword');
    await typePasswords(phone, NEW_PASSWORD);
    await page.route(CHANGE, async (route) => {
      await route.fetch();
      await page.route(SIGN_IN, connectionLost);
      await connectionLost(route);
    });
    await save();
    await phone.see('Generic:outcomeUnknown');
    await page.unrouteAll();
    await typePasswords(phone, 'yet another one');
    await save();
    await phone.see('changePassword:changedByEarlierTry');
    await phone.screenshot('password-earlier-try');
    await openPhone({ as: { ...patient, password: NEW_PASSWORD } });
  },
  { languages: ['ar'] },
);

journey(
  'a user who resets the password is told that it has worked, though the answer was lost',
  async ({ openPhone }) => {
    const phone = await openPhone();
    await phone.open('Login');
    await phone.press('loginScreen:forgetPassword');
    await phone.page.getByRole('dialog').getByRole('textbox').fill(patient.phone.replace('+218', ''));
    await phone.press('forgotPassword:sendCode');
    await phone.field(phone.t('registerScreen:sixDigits')).fill(SMS_CODE);
    await phone.press('forgotPassword:verifyCode');
    await phone.field(phone.t('resetPasswordScr:newPassword')).fill(NEW_PASSWORD);
    await phone.field(phone.t('resetPasswordScr:confirmPassword')).fill(NEW_PASSWORD);
    await loseAnswer(phone, /reset_password\/finish/);
    await phone.press('forgotPassword:resetPassword');
    await phone.see('forgotPassword:passwordUpdated');
  },
  { languages: ['en'] },
);

journey(
  'a newcomer who corrects a name after a lost answer is told that the first one counts',
  async ({ openPhone }) => {
    const phone = await openPhone();
    const firstName = phone.field(phone.t('registerDetails:firstName'));
    await phone.press('loginScreen:register');
    await firstName.fill('Salma');
    await phone.field(phone.t('registerDetails:lastName')).fill('Zawi');
    await phone.field(phone.t('settingsScreen:mobileNumber')).fill('915550123');
    await phone.field(phone.t('registerScreen:password')).fill(NEW_PASSWORD);
    await phone.field(phone.t('registerScreen:confirmPassword')).fill(NEW_PASSWORD);
    await phone.press('settingsScreen:dateOfBirth');
    await pickDay(phone, '23-05-1994');
    await phone.press('Doctors:done');
    await phone.page.getByRole('radio', { name: phone.t('registerDetails:female') }).click();
    await phone.press('loginScreen:register');
    await phone.field(phone.t('registerScreen:sixDigits')).fill(SMS_CODE);
    await loseAnswer(phone, /patient\/register/);
    await phone.press('registerScreen:verifyCode');
    await phone.see('Generic:noInternetMsg');

    await phone.press('registerScreen:back');
    await firstName.fill('Selma');
    await phone.press('loginScreen:register');
    await phone.press('registerScreen:verifyCode');
    await phone.see('registerScreen:openedByEarlierTry');
    await phone.screenshot('register-earlier-try');
    assert.equal((await signedInProfile(phone)).firstName, 'Salma');
  },
  { languages: ['en'] },
);

journey(
  "a patient's switches in the settings stay as set, though a save is slow or its answer lost",
  async ({ openPhone, api }) => {
    const read = async () =>
      (await api<PatientProfile>(patient, 'GET', '/api/patient/profile/')).user.settings;
    const before = await read();
    const phone = await openPhone({ as: patient });
    const { page } = phone;
    const push = page.getByRole('switch', { name: phone.t('settingsScreen:pushNotification') });
    const email = page.getByRole('switch', { name: phone.t('settingsScreen:emailNotification') });
    await phone.open('More', { screen: 'AccountSettings', initial: false });

    // A push about a visit has the profile read again. The switches stay on the page meanwhile.
    await page.route(PROFILE, () => {});
    await page.evaluate(`vireta.store.dispatch({ type: 'FETCH_PATIENT_PROFILE_OUTDATED' })`);
    await push.click();
    await page.unroute(PROFILE);
    const slow = await holdNext(page, UPDATE);
    await phone.press('settingsScreen:save');
    await email.click();
    await (await slow.request).continue();
    await phone.see('settingsScreen:profileUpdatesSuccess');
    assert.equal(await email.isChecked(), !before.emailNotifications);

    // The save itself reads the profile first. Every later read fails.
    let reads = 0;
    await page.route(PROFILE, (route) => (reads++ === 0 ? route.continue() : connectionLost(route)));
    await loseAnswer(phone, UPDATE);
    await phone.press('settingsScreen:save');
    await phone.see('Generic:noInternetMsg');
    await phone.press('Generic:goBack');
    await phone.open('AccountSettings');
    await phone.see('Generic:error');
    await page.unroute(PROFILE);
    await phone.press('Generic:refresh');
    assert.equal(await email.isChecked(), !before.emailNotifications);
    assert.deepEqual(await read(), {
      emailNotifications: !before.emailNotifications,
      smsNotifications: !before.smsNotifications,
    });
  },
  { languages: ['en'] },
);

journey(
  'an app that starts without a readable account deletes what the last user left',
  async ({ openPhone }) => {
    const left = {
      authenticationToken: 'token',
      accountInfo: '{',
      profile: '{"id":11}',
      channelUserAppointment: '{}',
    };
    const phone = await openPhone({ stored: left });
    assert.deepEqual(
      Object.keys(await phone.stored()).filter((key) => key in left),
      [],
    );
  },
  { languages: ['en'] },
);
