import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import type { Locator } from 'playwright-core';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { AppointmentDTO, AppointmentPrescription } from '@/records';
import { CLINICAL_SENTENCES } from '@/testing/clinicalSentences';
import { demoAccounts } from '../backend/demoAccounts';
import { cards, fact, openDetails, openLists, withoutPushes } from './support/appointmentPages';
import { checkPage } from './support/checkPage';
import { choosePicker } from './support/choosePicker';
import { holdNext } from './support/holdNext';
import { journey, type JourneyTools } from './support/journey';
import { connectionLost, loseAnswer } from './support/loseAnswer';
import type { Phone } from './support/Phone';

const { doctor: omar, patient: amal } = demoAccounts;
/** Two appointments of Omar with Amal. He has written about one of them already, and not about the other. */
const WRITTEN = 1001;
const BLANK = 1016;
const DIAGNOSIS = 'Appoinments:diagnosis';
const FOLLOW_UP = 'Appoinments:followUpInstructions';
const NOTES = 'AppointmentDetails:doctorNotes';
const LISTED = {
  en: { other: 'Other', brand: 'Ibuprofen 400 mg', oral: 'Oral', rest: ['Twice', 'a day', '14', 'days'] },
  ar: { other: 'أخرى', brand: 'إيبوبروفين', oral: 'عن طريق الفم', rest: ['مرتين', 'يوميًا', '١٤', 'أيام'] },
};

const group = ({ page }: Phone, name: string) =>
  page.getByRole('group', { name, exact: true }).filter({ visible: true });
const section = (phone: Phone, title: TranslationKey) => group(phone, phone.t(title));
const buttonOf = (phone: Phone, label: TranslationKey, what: string) =>
  phone.button(`${phone.t(label)}, ${what}`);
const inSection = (phone: Phone, title: TranslationKey, label: TranslationKey) =>
  section(phone, title).getByRole('button', { name: phone.t(label), exact: true });
const inDialog = (phone: Phone, name: string) =>
  phone.page.getByRole('dialog').getByRole('button', { name, exact: true });

/**
 * The lines of a text, without the invisible marks that keep "<90"
 * in its direction, and with plain spaces for non-breaking ones.
 */
const linesOf = async (part: Locator) =>
  (await part.innerText())
    .replace(/[\u2066\u2069]/g, '')
    .replaceAll('\u00a0', ' ')
    .split(/\n+/);

const stored = ({ api }: JourneyTools, id: number) =>
  api<AppointmentDTO>(omar, 'GET', `/api/appointment/patient/view/${id}`);

/**
 * Opens the blank appointment while the answer about the written
 * one is held back. Returns a function that lets this answer arrive.
 */
async function openBlankAfterWritten(doctor: Phone) {
  const { request } = await holdNext(doctor.page, new RegExp(`view/${WRITTEN}`));
  await doctor.open('Appointments', { screen: 'AppointmentDetails', params: { appointmentId: WRITTEN } });
  const late = await request;
  await openDetails(doctor, BLANK);
  return () => late.continue();
}

/** Opens a page about the written appointment, and comes back to the blank one. */
async function lookAtWritten(doctor: Phone) {
  await doctor.open('Prescription', { appointmentId: WRITTEN });
  await buttonOf(doctor, 'healthRecords:edit', 'Magnesium 300 mg').waitFor();
  await doctor.press('Generic:goBack');
  await doctor.onRoute('AppointmentDetails');
}

async function openReport({ openPhone }: JourneyTools, appointmentId: number) {
  const patient = await openPhone({ as: amal, before: withoutPushes });
  await openDetails(patient, appointmentId);
  await patient.press('AppointmentDetails:visitReport');
  await patient.see('AppointmentDetails:provisionalDiagnosis');
  return patient;
}

async function openEditor(doctor: Phone, title: TranslationKey) {
  await buttonOf(doctor, 'healthRecords:edit', doctor.t(title)).click();
  await doctor.field(doctor.t(title)).click();
}

/** Pastes text with its formats, as copied from a web page. */
const paste = ({ page }: Phone, html: string) =>
  page.evaluate(`(() => {
    const clipboardData = new DataTransfer();
    clipboardData.setData('text/html', ${JSON.stringify(html)});
    document.activeElement.dispatchEvent(
      new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }),
    );
  })()`);

