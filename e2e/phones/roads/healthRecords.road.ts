import assert from 'node:assert/strict';
import type { MedicalReport, StoredFile } from '@/records';
import { demoAccounts } from '../../../backend/demoAccounts';
import { road } from '../road';

const { patient } = demoAccounts;

road(
  'a patient adds a report, and its files arrive whole, each with its content type',
  async ({ openPhone, api, os }) => {
    const phone = await openPhone({ as: patient });
    await phone.open('More', { screen: 'Medical Reports', initial: false });
    await phone.press('AppointmentDetails:add');
    await phone.field(phone.t('healthRecords:issuedBy')).fill('Dr Farouk');
    await phone.field(phone.t('healthRecords:description')).fill('An eye test');

    await phone.button(`${phone.t('healthRecords:dateRecorded')}, 01-01-2000`).click();
    assert.equal(phone.sdks.datePicker.shownDay(), '2000-01-01');
    phone.sdks.datePicker.chooseDay('1985-01-15');
    if (os === 'ios') await phone.press('Doctors:done');

    await phone.press('healthRecords:save');
    await phone.see('OnboardingWizard:required');
    phone.sdks.documents.choose(
      { name: 'eyes.pdf', mimeType: 'application/pdf', content: 'six of six' },
      { name: 'gone.pdf', mimeType: 'application/pdf' },
      { name: 'notes', content: 'of no known type' },
    );
    await phone.press('healthRecords:attachFile');
    await phone.text(new RegExp(`gone.pdf.*${phone.t('Generic:fileUnreadable')}`)).waitFor();

    await phone.button(`${phone.t('Generic:viewFile')} eyes.pdf`).click();
    const viewer =
      os === 'android'
        ? 'ExpoIntentLauncher.startActivity'
        : 'ActionSheetManager.showShareActionSheetWithOptions';
    const opened = await phone.until('the viewer', () => phone.callsOf(viewer)[0]);
    assert.match(
      JSON.stringify(opened),
      os === 'android' ? /content:.*eyes.pdf.*"flags":1/ : /"url":"file:.*eyes.pdf"/,
    );

    await phone.press('healthRecords:save');
    await phone.see('healthRecords:dataAdded');
    await phone.text('15-01-1985').waitFor();
    const [report] = await api<MedicalReport[]>(patient, 'GET', '/api/medicalReport/');
    const arrived = (JSON.parse(report!.imageUrl!) as StoredFile[]).map(async ({ url, contentType }) => [
      contentType,
      await (await fetch(url)).text(),
    ]);
    assert.deepEqual(await Promise.all(arrived), [
      ['application/pdf', 'six of six'],
      ['application/octet-stream', 'of no known type'],
    ]);
  },
);

road('a patient can open a stored file at an https address only', async ({ openPhone, os }) => {
  const phone = await openPhone({ as: patient });
  const files = ['file:///data/app/keys', 'https://files.test/scan'].map((url) => ({
    url,
    uri: url,
    uuid: url,
    fileName: url,
  }));
  const params = { params: { id: 1, imageUrl: JSON.stringify(files) } };
  await phone.open('More', { screen: 'EditReports', params, initial: false });
  for (const { fileName } of files) await phone.button(`${phone.t('Generic:viewFile')} ${fileName}`).click();
  await phone.see('Generic:fileNotOpened');
  assert.deepEqual(phone.callsOf(`${os === 'android' ? 'IntentAndroid' : 'LinkingManager'}.openURL`), [
    ['https://files.test/scan'],
  ]);
});
