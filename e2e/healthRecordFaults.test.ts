/*
 * Puts faults into the saving, reading and deleting of health records, and checks that the patient
 * is told, can go on, and ends up with the right records. A request may never arrive, its answer
 * may be lost after the server has acted, or the answer may be unreadable. The final state is read
 * through `api`, past the phone, so it shows what the server holds. The last two journeys follow a
 * record written in the booking wizard, which can be saved once its booking exists.
 */
import assert from 'node:assert/strict';
import type { GenericHealthRecord, MedicalReport, StoredFile } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { holdNext } from './support/holdNext';
import { journey, type JourneyTools } from './support/journey';
import { connectionLost, loseAnswer } from './support/loseAnswer';
import { fileNamed, RecordForm } from './support/RecordForm';
import { doctors, toursSeen, Wizard, yousef } from './support/Wizard';

const { patient } = demoAccounts;
const MEGABYTE = 1024 * 1024;
/**
 * A record keeps its files as JSON text. Null or undefined text makes this throw, which fails the
 * test.
 */
const fileNames = (text?: string | null) =>
  (JSON.parse(text!) as StoredFile[]).map(({ fileName }) => fileName);

/** The records of the appointment about this problem: the name of each, and the names of its files. */
async function recordsFor(wizard: Wizard, api: JourneyTools['api'], problem: string) {
  const { appointmentId } = await wizard.theAppointment(problem);
  const path = `/api/genericHealthRecord/patient/appointment/${appointmentId}`;
  const saved = await api<GenericHealthRecord[]>(patient, 'GET', path);
  return saved.map(({ name, fileUrl }) => [name, fileNames(fileUrl)]);
}

journey(
  'a patient whose upload fails at each of its steps still adds one record, with each file once',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: yousef, width: 360, height: 640 });
    const { page } = phone;
    const form = new RecordForm(phone);
    await phone.open('More', { screen: 'Medical Reports', initial: false });
    await phone.see('AppointmentsScreen:noDataFound');
    await phone.screenshot('records-none');
    await phone.press('Menu:addReports');
    await form.type('healthRecords:issuedBy', 'Dr Farouk');
    await form.type('healthRecords:description', 'An eye test');
    // The first two must be refused, for having no bytes and for being one byte over 20 MB
    // (20,971,521 bytes), while `a.pdf` stays in the form. Further down, a file of exactly 20 MB
    // is accepted.
    await form.attach(
      fileNamed('void.pdf', ''),
      fileNamed('huge.pdf', Buffer.alloc(20 * MEGABYTE + 1)),
      fileNamed('a.pdf'),
    );
    await phone
      .text(
        new RegExp(
          `void.pdf.*${phone.t('Generic:fileEmpty')}\\s.*huge.pdf.*${phone.t('Generic:fileTooLarge')}`,
        ),
      )
      .waitFor();
    await phone.screenshot('records-refused-files');
    await phone.press('Generic:dismiss');

    // Awaited after the click but begun before it, or the new tab could open unseen.
    const viewer = page.context().waitForEvent('page');
    await form.attach(fileNamed('b.png'));
    await form.button('Generic:viewFile', 'b.png').click();
    await (await viewer).close();

    // Set before the first save, so the record is created but the phone doesn't hear of it. That
    // same save must still get as far as the first upload step.
    await loseAnswer(phone, /medicalReport\/$/);
    // The steps of an upload in their order. Round one fails at the first, round two must get past
    // it to the second, and round three to the third. After each, pressing save again is the way
    // on.
    for (const step of [/imageUploadMultiple/, /\/files\//, /imageUploadStatus/]) {
      const held = await holdNext(page, step);
      await form.save();
      const route = await held.request;
      // The server acts, and only its answer is lost.
      await route.fetch().then(() => connectionLost(route));
      await phone.see('OnboardingWizard:somethingWentWrong');
      await phone.see('healthRecords:savedWithoutFiles');
    }
    await phone.screenshot('records-lacks-files');

    await form.type('healthRecords:description', 'Both eyes');
    await form.attach(fileNamed('large.pdf', Buffer.alloc(20 * MEGABYTE)));
    const upload = await holdNext(page, /\/files\//);
    await form.save();
    const route = await upload.request;
    assert.equal(await phone.button(phone.t('healthRecords:save')).getAttribute('aria-busy'), 'true');
    assert.ok(await phone.button(phone.t('healthRecords:attachFile')).isDisabled());
    assert.ok(await form.button('Generic:removeFile', 'a.pdf').isDisabled());
    await phone.screenshot('records-busy');
    // Leaving the form doesn't stop the save. The list shows the record as on its way, without an
    // edit button, until the answer comes.
    await phone.press('Generic:goBack');
    await phone.see('healthRecords:changeOnItsWay');
    await phone.text('Dr Farouk').waitFor();
    assert.equal(await form.button('healthRecords:edit', 'Dr Farouk').count(), 0);
    await phone.screenshot('records-on-their-way');
    await phone.open('More', { screen: 'Menu' });
    await phone.press('Menu:logout');
    // Logging out would drop the unfinished save, so the app asks first. Cancelling keeps it alive
    // for the request released below.
    await phone.see('healthRecords:changeWillBeLost');
    await phone.press('Alert:cancel');
    await phone.open('More', { screen: 'Medical Reports', initial: false });
    await route.continue();
    // Since we hold this request, its 20 MB pass through the
    // browser's debugging channel, which is slow on a busy machine.
    await phone.text(phone.t('healthRecords:dataAdded')).waitFor({ timeout: 60_000 });
    await phone.text('Both eyes').waitFor();

    const reports = await api<MedicalReport[]>(yousef, 'GET', '/api/medicalReport/');
    // Four saves and four lost answers have led to one record, with no file twice.
    assert.deepEqual(
      reports.map(({ imageUrl }) => fileNames(imageUrl)),
      [['a.pdf', 'b.png', 'large.pdf']],
    );
  },
);