async function update(doctor: Phone, title: TranslationKey) {
  await inSection(doctor, title, 'AppointmentDetails:update').click();
  await inSection(doctor, title, 'AppointmentDetails:cancel').waitFor({ state: 'hidden' });
}

journey("a doctor's notes reach the patient's report exactly as he typed them", async (tools) => {
  const doctor = await tools.openPhone({ as: omar });
  const { keyboard } = doctor.page;
  const deliverAnswer = await openBlankAfterWritten(doctor);

  await openEditor(doctor, DIAGNOSIS);
  await keyboard.type(CLINICAL_SENTENCES.join('\n'));
  await deliverAnswer();
  await checkPage(doctor, 'editor');
  await update(doctor, DIAGNOSIS);
  await doctor.see('AppointmentDetails:dataUpdateSuccess');

  await openEditor(doctor, FOLLOW_UP);
  await section(doctor, FOLLOW_UP)
    .getByRole('switch', { name: doctor.t('RichText:numberedList') })
    .click();
  await section(doctor, FOLLOW_UP).getByRole('listitem').click();
  await keyboard.type('Rest');
  await keyboard.press('Shift+Enter');
  await keyboard.type('"Drink" 1.5 l');
  await update(doctor, FOLLOW_UP);

  await openEditor(doctor, NOTES);
  await keyboard.type('For me alone: WBC ');
  await paste(doctor, '<b style="font-weight:normal">10<span style="vertical-align:super">3</span></b>');
  await inSection(doctor, NOTES, 'RichText:addPicture').click();
  await doctor.field(doctor.t('Doctors:imageUrl')).fill('http://pictures.test/rash.png');
  await doctor.press('Doctors:done');
  await doctor.see('RichText:httpsOnly');
  await checkPage(doctor, 'picture address');
  // Escape must not close this dialog: only its buttons do.
  await keyboard.press('Escape');
  await doctor.field(doctor.t('Doctors:imageUrl')).fill('https://pictures.test/rash.png');
  await doctor.press('Doctors:done');
  await update(doctor, NOTES);
  assert.match(
    (await stored(tools, BLANK)).doctorNotes!,
    /^<p>For me alone: WBC 10\^3<\/p><p><img src="https:..pictures.test.rash.png"/,
  );

  // Opened again, the text is the same, and counts as unchanged.
  await openDetails(doctor, BLANK);
  await openEditor(doctor, DIAGNOSIS);
  await fact(doctor, DIAGNOSIS, '- 2 SD');
  assert.deepEqual(await linesOf(doctor.field(doctor.t(DIAGNOSIS))), CLINICAL_SENTENCES);
  await keyboard.type('x');
  await keyboard.press('Backspace');
  await inSection(doctor, DIAGNOSIS, 'AppointmentDetails:cancel').waitFor({ state: 'hidden' });

  const patient = await openReport(tools, BLANK);
  const reported = async (title: TranslationKey) => (await linesOf(section(patient, title))).slice(1);
  assert.deepEqual(await reported('AppointmentDetails:provisionalDiagnosis'), CLINICAL_SENTENCES);
  assert.deepEqual(await reported(FOLLOW_UP), ['1.', 'Rest', '2.', '"Drink" 1.5 l']);
  await patient.see('AppointmentDetails:noPrescription');
  await patient.screenshot('report of texts');
  assert.match((await stored(tools, WRITTEN)).diagnosis!, /Sinus tachycardia/);
});

const ORDERS =
  '<ol><li>Stop aspirin<ul><li>at night too</li></ul></li><li>Take <s>10 mg</s> 5 mg warfarin</li><li>If 2 fails, call</li></ol>';

