import assert from 'node:assert/strict';
import { setTimeout as pause } from 'node:timers/promises';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { DoctorProfile } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { specialities } from '../backend/seeds/specialities';
import { checkPage } from './support/checkPage';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import { connectionLost, loseAnswer, refusedInJargon } from './support/loseAnswer';
import type { Phone } from './support/Phone';
import { pickPicture } from './support/pickPicture';
import { underEachFault } from './support/underEachFault';

const { patient, doctor } = demoAccounts;
const PROFILE = '/api/doctor/fullProfile';
const SAVE = 'healthRecords:save';

const year = (phone: Phone) => phone.field(phone.t('doctorCard:years'));
const update = (phone: Phone, name: string) =>
  phone.button(`${phone.t('AppointmentDetails:update')} ${name}`);
const remove = (phone: Phone, name: string) =>
  phone.button(`${phone.t('calenderAvailability:delete')} ${name}`);
const add = (phone: Phone) => phone.press('AppointmentDetails:add');

async function openList(phone: Phone, entry: TranslationKey) {
  await phone.open('ProfessionalProfile');
  await phone.press(entry);
}

journey(
  'a doctor adds, changes and deletes specialities within the rules',
  async ({ openPhone, api, language }) => {
    const named = (id: number) => specialities.find((speciality) => speciality.id === id)!.name[language];
    const [general, cardiology, paediatrics, rhythm, newborns] = [
      named(1),
      named(3),
      named(4),
      named(303),
      named(401),
    ];
    const phone = await openPhone({ as: doctor });
    const picker = () => phone.button(new RegExp(`^${phone.t('registerScreen:speciality')}`));
    async function choose(name: string) {
      await picker().click();
      await phone.button(name).click();
    }
    async function refuses(message: TranslationKey, bound: number) {
      await phone.text(`${phone.t(message)} ${bound}`).waitFor();
      assert.ok(await phone.button(phone.t(SAVE)).isDisabled());
    }

    await openList(phone, 'professionalProfile:primarySpecialities');
    await remove(phone, cardiology).click();
    await phone.see('professionalProfile:requestDeniedForDeletingPrimarySpeciality');
    await update(phone, cardiology).click();
    await year(phone).fill('2013');
    await refuses('professionalProfile:yearValidate', 2012);
    await year(phone).fill('2009');
    await underEachFault(phone, /doctor\/update/, () => phone.press(SAVE), 'Generic:error', refusedInJargon);
    await phone.press(SAVE);
    await phone.see('Generic:success');
    await phone.text('2009').waitFor();

    await phone.page.route(/getall/, (route) => route.fulfill({ json: [] }), { times: 1 });
    await add(phone);
    await phone.see('Generic:error');
    await phone.screenshot('add-primary-failed');
    await phone.press('Generic:refresh');
    await picker().click();
    await phone.button(paediatrics).waitFor();
    for (const name of [cardiology, rhythm]) assert.equal(await phone.button(name).count(), 0);
    await phone.button(paediatrics).click();
    await year(phone).fill('2018');
    await loseAnswer(phone, /doctor\/add/);
    await phone.press(SAVE);
    await remove(phone, paediatrics).waitFor();
    await checkPage(phone, 'primaries');

    await openList(phone, 'professionalProfile:secondarySpeciality');
    await add(phone);
    await choose(rhythm);
    await year(phone).fill('2010');
    await choose(newborns);
    await refuses('professionalProfile:secondaryUpdate', 2018);
    await checkPage(phone, 'add-sub-error');
    await choose(rhythm);
    await year(phone).fill('2100');
    await phone.text(/ 2009 .*\d{4}$/).waitFor();
    await year(phone).fill('2010');
    await phone.press(SAVE);
    await update(phone, rhythm).click();
    await year(phone).fill('2008');
    await refuses('professionalProfile:secondaryUpdate', 2009);
    await year(phone).fill('2011');
    await phone.press(SAVE);
    await phone.text('2011').waitFor();

    const other = await openPhone({ as: patient });
    await other.open('ViewDoctorProfile', { doctorId: 21 });
    await other.text(new RegExp(rhythm)).waitFor();

    await underEachFault(phone, /doctor\/delete/, () => remove(phone, rhythm).click());
    // The next row moves up under the finger. The second tap of a double tap must not delete that one too.
    const { x, y } = (await remove(phone, named(301)).boundingBox())!;
    await remove(phone, named(301)).click();
    await pause(250);
    await phone.page.mouse.click(x + 20, y + 20);
    for (const name of [rhythm, named(302)]) {
      await remove(phone, name).click();
      await remove(phone, name).waitFor({ state: 'hidden' });
    }
    await phone.button(phone.t('professionalProfile:AddSecondarySpeciality')).waitFor();
    await phone.screenshot('subs-empty');

    await openList(phone, 'professionalProfile:primarySpecialities');
    const held = await holdNext(phone.page, /doctor\/delete/);
    for (const name of [general, cardiology, paediatrics]) await remove(phone, name).click();
    await phone.screenshot('primaries-deleting');
    await (await held.request).continue();
    await phone.see('professionalProfile:onePrimarySpecialityIsMust');
    const left = (await api<DoctorProfile>(doctor, 'GET', PROFILE)).specialities;
    assert.deepEqual(
      left?.map(({ specialityId, years }) => [specialityId, years]),
      [[4, 2018]],
    );
  },
);

