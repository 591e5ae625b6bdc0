/*
 * Checks that words typed but not yet saved survive leaving a page, a restart, a call or the end
 * of a session, and that they neither overwrite newer words nor turn up for another person. A
 * journey types into a form, interrupts it by a reload, a refused request or a change made
 * straight on the server, and then opens the form again to see what is left. Attached files are
 * expected to be gone after a restart, and the app must say so. The last journey interrupts the
 * saving itself and counts the stored records.
 */
import assert from 'node:assert/strict';
import type { AppointmentDTO, DoctorProfile, PatientMedication } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { fact, openDetails, withoutPushes } from './support/appointmentPages';
import { choosePicker } from './support/choosePicker';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';
import { pickPicture } from './support/pickPicture';
import { playClock } from './support/playClock';
import { fileNamed, RecordForm } from './support/RecordForm';
import { signIn } from './support/signInSteps';
import { doctors, toursSeen, Wizard, yousef } from './support/Wizard';

const { doctor: omar, patient: amal } = demoAccounts;
/**
 * The appointments differ in what can be done with them: VISIT takes a diagnosis and
 * prescriptions, UPCOMING can still be cancelled by the patient, and CURRENT has a call that can
 * be joined.
 */
const VISIT = 1016;
const UPCOMING = 1004;
const CURRENT = 1001;
const DIAGNOSIS = 'Appoinments:diagnosis';
/**
 * The order is that of the pickers in the prescription form, as the index of a name is used as the
 * number of its picker. The second and third names also serve as route and frequency in the
 * patient's own medication form.
 */
const MEDICINE = {
  en: ['Ibuprofen 400 mg', 'Oral', 'Twice', 'a day', '14', 'days'],
  ar: ['إيبوبروفين', 'عن طريق الفم', 'مرتين', 'يوميًا', '١٤', 'أيام'],
};

journey(
  "a doctor's unsaved words outlive their page, and overwrite none from another phone",
  async ({ openPhone, api }) => {
    const doctor = await openPhone({ as: omar, before: withoutPushes });
    const { t } = doctor;
    const editor = doctor.field(t(DIAGNOSIS));
    // Narrows the search for buttons to the diagnosis, since other parts of the page may have
    // buttons with the same words.
    const section = doctor.page.getByRole('group', { name: t(DIAGNOSIS), exact: true });
    await openDetails(doctor, VISIT);
    await doctor.button(`${t('healthRecords:edit')}, ${t(DIAGNOSIS)}`).click();
    // The keyboard types into whatever has the focus, so the editor has to be clicked first.
    await editor.click();
    await doctor.page.keyboard.type('Take 5 mg');

    await doctor.press('Generic:goBack');
    await doctor.tab('Screen:more').click();
    await doctor.press('Menu:logout');
    // Signing out would lose the words, so the app has to ask first. Cancelling keeps the doctor
    // signed in, which the restart below relies on.
    await doctor.see('Generic:wordsWillBeLost');
    await doctor.screenshot('words-before-a-sign-out');
    await doctor.press('Alert:cancel');
    await restart(doctor);
    await openDetails(doctor, VISIT);
    await editor.getByText('Take 5 mg').waitFor();

    // Stands for the other phone: the diagnosis changes on the server while this phone still holds
    // words based on the older text.
    await api(omar, 'PUT', `/api/appointment/doctor/updateDiagnosis/${VISIT}`, '<p>No penicillin</p>');
    // This update must not be stored. The app has to bring the server's words into the editor next
    // to the doctor's own and let him decide.
    await section.getByRole('button', { name: t('AppointmentDetails:update') }).click();
    await doctor.see('Generic:changedMeanwhile');
    await editor.getByText('No penicillin').waitFor();
    await doctor.screenshot('both-texts');
    // The other phone changes its words once more. The editor must show them only once.
    await api(
      omar,
      'PUT',
      `/api/appointment/doctor/updateDiagnosis/${VISIT}`,
      '<p>No penicillin, no aspirin</p>',
    );
    await section.getByRole('button', { name: t('AppointmentDetails:update') }).click();
    await editor.getByText('no aspirin').waitFor();
    // The newer text contains the older one. If the editor had kept the first version and added
    // the second, the words would be found twice.
    assert.equal(await editor.getByText('No penicillin').count(), 1);
    // Nothing has changed on the server since the last warning, so this update goes through, and
    // both texts must be in the stored diagnosis.
    await section.getByRole('button', { name: t('AppointmentDetails:update') }).click();
    await doctor.see('AppointmentDetails:dataUpdateSuccess');
    for (const words of ['No penicillin', 'Take 5 mg']) await fact(doctor, DIAGNOSIS, words);
    // The cancel button belongs to the open editor, so its absence shows that the editor has
    // closed after saving.
    await section.getByRole('button', { name: t('AppointmentDetails:cancel') }).waitFor({ state: 'hidden' });
  },
);