journey(
  "a doctor's notes in a call keep their numbering, and show on all pages of the visit",
  async (tools) => {
    const doctor = await tools.openPhone({ as: omar, before: withoutPushes });
    const { t } = doctor;
    const unlock = (title: TranslationKey) =>
      doctor.button(`${t('healthRecords:edit')}: ${t(title)}`).click();
    async function write(title: TranslationKey, change: (text: string) => string) {
      const field = doctor.field(t(title));
      await field.fill(change(await field.inputValue()));
    }
    async function save(texts: RegExp[]) {
      const saved = texts.map((text) => doctor.page.waitForResponse(text));
      await doctor.press('patientCard:saveChanges');
      await Promise.all(saved);
      for (let alerts = texts.length; alerts > 0; alerts -= 1) await doctor.press('changePhone:ok');
    }

    await tools.api(omar, 'PUT', `/api/appointment/doctor/updateDiagnosis/${WRITTEN}`, ORDERS);
    await openDetails(doctor, WRITTEN);
    await doctor.joinButton().click();
    await doctor.press('encounterScr:patientCard');
    await unlock('patientCard:diagnosis');
    await unlock('patientCard:prescription');
    await write('patientCard:diagnosis', (text) =>
      text.replace('aspirin', 'aspirin now').replace('call', 'call me'),
    );
    await write('patientCard:prescription', () => CLINICAL_SENTENCES.join('\n'));
    await save([/updateDiagnosis/, /updatePrescription/]);

    const patient = await openReport(tools, WRITTEN);
    const reported = async (title: TranslationKey) =>
      (await linesOf(section(patient, title))).slice(1).map((line) => line.trim());
    assert.deepEqual(await reported('AppointmentDetails:provisionalDiagnosis'), [
      '1. Stop aspirin now',
      '• at night too',
      '2. Take 10 mg 5 mg warfarin',
      '3. If 2 fails, call me',
    ]);
    assert.match((await stored(tools, WRITTEN)).diagnosis!, /<s>10 mg<\/s> 5 mg/);
    assert.deepEqual(
      (await reported('Appoinments:prescription')).slice(-CLINICAL_SENTENCES.length),
      CLINICAL_SENTENCES,
    );
    await patient.screenshot('report of a call');

    // The doctor empties one text. It is gone, and the other one stays.
    await write('patientCard:diagnosis', () => '');
    await save([/updateDiagnosis/]);
    await patient.press('Generic:goBack');
    await fact(patient, 'Appoinments:prescription', '- 2 SD');
    await patient.press('AppointmentDetails:visitReport');
    await patient.see('AppointmentsScreen:noDiagnosis');

    await doctor.press('notificationsScr:close');
    await doctor.press('AppointmentsScreen:endCall');
    await doctor.press('encounterScr:cancel');
    for (const phone of [patient, doctor]) {
      await phone.open('Profile');
      await phone.onRoute('Profile');
      await openLists(phone);
      const current = cards(phone).filter({ hasText: t('appointmentCard:joinCall') });
      await current.first().getByRole('button').first().click();
      await fact(phone, 'Appoinments:prescription', '- 2 SD');
    }
    await openDetails(doctor, WRITTEN);
    await openEditor(doctor, 'AppointmentDetails:prescription');
    const editor = doctor.field(t('AppointmentDetails:prescription'));
    assert.deepEqual(await linesOf(editor), CLINICAL_SENTENCES);
  },
);

/** A text as other programs write it, with formats that our pages don't show. */
const FROM_ELSEWHERE =
  '<p style="color: red">No&nbsp; penicillin</p><p>Rash, <a href="https://a.test/?b=1&amp;c=2">as here</a> today</p>' +
  '<p><img src="http://pictures.test/rash.png"></p><p>Diab&egrave;te</p>';

