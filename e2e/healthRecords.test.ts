/*
 * Runs the same life of a record, from adding through changing to deleting, for each kind in
 * `KINDS`, and then checks that a doctor can read a patient's records but not change them. A kind
 * supplies what differs: where its list is, how its form is filled in and what the server must
 * hold afterwards. The shared journey compares the server's list before and after, so other
 * records must come through untouched.
 */
import assert from 'node:assert/strict';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { RouteName } from '@/foundation/routes';
import type { StoredFile } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import { connectionLost } from './support/loseAnswer';
import { fileNamed, RecordForm } from './support/RecordForm';

const { patient } = demoAccounts;

interface Kind {
  /**
   * Goes into the journey's title and the names of its screenshots, so it has to differ from kind
   * to kind.
   */
  name: string;
  tile: TranslationKey;
  list: RouteName;
  /**
   * The endpoint whose GET gives the patient's records of this kind, the newest first.
   */
  path: string;
  /** `word` picks the text in the language of the test. Resolves with the title of the record's card. */
  fillIn(form: RecordForm, word: (en: string, ar: string) => string): Promise<string>;
  /** Matches the record that the server then holds, as JSON. */
  holds: RegExp;
}

const KINDS: Kind[] = [
  {
    name: 'a condition',
    tile: 'Menu:conditions',
    list: 'Conditions',
    path: '/api/patient/condition/',
    async fillIn(form) {
      await form.type('healthRecords:diseaseName', 'Migraine');
      await form.setDay('healthRecords:startDate', '05-03-2020');
      // An end on the same day as the start must be accepted.
      await form.setDay('healthRecords:endDate', '05-03-2020');
      return 'Migraine';
    },
    holds: /"startDate":"05-03-2020","endDate":"05-03-2020"/,
  },
  {
    name: 'a lab from the catalogue',
    tile: 'Menu:labs',
    list: 'Labs',
    path: '/api/lab/',
    async fillIn(form, word) {
      await form.choose('healthRecords:name', word('Blood', 'دم'));
      await form.choose('healthRecords:specimens', word('Serum', 'مصل'));
      await form.choose('healthRecords:name', word('Urine', 'بول'));
      // Serum belongs to Blood. Changing the name to Urine must clear it, or the record would pair
      // a name with another's specimen.
      assert.doesNotMatch(await form.box('healthRecords:specimens').innerText(), /Serum|مصل/);
      await form.choose('healthRecords:specimens', word('Morning', 'عينة الصباح'));
      return word('Urine', 'بول');
    },
    holds: /"labTypeSpecimen":\{"id":3.*"nameOther":null.*"dateRecorded":"01-01-2000"/,
  },
  {
    name: 'a lab of another kind',
    tile: 'Menu:labs',
    list: 'Labs',
    path: '/api/lab/',
    async fillIn(form, word) {
      await form.choose('healthRecords:name', word('Blood', 'دم'));
      await form.choose('healthRecords:specimens', word('Serum', 'مصل'));
      // After this the specimen chosen from the catalogue must be dropped: `holds` expects an
      // empty list of catalogue specimens and the typed names instead.
      await form.choose('healthRecords:name', word('Other', 'أخرى'));
      await form.type('healthRecords:otherLab', 'Sweat test');
      await form.type('healthRecords:specimens', 'Sweat');
      return 'Sweat test';
    },
    holds: /"patientLabTypeSpecimenDTO":\[\],"nameOther":"Sweat test","specimenTypeOther":"Sweat"/,
  },
  {
    name: 'a report',
    tile: 'Menu:medicalReports',
    list: 'Medical Reports',
    path: '/api/medicalReport/',
    async fillIn(form) {
      // The spaces at both ends must be trimmed, in the list's title and on the server.
      await form.type('healthRecords:issuedBy', ' Dr Farouk ');
      return 'Dr Farouk';
    },
    holds: /"issuedBy":"Dr Farouk"/,
  },
  {
    name: 'a procedure of another kind',
    tile: 'Menu:procedures',
    list: 'Procedures',
    path: '/api/procedure/',
    async fillIn(form, word) {
      await form.choose('healthRecords:name', word('Other', 'أخرى'));
      await form.type('healthRecords:otherProcedures', 'Root canal');
      await form.choose('healthRecords:type', word('Dental', 'أسنان'));
      await form.choose('healthRecords:pLocation', word('Clinic', 'مصحة'));
      return 'Root canal';
    },
    holds: /"nameOther":"Root canal","type":\{"id":3.*"location":\{"id":2/,
  },
  {
    name: 'a medication',
    tile: 'Menu:medication',
    list: 'Medication',
    path: '/api/medication/',
    async fillIn(form, word) {
      await form.type('healthRecords:nameMedication', 'Ibuprofen');
      await form.type('healthRecords:mStrength', '400 mg');
      await form.choose('healthRecords:mRoute', word('Oral', 'عن طريق الفم'));
      await form.choose('healthRecords:mfrequency', word('Twice', 'مرتين'));
      // An ongoing medication has no end, which `holds` checks as `"endDate":null`.
      await form.tick('healthRecords:onGoing');
      return 'Ibuprofen';
    },
    holds: /"route":\{"id":2.*"frequency":\{"id":2.*"endDate":null/,
  },
  {
    name: 'a generic record',
    tile: 'Menu:generic',
    list: 'GenericRecords',
    path: '/api/genericHealthRecord/',
    async fillIn(form) {
      await form.type('healthRecords:name', 'Sleep diary');
      await form.choose('healthRecords:appointmentID', '1005');
      return 'Sleep diary';
    },
    holds: /"appointment":\{"appointmentId":1005\}/,
  },
];

for (const { name, tile, list, path, fillIn, holds } of KINDS) {
  journey(`a patient adds, changes and deletes ${name}`, async ({ openPhone, api, language }) => {
    const phone = await openPhone({ as: patient });
    const form = new RecordForm(phone);
    await phone.tab('Screen:more').click();
    await phone.press('Menu:health');
    // Conditions take no files, so the steps that attach and remove files are skipped for them.
    const hasFiles = list !== 'Conditions';
    const stored = () => api<{ imageUrl?: string; fileUrl?: string }[]>(patient, 'GET', path);
    // The records there from the start. They must be unchanged after adding and editing, and be
    // all that is left after deleting.
    const before = await stored();
    await phone.press(tile);
    await phone.press('AppointmentDetails:add');
    await form.save();
    await phone.see('settingsScreen:fixErrorFirst');
    // We press the first field while the toast still shows, since the toast must not lie over it.
    if (list === 'Medical Reports')
      await phone.text(phone.t('healthRecords:issuedBy')).click({ trial: true, timeout: 4000 });
    await phone.screenshot(`${name}-1-empty`);
    await phone.press('Generic:dismiss');

    const title = await fillIn(form, (en, ar) => ({ en, ar })[language]);
    await form.type('healthRecords:description', 'As it began');
    if (list === 'Labs') {
      // A lab needs a file. Saving without one must move the focus to the button for attaching,
      // though the other fields are filled in.
      await form.save();
      await phone.button(phone.t('healthRecords:attachFile')).and(phone.page.locator(':focus')).waitFor();
      await phone.press('Generic:dismiss');
    }
    // Two files have the same name. Removing one must leave the other.
    if (hasFiles) await form.attach(fileNamed('page.pdf', 'first'), fileNamed('page.pdf', 'second'));
    await phone.screenshot(`${name}-2-filled`);
    await form.save();
    await phone.see('healthRecords:dataAdded');
    await phone.press('Generic:dismiss');
    await form.button('healthRecords:edit', title).waitFor();
    await phone.screenshot(`${name}-3-list`);

    await form.button('healthRecords:edit', title).click();
    await form.type('healthRecords:description', 'As it ended');
    // Both files are called `page.pdf`. The one removed is the first, as the contents read below
    // show.
    if (hasFiles) await form.button('Generic:removeFile', 'page.pdf').click();
    if (list === 'Labs') await form.attach(fileNamed('later.pdf', 'third'));
    await phone.screenshot(`${name}-4-edit`);
    if (list === 'Medication') await checkPage(phone, 'a filled form');
    // The button that saves a change is labelled differently on the form of a report.
    await phone.press(list === 'Medical Reports' ? 'healthRecords:edit' : 'healthRecords:save');
    await phone.see('healthRecords:dataAdded');
    await phone.press('Generic:dismiss');

    // The server lists the newest record first, so what follows it must equal the list from
    // before.
    const [record, ...others] = await stored();
    assert.deepEqual(others, before);
    assert.match(JSON.stringify(record), holds);
    assert.match(JSON.stringify(record), /As it ended/);
    // Kinds keep their files under either `imageUrl` or `fileUrl`. A record with neither, such as
    // a condition, counts as having none.
    const files = JSON.parse(record!.imageUrl ?? record!.fileUrl ?? '[]') as StoredFile[];
    // Equal names can't tell which file is left, so the contents are fetched: `second` after the
    // removal, and `third` as well for a lab, which got another file during the edit.
    assert.deepEqual(
      await Promise.all(files.map(async ({ url }) => (await fetch(url)).text())),
      list === 'Labs' ? ['second', 'third'] : hasFiles ? ['second'] : [],
    );

    await form.button('healthRecords:delete', title).click();
    if (!hasFiles) await checkPage(phone, 'the delete question');
    await phone.press('healthRecords:yes');
    await phone.gone('healthRecords:areYouSure');
    // An empty page would also have no edit button. Waiting for a visible item makes sure that a
    // list is shown before we count.
    await phone.page.getByRole('listitem').filter({ visible: true }).first().waitFor();
    assert.equal(await form.button('healthRecords:edit', title).count(), 0);
    assert.deepEqual(await stored(), before);
  });
}

journey(
  'a doctor reads the records of the patient whose card was opened, and can change none',
  async ({ openPhone, language }) => {
    const phone = await openPhone({ as: demoAccounts.doctor, width: 360, height: 640 });
    await phone.open('Home', { screen: 'Appointments', initial: false });

    // Expects the doctor's list of appointments on the screen, and leaves the phone on the
    // patient's conditions. The name is matched in the language of the test.
    async function openConditionsOf(name: Record<typeof language, RegExp>) {
      const card = phone.page
        .getByRole('listitem')
        .filter({ hasText: name[language], visible: true })
        .first();
      await card.getByRole('button').first().click();
      await card.getByRole('button', { name: phone.t('appointmentCard:healthRecords') }).click();
      await phone.press('Menu:conditions');
    }

    await openConditionsOf({ en: /Amal/, ar: /أمل/ });
    await phone.text('Asthma').waitFor();
    await phone.screenshot('records-doctor');
    const changes = (['healthRecords:edit', 'healthRecords:delete', 'AppointmentDetails:add'] as const).map(
      phone.t,
    );
    // Labels are matched at the start of a button's name, since edit and delete buttons go on with
    // the record's title.
    assert.equal(await phone.button(new RegExp(`^(${changes.join('|')})`)).count(), 0);
    await phone.press('Generic:goBack');
    await phone.press('Generic:goBack');

    await phone.tab('AppointmentsScreen:upcoming').click();
    // One of the requests for the second patient's records is made to fail, at a time when the
    // first patient's have already been read on this phone.
    const held = await holdNext(phone.page, /medication\/patient/);
    await openConditionsOf({ en: /Yousef/, ar: /يوسف/ });
    await connectionLost(await held.request);
    await phone.see('Generic:error');
    // The first patient's records must not be left standing under the second patient's name.
    assert.equal(await phone.text('Asthma').count(), 0);
    await phone.press('Generic:refresh');
    await phone.text('High blood pressure').waitFor();
  },
);
