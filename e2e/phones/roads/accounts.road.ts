import assert from 'node:assert/strict';
import type { PatientProfile } from '@/records';
import { demoAccounts, SMS_CODE } from '../../../backend/demoAccounts';
import { road } from '../road';

const salma = { phone: '+218915550123', password: 'a good password' };
/** On this day Libya was one hour ahead of UTC, and not two as today. */
const BIRTHDAY = '1985-01-15';

road(
  'a new patient registers, and the date of birth stays the one chosen',
  async ({ openPhone, api, os }) => {
    const phone = await openPhone();
    const { t, sdks } = phone;
    const openPicker = () => phone.button(new RegExp(t('settingsScreen:dateOfBirth'))).click();
    await phone.press('loginScreen:register');
    await phone.field(t('registerDetails:firstName')).fill('Salma');
    await phone.field(t('registerDetails:lastName')).fill('Zawi');
    await phone.field(t('settingsScreen:mobileNumber')).fill(salma.phone.replace('+218', '0'));
    await phone.field(t('registerScreen:password')).fill(salma.password);
    await phone.field(t('registerScreen:confirmPassword')).fill(salma.password);
    await phone.role('radio', new RegExp(t('registerDetails:female'))).click();

    await openPicker();
    sdks.datePicker.chooseDay('1985-01-14');
    await (os === 'ios' ? phone.press('Doctors:done') : phone.wait(0));
    await openPicker();
    assert.equal(sdks.datePicker.shownDay(), '1985-01-14');
    // An iPhone's wheels stay open. The day that they show counts without Done.
    sdks.datePicker.chooseDay(BIRTHDAY);
    await phone.wait(0);

    await phone.press('loginScreen:register');
    await phone.field(t('registerScreen:sixDigits')).fill(SMS_CODE);
    await phone.press('registerScreen:verifyCode');
    await phone.tab('Screen:home').waitFor();
    assert.match(
      JSON.stringify(await api<PatientProfile>(salma, 'GET', '/api/patient/profile/')),
      /"15-01-1985/,
    );
  },
);

road('a known user signs in with each provider, and out again', async ({ openPhone }) => {
  const phone = await openPhone();
  const { asyncStorage, facebook, secureStore } = phone.sdks;
  for (const [way, provider] of [
    ['loginScreen:login', 'Google'],
    ['loginScreen:login', 'Facebook'],
    ['loginScreen:register', 'Facebook'],
    ['loginScreen:login', 'Apple'],
  ] as const) {
    await phone.press(way);
    await phone.button(provider).click();
    await phone.tab('Screen:more').click();
    assert.match(asyncStorage.stored.get('profile') ?? '', /Karim/);
    assert.deepEqual([...secureStore.stored.keys()], ['authenticationToken']);
    assert.equal(facebook.sdk.holdsToken, false);

    await phone.press('Menu:logout');
    await phone.see('landingScreen:caringForYou');
    assert.equal(secureStore.stored.size, 0);
  }
});

road(
  'a patient who signs out leaves no picked files, and the push token ends as soon as it can',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: demoAccounts.patient });
    const { documents, firebaseMessaging, reactNative } = phone.sdks;
    const { service } = firebaseMessaging;
    documents.choose({ name: 'scan.pdf', content: 'a scan' });
    await phone.open('More', { screen: 'AddReports', initial: false });
    await phone.press('healthRecords:attachFile');
    await phone.text(/scan.pdf/).waitFor();
    assert.equal(documents.copies().length, 1);

    service.isReachable = false;
    await phone.open('Menu');
    await phone.press('Menu:logout');
    // The app asks first, since the record that was begun would be lost.
    const question = await phone.until('an alert', () => reactNative.alerts[0]);
    question.press(phone.t('Menu:logout'));
    await phone.see('landingScreen:caringForYou');
    await phone.until('no copies', () => documents.copies().length === 0);
    await phone.wait(1000);
    assert.equal(service.tokensEnded, 0);
    service.isReachable = true;
    for (let starts = 0; starts < 2; starts++) {
      phone.app.start();
      await phone.see('landingScreen:caringForYou');
      await phone.wait(1000);
      assert.equal(service.tokensEnded, 1);
    }
  },
  { causes: [/The last pushes were not ended/] },
);

road(
  "a guest who allows no tracking is told what Facebook's sign-in needs",
  async ({ openPhone }) => {
    const phone = await openPhone();
    const { user } = phone.sdks.facebook;
    user.allowsTracking = false;
    await phone.press('loginScreen:login');
    await phone.button('Facebook').click();
    await phone.see('loginScreen:allowTracking');
    assert.equal(phone.callsOf('FBLoginManager.logInWithPermissions').length, 0);
  },
  { only: 'ios' },
);

road('a guest chooses the other language, and the app restarts in it', async ({ openPhone, language }) => {
  const phone = await openPhone();
  await phone.button(new RegExp(phone.t('settingsScreen:changeLanguage'))).click();
  await phone.button(language === 'ar' ? 'English' : 'العربية').click();
  await phone.wait(1000);
  phone.language = language === 'ar' ? 'en' : 'ar';
  await phone.see('landingScreen:caringForYou');
  const { direction } = phone.app.require<typeof import('@/platform/direction')>(
    'src/platform/direction/index.ts',
  );
  assert.equal(direction.isRTL, phone.language === 'ar');
});
