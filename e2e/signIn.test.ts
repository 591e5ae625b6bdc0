import assert from 'node:assert/strict';
import { demoAccounts } from '../backend/demoAccounts';
import { journey } from './support/journey';
import { signedInProfile, signIn, signOut } from './support/signInSteps';
import { underEachFault } from './support/underEachFault';

const { patient, doctor } = demoAccounts;

journey('a patient and a doctor sign in side by side, and one signs out', async ({ openPhone, language }) => {
  const [patients, doctors] = await Promise.all([openPhone(), openPhone()]);
  await signIn(doctors, doctor);

  await signIn(patients, { ...patient, password: 'not my password' });
  await patients.see('loginScreen:loginErrorPhone');
  await patients.screenshot('login-wrong-password');
  assert.equal((await patients.stored()).authenticationToken, undefined);
  await patients.field(patients.t('loginScreen:enterPassword')).fill(patient.password);
  await patients.gone('loginScreen:loginErrorPhone');
  await patients.press('loginScreen:login');

  assert.equal((await signedInProfile(patients)).user.phoneNumber, patient.phone);
  assert.equal((await signedInProfile(doctors)).user.phoneNumber, doctor.phone);
  await doctors.tab('Appoinments:myClinic').waitFor();
  // The doctor's account was in English. It takes the phone's language after the sign-in.
  await doctors.text(language === 'ar' ? 'طب القلب' : 'Cardiology').waitFor();

  await signOut(doctors);
  const { authenticationToken, accountInfo, profile } = await doctors.stored();
  assert.deepEqual([authenticationToken, accountInfo, profile], [undefined, undefined, undefined]);
  await patients.page.reload();
  await patients.tab('Screen:home').waitFor();
});

journey(
  'a patient signs in by keyboard alone, after mistakes and failures',
  async ({ openPhone }) => {
    const phone = await openPhone();
    const { keyboard } = phone.page;
    const enter = () => keyboard.press('Enter');
    const message = phone.page.getByRole('alert');
    await phone.open('Login');
    const number = phone.field(phone.t('settingsScreen:mobileNumber'));
    await number.waitFor();
    await phone.screenshot('login');

    await phone.button(phone.t('loginScreen:login')).press('Enter');
    assert.deepEqual(await message.allInnerTexts(), [
      `${phone.t('settingsScreen:mobileNumber')}: \n${phone.t('OnboardingWizard:required')}`,
    ]);
    await keyboard.type('09100');
    await enter();
    await enter();
    await phone.see('OnboardingWizard:invalidPhone');
    await keyboard.type('00001');
    await enter();
    await enter();
    await phone.see('OnboardingWizard:required');
    await keyboard.type(patient.password);
    await underEachFault(phone, /authenticate/, enter, 'loginScreen:loginErrorPhone');
    await underEachFault(phone, /patient\/profile/, enter);

    await phone.page.context().setOffline(true);
    await phone.see('Generic:noInternet');
    await phone.page.context().setOffline(false);
    await phone.gone('Generic:noInternet');

    await phone.page.getByRole('radio', { name: phone.t('loginScreen:rememberMe') }).press('Enter');
    const request = phone.page.waitForRequest(/authenticate/);
    await phone.button(phone.t('loginScreen:login')).press('Enter');
    assert.equal((await request).postDataJSON().rememberMe, true);
    await phone.tab('Screen:home').waitFor();
  },
  { languages: ['en'] },
);