journey(
  'a doctor loses no note when a save is slow or fails, or when he looks at other pages',
  async (tools) => {
    const doctor = await tools.openPhone({ as: omar });
    const { page } = doctor;
    const typed = () => linesOf(doctor.field(doctor.t(NOTES)));
    await openDetails(doctor, BLANK);
    await openEditor(doctor, DIAGNOSIS);
    await openEditor(doctor, NOTES);
    await page.keyboard.type('First');

    const { request } = await holdNext(page, /updateNotes/);
    await inSection(doctor, NOTES, 'AppointmentDetails:update').click();
    await doctor.field(doctor.t(NOTES)).click();
    await page.keyboard.type(' and second');
    await (await request).continue();
    await doctor.see('AppointmentDetails:dataUpdateSuccess');

    await page.route(/updateNotes/, (route) => route.fulfill({ contentType: 'text/html', body: '<html>' }));
    await inSection(doctor, NOTES, 'AppointmentDetails:update').click();
    await doctor.see('OnboardingWizard:somethingWentWrong');
    await doctor.press('Appoinments:prescription');
    await doctor.see('AppointmentDetails:noPrescription');
    await doctor.press('Generic:goBack');
    await buttonOf(doctor, 'healthRecords:edit', doctor.t(DIAGNOSIS)).waitFor();
    assert.ok(await buttonOf(doctor, 'Generic:dismiss', doctor.t(NOTES)).isDisabled());
    await lookAtWritten(doctor);
    assert.deepEqual(await typed(), ['First and second']);

    // A notification opens another appointment over the notes. Its page then shows what the patient changes.
    await tools.api(amal, 'PUT', '/api/appointment/patient/update/1004', { problemDetails: 'Worse' });
    await doctor.press('notificationsScr:open');
    await fact(doctor, 'AppointmentWizardDetails:problemDescription', 'Worse');
    await tools.api(amal, 'PUT', '/api/appointment/patient/update/1004', { problemDetails: 'Better' });
    await doctor.press('notificationsScr:close');
    await fact(doctor, 'AppointmentWizardDetails:problemDescription', 'Better');
    await doctor.press('Generic:goBack');
    assert.deepEqual(await typed(), ['First and second']);

    await inSection(doctor, NOTES, 'AppointmentDetails:cancel').click();
    await fact(doctor, NOTES, /^First$/);
    assert.equal((await stored(tools, BLANK)).doctorNotes, '<p>First</p>');

    // An editor without unsaved words shows newer ones from the server, such as those written in a call.
    await openEditor(doctor, DIAGNOSIS);
    await page.keyboard.type('Flu');
    await update(doctor, DIAGNOSIS);
    await tools.api(omar, 'PUT', `/api/appointment/doctor/updateDiagnosis/${BLANK}`, FROM_ELSEWHERE);
    await lookAtWritten(doctor);
    await fact(doctor, DIAGNOSIS, 'No  penicillin');

    // The doctor adds one word. Nothing else in the text from another program may change.
    await doctor.field(doctor.t(DIAGNOSIS)).getByText('today').click();
    await page.keyboard.press('End');
    await page.keyboard.type(' again');
    await update(doctor, DIAGNOSIS);
    assert.equal((await stored(tools, BLANK)).diagnosis, FROM_ELSEWHERE.replace('today', 'today again'));
  },
  { languages: ['en'] },
);

