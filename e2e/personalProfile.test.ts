import assert from 'node:assert/strict';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { DoctorProfile, PatientProfile } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';
import { pickDay } from './support/pickDay';
import { pickPicture } from './support/pickPicture';
import { loseAnswer, refusedInJargon } from './support/loseAnswer';
import { underEachFault } from './support/underEachFault';

const { patient, doctor } = demoAccounts;
const FIRST_NAME = 'settingsScreen:firstName';
const LAST_NAME = 'settingsScreen:lastName';

const field = (phone: Phone, label: TranslationKey) => phone.field(phone.t(label));
const save = (phone: Phone) => phone.press('settingsScreen:save');

async function openProfile(phone: Phone) {
  await phone.tab('Screen:more').click();
  await phone.press('Menu:settings');
  await phone.press('settingsOptiions:personalProfile');
}

async function setBirthAndGender(phone: Phone, gender: 'male' | 'female') {
  await phone.page.getByRole('radio', { name: phone.t(`registerDetails:${gender}`), exact: true }).click();
  await phone.button(new RegExp(`^${phone.t('settingsScreen:dateOfBirth')}`)).click();
  await pickDay(phone, '23-05-1984');
  await phone.press('Doctors:done');
}

async function uploadPicture(phone: Phone, source: 'gallery' | 'camera') {
  await phone.press('settingsScreen:changePicture');
  await pickPicture(phone, source);
  await phone.press('settingsScreen:upload');
}

async function removePicture(phone: Phone) {
  await phone.press('settingsScreen:removePicture');
  await phone.press('AppointmentDetails:confirm');
}

journey(
  'a patient changes every field of the profile and the picture, and loses nothing typed',
  async ({ openPhone, api, language }) => {
    const read = () => api<PatientProfile>(patient, 'GET', '/api/patient/profile/');
    const before = await read();
    const phone = await openPhone({ as: patient });
    await openProfile(phone);

    await field(phone, 'settingsScreen:weightKg').fill('heavy');
    await phone.see('settingsScreen:weightLimit');
    await field(phone, 'settingsScreen:heightCm').fill('251');
    await phone.see('settingsScreen:heightLimit');
    await field(phone, LAST_NAME).fill('');
    await phone.see('OnboardingWizard:required');
    await field(phone, FIRST_NAME).fill('سلمى');
    await save(phone);
    await phone.see('OnboardingWizard:lettersOnly');
    assert.equal(await phone.text(phone.t('settingsScreen:fixErrorFirst')).count(), 0);
    await checkPage(phone, 'patient-profile-errors');

    await field(phone, FIRST_NAME).fill('Selim');
    await field(phone, LAST_NAME).fill('Mansour');
    await save(phone);
    await phone.see('settingsScreen:fixErrorFirst');
    await phone.button(new RegExp(phone.t('settingsScreen:bloodGroup'))).click();
    await phone.button('AB-negative').click();
    await setBirthAndGender(phone, 'male');
    await field(phone, 'settingsScreen:weightKg').fill('٧٠');
    await field(phone, 'settingsScreen:heightCm').fill('172');

    await uploadPicture(phone, 'gallery');
    await phone.see('settingsScreen:imageUpdateSucess');
    const { imageUrl } = (await read()).user;
    await phone.page.locator(`img[src="${imageUrl}"]`).first().waitFor({ state: 'attached' });
    await phone.screenshot('patient-profile-picture');
    await underEachFault(
      phone,
      /patient\/update/,
      () => save(phone),
      'settingsScreen:profileUpdatesFailed',
      refusedInJargon,
    );

    const held = await holdNext(phone.page, /patient\/update/);
    await save(phone);
    const request = await held.request;
    await field(phone, LAST_NAME).fill('Typed meanwhile');
    await request.continue();
    await phone.see('settingsScreen:profileUpdatesSuccess');
    assert.equal(await field(phone, LAST_NAME).inputValue(), 'Typed meanwhile');
    assert.deepEqual(request.request().postDataJSON(), await read());
    assert.deepEqual(await read(), {
      ...before,
      firstName: 'Selim',
      lastName: 'Mansour',
      bloodGroup: 'AB-negative',
      gender: 'M',
      dateOfBirth: '23-05-1984',
      weight: 70,
      height: 172,
      user: { ...before.user, imageUrl, langKey: language },
    });

    await phone.page.route(/patient\/profile\/$/, (route) => route.fulfill({ status: 500 }));
    await removePicture(phone);
    await phone.see('settingsScreen:profileImageRemoved');
    await phone.page.locator(`img[src="${imageUrl}"]`).first().waitFor({ state: 'detached' });
    assert.equal((await read()).user.imageUrl, null);
  },
);