journey(
  "a doctor's unsaved words outlive a call, and he is reminded of them before he ends the visit",
  async ({ openPhone }) => {
    const calling = { as: omar, media: [], before: withoutPushes };
    // The same doctor on two phones, so that joining on the second one can push the first out of
    // the call.
    const [doctor, other] = [await openPhone(calling), await openPhone(calling)];
    const { t } = doctor;
    // A locator searches anew whenever it is used, so this one also serves after the call, when
    // the page has been left and shown again.
    const words = doctor.field(t(DIAGNOSIS)).getByText('Take 5 mg');
    await openDetails(doctor, CURRENT);
    await doctor.button(`${t('healthRecords:edit')}, ${t(DIAGNOSIS)}`).click();
    await doctor.field(t(DIAGNOSIS)).click();
    await doctor.page.keyboard.type('Take 5 mg');
    // Closing the visit must first remind the doctor of his words. Dismissing the reminder has to
    // leave them in the editor.
    await doctor.press('AppointmentDetails:notConducted');
    await doctor.see('AppointmentDetails:unsavedWords');
    await doctor.press('AppointmentsScreen:dismiss');
    await words.waitFor();

    await doctor.joinButton().click();
    // The first phone has to be in the call before the second joins. Otherwise it might be the one
    // that takes the call over.
    await doctor.button(t('AppointmentsScreen:endCall')).waitFor();
    await openDetails(other, CURRENT);
    await other.joinButton().click();
    await doctor.see('encounterScr:joinedElsewhere');
    await doctor.press('encounterScr:leave');
    await doctor.see('patientCard:saveChanges');
    // The offer to save the changes is closed without saving, so the words found next are still
    // the unsaved ones.
    await doctor.press('notificationsScr:close');
    await doctor.onRoute('AppointmentDetails');
    await words.waitFor();
  },
  { languages: ['en'] },
);