journey('a doctor prescribes an unlisted medicine once, changes it and deletes it', async (tools) => {
  const doctor = await tools.openPhone({ as: omar });
  const { page, t } = doctor;
  const { other, brand, oral, rest } = LISTED[tools.language];
  const deliverAnswer = await openBlankAfterWritten(doctor);
  await doctor.press('Appoinments:prescription');
  await doctor.see('AppointmentDetails:noPrescription');
  await checkPage(doctor, 'no prescriptions');

  await page.route(/prescription\/durations/, connectionLost, { times: 1 });
  await doctor.press('AppointmentDetails:addPrescription');
  await deliverAnswer();
  await doctor.button(t('Generic:refresh')).waitFor();
  await doctor.screenshot('prescription without a list');
  await doctor.press('Generic:refresh');
  for (const [picker, name] of [other, other, ...rest].entries()) await choosePicker(doctor, picker, name);
  await doctor.press('AppointmentDetails:add');
  await doctor.see('settingsScreen:fixErrorFirst');
  await checkPage(doctor, 'prescription form');
  await doctor.field(t('healthRecords:nameMedication')).fill('Zinc 1.5 mg');
  await doctor.field(t('healthRecords:mRoute')).fill('In water');
  await doctor.field(t('healthRecords:description')).fill(CLINICAL_SENTENCES.join('\n'));
  await loseAnswer(doctor, /prescription\/add/);
  await doctor.button(t('AppointmentDetails:add')).dblclick();
  await buttonOf(doctor, 'healthRecords:edit', 'Zinc 1.5 mg').waitFor();
  assert.equal(await cards(doctor).count(), 1);
  await checkPage(doctor, 'prescriptions');
  await doctor.button(new RegExp(`^${t(NOTES)}`)).click();
  await checkPage(doctor, 'prescription note');
  await doctor.press('changePhone:ok');

  const patient = await openReport(tools, BLANK);
  const reported = async () => (await linesOf(section(patient, 'Appoinments:prescription'))).slice(5);
  const period = ['Twice', 'a day for 14 days'];
  const note = [`${t('AppointmentDetails:furtherInstructions')} `, ...CLINICAL_SENTENCES];
  assert.deepEqual(await reported(), ['Zinc 1.5 mg', ...period, 'In water', ...note]);

  await buttonOf(doctor, 'healthRecords:edit', 'Zinc 1.5 mg').click();
  await doctor.text('Zinc 1.5 mg').waitFor();
  await doctor.text('In water').waitFor();
  await doctor.screenshot('prescription with typed names');
  await choosePicker(doctor, 0, other);
  assert.equal(await doctor.field(t('healthRecords:nameMedication')).inputValue(), 'Zinc 1.5 mg');
  await choosePicker(doctor, 0, brand);
  await choosePicker(doctor, 1, oral);
  // Meanwhile a second phone changes this prescription to another medicine.
  // The app must show that before it saves what was chosen here.
  const [{ id, ...zinc }] = (await stored(tools, BLANK)).appointmentPrescriptionDTO as [
    AppointmentPrescription,
  ];
  await tools.api(omar, 'PUT', `/api/prescription/update/${id}`, {
    ...zinc,
    appointmentDTO: { appointmentId: BLANK },
    medicationRouteDTO: { id: 1 },
    appointmentPrescriptionMeta: { otherMedicationName: 'Iron', otherRouteName: 'In juice' },
    note: 'With orange juice',
    prescriptionId: id,
  });
  await doctor.press('AppointmentDetails:add');
  await doctor.see('AppointmentDetails:prescribedMeanwhile');
  await cards(doctor).filter({ hasText: 'Iron' }).waitFor();
  await checkPage(doctor, 'two versions of a prescription');
  await doctor.press('AppointmentDetails:add');
  await buttonOf(doctor, 'healthRecords:edit', brand).waitFor();
  await patient.press('Generic:goBack');
  await patient.press('AppointmentDetails:visitReport');
  await fact(patient, 'Appoinments:prescription', 'Ibuprofen 400 mg');
  assert.deepEqual(await reported(), ['Ibuprofen 400 mg', ...period, oral, ...note]);

  await buttonOf(doctor, 'healthRecords:delete', brand).click();
  await checkPage(doctor, 'delete prescription');
  await inDialog(doctor, t('healthRecords:delete')).click();
  await doctor.see('AppointmentDetails:noPrescription');
  assert.deepEqual((await stored(tools, BLANK)).appointmentPrescriptionDTO, []);
  assert.equal((await stored(tools, WRITTEN)).appointmentPrescriptionDTO?.length, 2);
});