journey(
  'a patient whose record lacks a file and was deleted on another phone adds it anew',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: patient });
    const form = new RecordForm(phone);
    const reports = () => api<MedicalReport[]>(patient, 'GET', '/api/medicalReport/');
    const [report] = await reports();
    await phone.open('More', { screen: 'Medical Reports', initial: false });
    await form.button('healthRecords:edit', report!.issuedBy!).click();
    await form.attach(fileNamed('a.pdf'));
    await phone.page.route(/\/files\//, connectionLost, { times: 1 });
    await phone.press('healthRecords:edit');
    await phone.see('healthRecords:savedWithoutFiles');

    await api(patient, 'DELETE', `/api/medicalReport//${report!.id}`);
    await phone.press('healthRecords:edit');
    await phone.see('Generic:deletedMeanwhile');
    assert.equal(await phone.text(phone.t('healthRecords:savedWithoutFiles')).count(), 0);
    // The press before found the record gone. The form keeps what it holds, so this press adds it
    // as a new record with the same comments and the file.
    await phone.press('healthRecords:edit');
    await phone.see('healthRecords:dataAdded');
    assert.deepEqual(
      (await reports()).map(({ comments, imageUrl }) => [comments, fileNames(imageUrl)]),
      [[report!.comments, ['a.pdf']]],
    );
  },
  { languages: ['en'] },
);

journey(
  'a patient is told which records cannot be read, reads them again, and overwrites none',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: patient });
    const { page } = phone;
    const form = new RecordForm(phone);
    // One of the lists that the page reads answers with an object instead of a list, which is
    // enough to show the error.
    await page.route(/api\/lab\/$/, (route) => route.fulfill({ json: {} }), { times: 1 });
    await phone.open('More', { screen: 'Medical Reports', initial: false });
    await phone.see('Generic:error');
    await phone.screenshot('records-failed');

    const [report] = await api<MedicalReport[]>(patient, 'GET', '/api/medicalReport/');
    // The phone is given a damaged copy: the file list is cut off in the middle of its JSON, and
    // the date is gone. The server's record stays intact.
    const json = [{ ...report, imageUrl: '[{"fileNa', dateIssued: null }];
    await page.route(/medicalReport\/$/, (route) => route.fulfill({ json }), { times: 1 });
    await phone.press('Generic:refresh');
    await form.button('healthRecords:edit', report!.issuedBy!).click();
    await phone.see('healthRecords:filesUnreadable');
    await phone.press('healthRecords:edit');
    await phone.see('OnboardingWizard:required');
    await phone.screenshot('records-unreadable');
    // The same day as in the server's record, so after saving the whole record must equal the
    // original, with the files that the phone couldn't read left as they were.
    await form.setDay('healthRecords:dateRecorded', '08-02-2023');
    await phone.press('healthRecords:edit');
    await phone.see('healthRecords:dataAdded');
    assert.deepEqual(await api(patient, 'GET', '/api/medicalReport/'), [report]);

    await form.button('healthRecords:delete', report!.issuedBy!).click();
    await page.route(/medicalReport\/\/\d+$/, connectionLost, { times: 1 });
    await phone.press('healthRecords:yes');
    await phone.see('OnboardingWizard:somethingWentWrong');
    // The question stays open after the failure, so the same button tries again.
    await phone.press('healthRecords:yes');
    await phone.see('AppointmentsScreen:noDataFound');

    await page.route(/lab\/types/, connectionLost, { times: 1 });
    await form.openFrom('Labs');
    await phone.see('Generic:error');
    await phone.screenshot('records-no-lookup');
    await phone.press('Generic:goBack');
    // Opening the form anew reads the lookup lists again, so a name can now be chosen.
    await phone.press('AppointmentDetails:add');
    await form.choose('healthRecords:name', 'Blood');
  },
  { languages: ['en'] },
);