journey(
  'a doctor whose session has ended finishes his call, and finds his words at the next sign-in',
  async ({ openPhone }) => {
    const doctor = await openPhone({ as: omar, media: [], before: withoutPushes });
    const { page, t } = doctor;
    await openDetails(doctor, CURRENT);
    await doctor.joinButton().click();
    await doctor.press('encounterScr:patientCard');
    await doctor.button(`${t('healthRecords:edit')}: ${t('patientCard:diagnosis')}`).click();
    await doctor.field(t('patientCard:diagnosis')).fill('Take 5 mg');

    // From here on the server seems to refuse the session in all requests to its interface, while
    // the call itself goes on.
    await page.route(/\/api\//, (route) => route.fulfill({ status: 401, json: { error: 'unauthorized' } }));
    // The wait begins before the press, as the answer may come quickly. The request for the
    // profile follows the refused saving, and it is refused as well.
    await Promise.all([page.waitForResponse(/doctor\/fullProfile/), doctor.press('patientCard:saveChanges')]);
    await doctor.press('changePhone:ok');
    await doctor.press('notificationsScr:close');
    // The app asks the server again after ten seconds, in case it refused everybody for a moment.
    await page.waitForTimeout(11_000);
    await doctor.press('AppointmentsScreen:endCall');
    await doctor.see('Generic:sessionEnded');
    await doctor.press('changePhone:ok');

    // The refusals have to stop before the sign-in, which needs real answers again.
    await page.unroute(/\/api\//);
    await signIn(doctor, omar);
    await doctor.tab('Screen:home').waitFor();
    await openDetails(doctor, CURRENT);
    // The words were typed in the patient card during the call, but they have to turn up in the
    // editor of the appointment's details.
    await doctor.field(t(DIAGNOSIS)).getByText('Take 5 mg').waitFor();
  },
);

journey('a doctor can read and discard what he had begun for a visit now cancelled', async (tools) => {
  const doctor = await tools.openPhone({ as: omar, before: withoutPushes, width: 360, height: 640 });
  const { t } = doctor;
  await openDetails(doctor, UPCOMING);
  await doctor.press('Appoinments:prescription');
  await doctor.press('AppointmentDetails:addPrescription');
  await doctor.field(t('healthRecords:description')).fill('After meals');
  // The patient cancels on the server while the doctor's prescription is still unsaved. It can no
  // longer be added, but opening the details again has to show its text.
  await tools.api(amal, 'PUT', `/api/appointment/cancel/${UPCOMING}`, 'Better again');
  await openDetails(doctor, UPCOMING);
  await doctor.text('After meals').waitFor();
  await doctor.screenshot('untaken-prescription');
  await doctor.press('Generic:discard');
  // Detached means that the text has left the page altogether and is not merely hidden.
  await doctor.text('After meals').waitFor({ state: 'detached' });
});

/** Restarts the app, as a phone's system may do while the app is in the background. */
async function restart(phone: Phone) {
  // A reload drops what the app holds in memory but keeps what the browser has stored. Seeing the
  // home tab means that the app has started and the person is still signed in.
  await phone.page.reload();
  await phone.tab('Screen:home').waitFor();
}

journey(
  'a form that a patient or a doctor has begun outlives a restart, but its files do not',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: amal, stored: toursSeen, width: 360, height: 640 });
    const wizard = new Wizard(phone, api, amal);
    const form = new RecordForm(phone);
    const issuer = phone.field(phone.t('healthRecords:issuedBy'));
    // Goes through the wizard as far as the description and gives what stands there, so an empty
    // text means that nothing was kept for this doctor.
    async function describedFor(doctorId: number) {
      await wizard.open(doctorId);
      await wizard.toggleMode('chat');
      await wizard.next();
      return wizard.problem().inputValue();
    }
    assert.equal(await describedFor(doctors.for15), '');
    await wizard.describe('I cannot sleep');
    await form.openFrom('Medical Reports');
    await issuer.fill('Dr Farouk');
    await form.attach(fileNamed('scan.pdf'));

    await restart(phone);
    // What was begun for one doctor must not appear in a booking with another. The first doctor's
    // form is read right after it, to show that the words were kept.
    assert.equal(await describedFor(doctors.for10), '');
    assert.equal(await describedFor(doctors.for15), 'I cannot sleep');
    await form.openFrom('Medical Reports');
    // A file cannot be kept like the typed text, so the form has to say that it is gone instead of
    // letting the patient save without noticing.
    await phone.see('Generic:attachedGone');
    assert.equal(await issuer.inputValue(), 'Dr Farouk');
    await form.button('Generic:viewFile', 'scan.pdf').waitFor({ state: 'detached' });
    await phone.screenshot('record-begun-before');

    // Ends the session of the first patient by refusing her requests. Opening the wallet then
    // makes the app ask the server and notice it.
    await phone.page.route(/\/api\//, (route) => route.fulfill({ status: 401, json: { error: 'no' } }));
    await phone.open('Wallet');
    await phone.see('Generic:sessionEnded');
    await phone.press('changePhone:ok');
    await phone.page.unroute(/\/api\//);
    await signIn(phone, yousef);
    await phone.tab('Screen:home').waitFor();
    await form.openFrom('Medical Reports');
    // Another patient has signed in on the same phone, and must not see what the first one had
    // begun to write.
    assert.equal(await issuer.inputValue(), '');

    const doctor = await openPhone({ as: omar });
    const title = doctor.field(doctor.t('professionalProfile:titleCertification'));
    const picture = doctor.button(doctor.t('professionalProfile:removePicture'));
    await doctor.open('AddCertificationScreen');
    await title.fill('Heart surgery');
    await doctor.press('healthRecords:attachFile');
    await pickPicture(doctor, 'gallery');
    await doctor.press('settingsScreen:upload');
    // The picture must be in the form before the restart. Without this wait the journey could pass
    // although no picture had ever been attached.
    await picture.waitFor();
    await restart(doctor);
    await doctor.open('AddCertificationScreen');
    await doctor.see('Generic:attachedGone');
    assert.equal(await title.inputValue(), 'Heart surgery');
    await picture.waitFor({ state: 'detached' });
    await doctor.screenshot('certificate-begun-before');
  },
);

/** Saves, and restarts the app when the server has stored the record but its answer has not come. */
async function restartInSave(phone: Phone, address: RegExp, save: () => Promise<unknown>) {
  // The request is passed to the server but its answer is kept from the page, so the app is still
  // waiting when it restarts. The route works once, and sending the record again gets a normal
  // answer.
  const stored = new Promise<void>((resolve) =>
    phone.page.route(address, (route) => route.fetch().then(() => resolve()), { times: 1 }),
  );
  // The action may press the button but must not wait for the saving to succeed, as the page gets
  // no answer to this request.
  await save();
  await stored;
  await restart(phone);
}

journey('a record saved as the app was killed is stored once, even if it is sent again', async (tools) => {
  const { openPhone, api, language } = tools;
  const doctor = await openPhone({ as: omar, before: withoutPushes });
  const { t } = doctor;
  async function openPrescription() {
    await openDetails(doctor, VISIT);
    await doctor.press('Appoinments:prescription');
    await doctor.press('AppointmentDetails:addPrescription');
  }
  const prescribe = () => doctor.press('AppointmentDetails:add');
  await openPrescription();
  for (const [picker, name] of MEDICINE[language].entries()) await choosePicker(doctor, picker, name);
  await doctor.field(t('healthRecords:description')).fill('After meals');
  await restartInSave(doctor, /prescription\/add/, prescribe);
  await openPrescription();
  // Shows that the form was restored, so the next press sends the same prescription again and not
  // an empty one.
  await doctor.text('After meals').waitFor();
  await prescribe();
  await doctor.see('Generic:success');
  const { appointmentPrescriptionDTO } = await api<AppointmentDTO>(
    omar,
    'GET',
    `/api/appointment/patient/view/${VISIT}`,
  );
  // The server got the prescription twice, before and after the restart. One entry means that it
  // recognised the second as the same.
  assert.equal(appointmentPrescriptionDTO?.length, 1);

  async function attachPicture() {
    await doctor.press('healthRecords:attachFile');
    await pickPicture(doctor, 'gallery');
    await doctor.press('settingsScreen:upload');
    await doctor.button(t('professionalProfile:removePicture')).waitFor();
  }
  const certify = () => doctor.press('healthRecords:save');
  await doctor.open('AddCertificationScreen');
  await doctor.field(t('professionalProfile:titleCertification')).fill('Heart surgery');
  await doctor.field(t('doctorCard:years')).fill('2015');
  await attachPicture();
  await restartInSave(doctor, /certification\/doctor\/add/, certify);
  await doctor.open('AddCertificationScreen');
  await doctor.see('Generic:attachedGone');
  // The picture did not outlive the restart, so it is attached anew. The certificate must still
  // count as the one that is already stored.
  await attachPicture();
  await certify();
  await doctor.see('Generic:success');
  const { certifications } = await api<DoctorProfile>(omar, 'GET', '/api/doctor/fullProfile');
  assert.equal(certifications?.filter(({ title }) => title === 'Heart surgery').length, 1);

  // The clock of this phone has to be under the test's control from the start, because the journey
  // later moves it on by a day.
  const patient = await openPhone({ as: amal, stored: toursSeen, before: playClock });
  const form = new RecordForm(patient);
  const [, route, frequency] = MEDICINE[language];
  await form.openFrom('Medication');
  await form.type('healthRecords:nameMedication', 'Ibuprofen');
  await form.type('healthRecords:mStrength', '400 mg');
  await form.type('healthRecords:description', 'After meals');
  await form.choose('healthRecords:mRoute', route!);
  await form.choose('healthRecords:mfrequency', frequency!);
  await form.tick('healthRecords:onGoing');
  await form.attach(fileNamed('scan.pdf'));
  // The interrupted request is the one to the address for files. The action is handed over without
  // its form, so it has to work when called on its own.
  await restartInSave(patient, /\/files\//, form.save);
  // A new medicine starts today unless another day is chosen. So the form of the next day differs from what was sent.
  await patient.page.clock.setSystemTime(Date.now() + 24 * 3_600_000);
  await form.openFrom('Medication');
  await patient.see('Generic:attachedGone');
  await form.attach(fileNamed('scan.pdf'));
  await form.save();
  await patient.see('healthRecords:dataAdded');
  const medicines = await api<PatientMedication[]>(amal, 'GET', '/api/medication/');
  // The first match is taken as the medicine and any others as copies. The list of copies must be
  // empty, and the medicine must still point to its file.
  const [medicine, ...copies] = medicines.filter(({ name }) => name === 'Ibuprofen');
  assert.match(medicine!.imageUrl!, /scan\.pdf/);
  assert.deepEqual(copies, []);
});