journey('a doctor orders lab tests, and the report shows the order as last changed', async (tools) => {
  const doctor = await tools.openPhone({ as: omar });
  const { page, t } = doctor;
  const lab = (name: string) => page.getByRole('checkbox', { name, exact: true });
  const patient = await openReport(tools, BLANK);

  async function sendAndRead(last: string) {
    await doctor.press('Doctors:done');
    await doctor.onRoute('AppointmentDetails');
    await patient.press('Generic:goBack');
    await patient.press('AppointmentDetails:visitReport');
    await fact(patient, 'Requisition:labRequisition', last);
    return (await linesOf(section(patient, 'Requisition:labRequisition'))).slice(1);
  }

  const deliverAnswer = await openBlankAfterWritten(doctor);
  await doctor.press('encounterScr:Requisition');
  await doctor.tab('Requisition:otherDiagnostic').click();
  await deliverAnswer();
  await doctor.press('AppointmentDetails:add');
  await doctor.text('Required').waitFor();
  await checkPage(doctor, 'other diagnostic');
  await doctor.field(t('Requisition:type')).fill('MRI 1.5 T');
  await doctor.field(t('Requisition:bodyArea')).fill('Knee');
  await doctor.press('AppointmentDetails:add');
  const mri = ['Other Diagnostics', 'MRI 1.5 T, Body Area: Knee, Notes: '];
  assert.deepEqual(await sendAndRead('MRI'), mri);

  // The doctor adds a lab test to Blood. Urine has one of the same name.
  await doctor.press('encounterScr:Requisition');
  await doctor.button('Urine').click();
  await buttonOf(doctor, 'Requisition:selectAll', 'General').click();
  await inDialog(doctor, t('Requisition:selectAll')).click();
  await doctor.press('Generic:goBack');
  await doctor.button('Blood').click();
  await doctor.button('Count').click();
  await doctor.press('Requisition:addOther');
  await doctor.field(t('Requisition:type')).fill('Culture');
  await checkPage(doctor, 'add a lab');
  await loseAnswer(doctor, /labRequisition\/lab$/);
  await doctor.press('Alert:ok');
  assert.equal(await lab('Culture').isChecked(), false);
  await lab('ESR').click();
  await checkPage(doctor, 'labs');
  await doctor.press('AppointmentDetails:add');
  await group(doctor, 'Urine').getByRole('button', { name: 'Urine 2' }).click();
  await checkPage(doctor, 'selection');
  assert.deepEqual(await sendAndRead('ESR'), [...mri, 'Blood', 'ESR', 'Urine', 'Urinalysis', 'Culture']);

  await doctor.press('encounterScr:Requisition');
  await doctor.button('Imaging').click();
  await page.evaluate('vireta.navigation.goBack()');
  await doctor.button('Blood 1').click();
  await doctor.button('Count 1').click();
  await lab('ESR').click();
  await doctor.press('AppointmentDetails:add');
  await doctor.button('Imaging').click();
  await doctor.button('X-ray').click();
  await lab('Hand').click();
  await doctor.press('Wallet:back');
  await buttonOf(doctor, 'Requisition:clearAll', 'Other Diagnostics').click();
  await inDialog(doctor, t('Requisition:clearAll')).click();
  await doctor.tab('Requisition:otherDiagnostic').click();
  await doctor.field(t('Requisition:type')).fill('ECG ');
  await doctor.press('AppointmentDetails:add');
  // The answer is lost. The appointment that the app then reads
  // undoes no change, and the second try orders nothing twice.
  await page.route(
    /appointment\/lab/,
    async (route) => {
      await route.fetch();
      await page.route(new RegExp(`view/${BLANK}`), connectionLost, { times: 2 });
      await connectionLost(route);
    },
    { times: 1 },
  );
  await doctor.press('Doctors:done');
  await doctor.see('Generic:noInternetMsg');
  await doctor.button(t('Generic:refresh')).waitFor();
  await doctor.gone('Doctors:done');
  await doctor.screenshot('selection over an unread order');
  await doctor.press('Generic:refresh');
  const ecg = ['Other Diagnostics', 'ECG, Body Area: , Notes: '];
  assert.deepEqual(await sendAndRead('ECG'), [...ecg, 'Urine', 'Urinalysis', 'Culture']);
});

journey('a patient saves a report as a picture, and is told if one cannot be read', async (tools) => {
  const patient = await openReport(tools, 1011);
  const { page } = patient;
  await checkPage(patient, 'report');
  const download = page.waitForEvent('download');
  await patient.press('AppointmentDetails:download');
  await patient.see('AppointmentDetails:reportSaved');
  const picture = readFileSync(await (await download).path());
  assert.ok(picture.subarray(0, 2).toString('hex') === 'ffd8' && picture.length > 30_000);

  await page.route(new RegExp(`view/${WRITTEN}`), connectionLost, { times: 1 });
  await patient.open('Visit Report', { appointmentId: WRITTEN });
  await patient.see('Generic:error');
  await patient.gone('AppointmentDetails:download');
  const bare = { appointmentId: WRITTEN, appointmentPrescriptionDTO: [{ id: 1 }], appointmentLabDTOs: [{}] };
  await page.route(new RegExp(`view/${WRITTEN}`), (route) => route.fulfill({ json: bare }));
  await patient.press('Generic:refresh');
  await patient.see('AppointmentsScreen:noDiagnosis');
  assert.doesNotMatch(await page.locator('body').innerText(), /null|undefined|Female|Insomnia/);
});
