import assert from 'node:assert/strict';
import { CLINICAL_SENTENCES } from '@/testing/clinicalSentences';
import { demoAccounts } from '../../../backend/demoAccounts';
import { textOf } from '../native/View';
import { road } from '../road';

const appointmentId = 1001;

road('a doctor writes a diagnosis, changes a prescription and orders a lab test', async ({ openPhone }) => {
  const phone = await openPhone({ as: demoAccounts.doctor });
  const { t, sdks } = phone;
  const ofDiagnosis = (label: string) => phone.button(`${label}, ${t('Appoinments:diagnosis')}`);

  await phone.open('Appointments', { screen: 'AppointmentDetails', params: { appointmentId } });
  await ofDiagnosis(t('healthRecords:edit')).click();
  const { props } = await phone.until('the editor', sdks.richText.surface);
  assert.match(String(props.defaultValue), /^<html><p><b>Sinus tachycardia<\/b>.*<\/html>$/);
  assert.equal(JSON.stringify([props.textShortcuts, props.mentionIndicators]), '[[],[]]');
  await phone.role('switch', t('RichText:bold')).click();
  sdks.richText.type(CLINICAL_SENTENCES);
  await phone.press('AppointmentDetails:update');
  await phone.see('AppointmentDetails:dataUpdateSuccess');
  await ofDiagnosis(t('Generic:dismiss')).click();
  const shown = phone.device.screen.shown().map((view) =>
    textOf(view)
      .replace(/[\u2066\u2069]/g, '')
      .replaceAll('\u00a0', ' '),
  );
  for (const sentence of CLINICAL_SENTENCES) assert.ok(shown.includes(sentence), sentence);

  await phone.press('Appoinments:prescription');
  await phone.button(`${t('healthRecords:edit')}, Magnesium 300 mg`).click();
  await phone.button(`${t('healthRecords:nameMedication')}, Magnesium 300 mg`).click();
  await phone.button(/^(Other|أخرى)$/).click();
  await phone.field(t('healthRecords:nameMedication')).fill('Zinc');
  await phone.press('AppointmentDetails:add');
  await phone.text('Zinc').waitFor();
  await phone.button(new RegExp(t('AppointmentDetails:addTemplate'))).click();
  await phone.see('Requisition:underConstruction');
  await phone.gone('Requisition:underConstruction');
  await phone.press('Generic:goBack');

  await phone.press('encounterScr:Requisition');
  await phone.button('Imaging').click();
  await phone.button('X-ray').click();
  await phone.role('checkbox', 'Hand').click();
  await phone.press('AppointmentDetails:add');
  await phone.button('Imaging 1').waitFor();
  await phone.press('Doctors:done');
  await phone.onRoute('AppointmentDetails');
});

road('a patient shares and saves a report, and no picture stays behind', async ({ openPhone }) => {
  const phone = await openPhone({ as: demoAccounts.patient });
  const { snapshots } = phone.sdks;
  await phone.open('Visit Report', { appointmentId });

  await phone.press('AppointmentDetails:share');
  const [sheet] = await phone.until('the sheet', () => phone.callsOf('RNShare.open')[0]);
  assert.match(JSON.stringify(sheet), /data:image\/jpeg;base64,/);
  assert.ok(!phone.text(phone.t('AppointmentDetails:reportNotShared')).find());

  snapshots.user.allowsSaving = false;
  await phone.press('AppointmentDetails:download');
  await phone.see('AppointmentDetails:savingRefused');
  snapshots.user.allowsSaving = true;
  await phone.press('AppointmentDetails:download');
  await phone.see('AppointmentDetails:reportSaved');

  await phone.press('Generic:goBack');
  assert.deepEqual([snapshots.photos.length, snapshots.filesLeft()], [1, []]);
});