journey('a blood group picked and not saved overwrites no later correction', async ({ openPhone, api }) => {
  const read = () => api<PatientProfile>(patient, 'GET', '/api/patient/profile/');
  const phone = await openPhone({ as: patient });
  await openProfile(phone);
  const bloodGroupShown = phone.button(new RegExp(phone.t('settingsScreen:bloodGroup')));

  async function pickAndCorrect(leave: () => Promise<void>, correction: string) {
    await bloodGroupShown.click();
    await phone.button('AB-negative').click();
    await leave();
    await api(patient, 'PUT', '/api/patient/update/', { ...(await read()), bloodGroup: correction });
  }
  async function saveWeight(typed: number) {
    await field(phone, 'settingsScreen:weightKg').fill(String(typed));
    // We wait for the answer as well, since the toast of the save before may still be in view.
    const answer = phone.page.waitForResponse(/patient\/update/);
    await save(phone);
    await answer;
    await phone.see('settingsScreen:profileUpdatesSuccess');
    const { bloodGroup, weight } = await read();
    return [bloodGroup, weight];
  }

  await pickAndCorrect(() => phone.press('Generic:goBack'), 'O-negative');
  await phone.press('settingsOptiions:personalProfile');
  assert.deepEqual(await saveWeight(71), ['O-negative', 71]);

  // The page stays open under another tab.
  await pickAndCorrect(() => phone.tab('Screen:home').click(), 'B-negative');
  await phone.tab('Screen:more').click();
  await bloodGroupShown.filter({ hasText: 'B-negative' }).waitFor();
  await bloodGroupShown.filter({ hasText: 'AB' }).waitFor({ state: 'detached' });
  assert.deepEqual(await saveWeight(72), ['B-negative', 72]);

  const first = phone.page.waitForResponse(/patient\/profile\/$/);
  await phone.press('Generic:refresh');
  await first;
  await api(patient, 'PUT', '/api/patient/update/', { ...(await read()), bloodGroup: 'A-positive' });
  await bloodGroupShown.filter({ hasText: 'A-positive' }).waitFor();
});

journey('a doctor changes the whole profile, and a patient sees it', async ({ openPhone, api }) => {
  const read = () => api<DoctorProfile>(doctor, 'GET', '/api/doctor/fullProfile');
  const phone = await openPhone({ as: doctor, width: 360, height: 640 });
  await openProfile(phone);

  // The refused text is still there when the page is opened again, until the doctor discards it.
  await field(phone, 'settingsScreen:biography').fill('Refused');
  await phone.page.route(/doctor\/update/, (route) => route.fulfill({ json: { error: 'no' } }), { times: 1 });
  await save(phone);
  await phone.see('settingsScreen:profileUpdatesFailed');
  await phone.open('Settings');
  await phone.press('settingsOptiions:personalProfile');
  assert.equal(await field(phone, 'settingsScreen:biography').inputValue(), 'Refused');
  await phone.press('Generic:discard');
  assert.notEqual(await field(phone, 'settingsScreen:biography').inputValue(), 'Refused');

  await field(phone, 'settingsScreen:biography').fill('');
  await field(phone, 'settingsScreen:medicalLicenseNumber').fill('');
  await save(phone);
  await phone.see('settingsScreen:fixErrorFirst');
  await phone.screenshot('doctor-profile-errors');
  await field(phone, FIRST_NAME).fill('Mona');
  await field(phone, LAST_NAME).fill('Sharif');
  await field(phone, 'settingsScreen:medicalLicenseNumber').fill('LY-77');
  await field(phone, 'settingsScreen:biography').fill('Hearts, mostly.');
  await setBirthAndGender(phone, 'female');

  await phone.page.route(/imageUploadStatus/, (route) => route.fulfill({ json: false }), { times: 1 });
  await uploadPicture(phone, 'camera');
  await phone.see('settingsScreen:imageUploadError');
  await loseAnswer(phone, /imageUploadStatus/);
  await uploadPicture(phone, 'camera');
  await phone.see('settingsScreen:imageUpdateSucess');
  await save(phone);
  await phone.see('settingsScreen:profileUpdatesSuccess');
  const { medicalLicenseNumber, gender, dateOfBirth, user } = await read();
  assert.deepEqual([medicalLicenseNumber, gender, dateOfBirth], ['LY-77', 'F', '23-05-1984']);

  const other = await openPhone({ as: patient });
  await other.open('ViewDoctorProfile', { doctorId: 21 });
  await other.text(/Mona Sharif/).waitFor();
  await other.text('Hearts, mostly.').waitFor();
  await other.page.locator(`img[src="${user.imageUrl}"]`).first().waitFor({ state: 'attached' });

  await removePicture(phone);
  await phone.see('settingsScreen:profileImageRemoved');
  assert.equal((await read()).user.imageUrl, null);
});