journey(
  'a record that a patient adds to a booking is saved for that booking alone, and can be sent again',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: patient, stored: toursSeen, width: 360, height: 640 });
    const wizard = new Wizard(phone, api, patient);
    const form = new RecordForm(phone);

    // Fills in a booking up to the description and adds a record there. No appointment exists yet,
    // so saving the form just keeps the record on the phone.
    async function holdRecord(name: string) {
      await wizard.open(doctors.free);
      await wizard.toggleMode('chat');
      await wizard.next();
      await wizard.describe('A rash');
      await phone.press('Menu:addHealth');
      await form.type('healthRecords:name', name);
      await form.type('healthRecords:description', 'On my arm');
      await form.attach(fileNamed('arm.pdf'));
      await phone.screenshot('records-held');
      await form.save();
      await phone.press('Generic:dismiss');
    }

    await holdRecord('Abandoned');
    await phone.screenshot('records-wizard');
    // Two steps back leave the booking, and its record must go with it: the last check finds
    // `Photo` and not `Abandoned`.
    await wizard.back();
    await wizard.back();
    await holdRecord('Photo');
    await phone.press('Menu:editGeneric');
    await form.button('Generic:viewFile', 'arm.pdf').waitFor();
    await phone.press('Generic:goBack');

    await wizard.toCheckout();
    // Two faults at once: the booking is made but its answer is lost, and the record's file fails
    // to upload. The booking must still be shown as made, with the record offered for sending
    // again.
    await loseAnswer(phone, /patient\/add\/v1/);
    await phone.page.route(/\/files\//, connectionLost, { times: 1 });
    await wizard.pay();
    await wizard.booked();
    await phone.see('healthRecords:heldRecordNotSaved');
    await checkPage(phone, 'a booking without its record');
    await phone.screenshot('records-not-saved');
    await phone.press('healthRecords:sendAgain');
    await phone.see('healthRecords:dataAdded');

    assert.deepEqual(await recordsFor(wizard, api, 'A rash'), [['Photo', ['arm.pdf']]]);
  },
);

journey(
  'a booking whose answer was lost still gets the record that the patient wrote for it',
  async ({ openPhone, api }) => {
    // Marks one tour as not yet seen, so that it runs in the wizard while the others stay out of
    // the way.
    const stored = { ...toursSeen, AppointmentDetailsOverlay: 'false' };
    const phone = await openPhone({ as: patient, stored, width: 360, height: 640 });
    const wizard = new Wizard(phone, api, patient);
    const form = new RecordForm(phone);
    const appointments = /appointment\/patient\/view/;
    await wizard.open(doctors.free);
    await wizard.toggleMode('chat');
    await wizard.next();

    // The tour's last stop lies below the edge of a small phone.
    const tourButton = phone.page.getByRole('dialog').getByRole('button').last();
    for (const text of [/type of appointment/, /your symptoms/, /Attach a photo/]) {
      await phone.text(text).waitFor();
      await tourButton.click();
    }
    const stop = await phone.button(phone.t('Menu:addHealth')).boundingBox();
    const footer = await phone.button(phone.t('registerScreen:back')).boundingBox();
    // The tour must have scrolled its target clear of the footer: its lower edge may touch the
    // footer's top but not pass it.
    assert.ok(stop!.y + stop!.height <= footer!.y);

    await wizard.describe('A rash');
    await phone.press('Menu:addHealth');
    await form.type('healthRecords:name', 'Photo');
    await form.type('healthRecords:description', 'On my arm');
    await form.attach(fileNamed('arm.pdf'));
    await form.save();
    await wizard.toCheckout();
    // With the appointments unreadable as well, the phone can't find out whether the booking was
    // made, so the record has to wait.
    await phone.page.route(appointments, connectionLost);
    await loseAnswer(phone, /patient\/add\/v1/);
    await wizard.pay();
    await phone.see('healthRecords:heldRecordWaits');
    await phone.page.unroute(appointments);

    for (let step = 0; step < 4; step++) await wizard.back();
    await wizard.open(doctors.free);
    await wizard.toggleMode('chat');
    await wizard.next();
    // A second attempt with other words. Checking again finds the booking that was made at the
    // first attempt, so the record belongs to `A rash`.
    await wizard.describe('Other words');
    await wizard.next();
    await phone.press('Wallet:proceedToPayment');
    await phone.press('AppointmentWizard:checkAgain');
    await wizard.booked();
    assert.deepEqual(await recordsFor(wizard, api, 'A rash'), [['Photo', ['arm.pdf']]]);
  },
  { languages: ['en'] },
);
