import assert from 'node:assert/strict';
import { demoAccounts } from '../backend/demoAccounts';
import { journey } from './support/journey';
import { underEachFault } from './support/underEachFault';

const { patient, doctor } = demoAccounts;
const NEW_PASSWORD = 'thirty characters, and no less';

journey('a patient changes the password, and only the new one signs in', async ({ openPhone }) => {
  const phone = await openPhone({ as: patient });
  await phone.open('More', { screen: 'ChangePassword' });
  await phone.press('settingsScreen:save');
  await phone.see('OnboardingWizard:required');
  await phone.see('changePassword:enter8To20Ch');
  await phone.screenshot('change-password-empty');

  const oldPassword = phone.field(phone.t('settingsScreen:oldPassword'));
  await oldPassword.fill('wrong');
  await phone.field(phone.t('settingsScreen:newPassword')).fill(NEW_PASSWORD);
  await phone.field(phone.t('settingsScreen:newPasswordConfirmation')).fill(NEW_PASSWORD);
  await phone.press('settingsScreen:save');
  await phone.see('changePassword:invalidOldPass');
  await phone.screenshot('change-password-refused');

  await oldPassword.fill(patient.password);
  await phone.press('settingsScreen:save');
  await phone.see('changePassword:passwordUpdated');
  await phone.onRoute('Settings');

  await assert.rejects(openPhone({ as: patient }), /could not sign in/);
  await openPhone({ as: { ...patient, password: NEW_PASSWORD } });
});

journey(
  'a doctor changes the password by keyboard alone, after mistakes and failures',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: doctor });
    const { keyboard } = phone.page;
    const enter = () => keyboard.press('Enter');
    await phone.open('More', { screen: 'ChangePassword' });
    await phone.field(phone.t('settingsScreen:oldPassword')).focus();

    for (const text of [doctor.password, doctor.password, `${doctor.password}2`]) {
      await keyboard.type(text);
      await enter();
    }
    await phone.see('changePassword:passShouldBeUnique');
    await phone.see('changePassword:passMustMatch');
    // The first wrong field has the focus.
    await keyboard.type('2');
    await phone.gone('changePassword:passShouldBeUnique');
    await enter();

    await underEachFault(phone, /change_password/, enter, 'changePassword:invalidOldPass');
    await enter();
    await phone.see('changePassword:passwordUpdated');
  },
  { languages: ['ar'] },
);