journey(
  'a doctor adds one certificate through every failure, changes it and deletes it',
  async ({ openPhone, api }) => {
    const added = async () => (await api<DoctorProfile>(doctor, 'GET', PROFILE)).certifications!.slice(1);
    const phone = await openPhone({ as: doctor });
    const title = phone.field(phone.t('professionalProfile:titleCertification'));
    async function attach(source: 'gallery' | 'camera') {
      await phone.press('healthRecords:attachFile');
      await pickPicture(phone, source);
      await phone.screenshot('certificate-dialog');
      await phone.press('settingsScreen:upload');
    }

    await openList(phone, 'professionalProfile:certifications');
    await add(phone);
    await title.fill('  ');
    await year(phone).pressSequentially('20a19');
    await attach('gallery');
    await phone.press('healthRecords:attachFile');
    await phone.see('professionalProfile:errorFile');
    await phone.press(SAVE);
    await phone.see('OnboardingWizard:required');
    await checkPage(phone, 'certificate-error');

    await title.fill('Diploma ');
    await loseAnswer(phone, /certification\/doctor\/add/);
    await phone.page.route(/\/files\//, connectionLost, { times: 1 });
    await phone.press(SAVE);
    await phone.see('professionalProfile:pictureNotSaved');
    await phone.screenshot('certificate-picture-failed');
    await phone.press(SAVE);
    await phone.see('Generic:success');
    const [made, twin] = await added();
    assert.deepEqual([made?.title, made?.year, twin], ['Diploma', 2019, undefined]);
    await checkPage(phone, 'certificates');

    const viewer = phone.page.context().waitForEvent('page');
    await phone.button(`${phone.t('Calendar:view')} Diploma`).click();
    await (await viewer).waitForURL(made!.uploadLocation!);
    await (await viewer).close();

    await update(phone, 'Diploma').click();
    await title.fill('Fellowship');
    await phone.press('professionalProfile:removePicture');
    await phone.press(SAVE);
    await phone.see('OnboardingWizard:required');
    await attach('camera');
    const sent = phone.page.waitForRequest(/certification\/doctor\/update/);
    await phone.press(SAVE);
    assert.deepEqual((await sent).postDataJSON(), { ...made, title: 'Fellowship' });
    await remove(phone, 'Fellowship').waitFor();
    assert.notEqual((await added())[0]?.uploadLocation, made?.uploadLocation);

    const other = await openPhone({ as: patient });
    await other.open('ViewDoctorProfile', { doctorId: 21 });
    await other.text('Fellowship').waitFor();

    await underEachFault(
      phone,
      /certification\/delete/,
      () => remove(phone, 'Fellowship').click(),
      'Generic:error',
      refusedInJargon,
    );
    await remove(phone, 'Fellowship').click();
    await remove(phone, 'Fellowship').waitFor({ state: 'hidden' });
    assert.deepEqual(await added(), []);
  },
);
