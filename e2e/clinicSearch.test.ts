import assert from 'node:assert/strict';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { pressButtonOf, searchClinicsBy } from './support/ClinicWizard';
import { doctorCard as card, doctorCards as cards, scrollUntil } from './support/doctorSearch';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import { serverDown } from './support/loseAnswer';
import type { Phone } from './support/Phone';
import { toursSeen } from './support/Wizard';

const CLINICS = /clinic\/all\/paginated/;
const DOCTORS = /clinic\/doctors\/all\/paginated/;
const NAMES = {
  en: {
    zahra: 'Zahrat Al Bahr Clinic',
    wadi: 'Wadi Clinic',
    tariq: 'Tariq Obeidi',
    all: 'All locations',
    tripoli: 'Tripoli',
    sabha: 'Sabha',
  },
  ar: {
    zahra: 'مصحة زهرة البحر',
    wadi: 'مصحة الوادي',
    tariq: 'طارق العبيدي',
    all: 'جميع المواقع',
    tripoli: 'طرابلس',
    sabha: 'سبها',
  },
};

async function listHas(phone: Phone, count: number) {
  await cards(phone)
    .nth(count - 1)
    .waitFor();
  await cards(phone).nth(count).waitFor({ state: 'hidden' });
}

async function chooseCity(phone: Phone, shown: string, city: string) {
  await phone.button(new RegExp(shown)).click();
  await phone.page.getByRole('dialog').getByText(city, { exact: true }).click();
}

journey(
  'a patient finds a clinic, reads its profile and sees its doctors',
  async ({ openPhone, language }) => {
    const { zahra, wadi, tariq, all, tripoli, sabha } = NAMES[language];
    const phone = await openPhone({ as: demoAccounts.patient, stored: toursSeen });
    const map = phone.page.getByRole('img', { name: phone.t('AppointmentsScreen:location') });
    await searchClinicsBy(phone, 'clinic');

    // This clinic has no position, so there is no map. Back from its profile, the list is where it was.
    await pressButtonOf(phone, 'AppointmentsScreen:viewDetails', wadi);
    await phone.see('AppointmentDetails:workHours');
    assert.equal(await map.count(), 0);
    await phone.press('Generic:goBack');
    assert.ok((await card(phone, wadi).boundingBox())!.y < phone.page.viewportSize()!.height);

    await chooseCity(phone, all, tripoli);
    await listHas(phone, 2);
    await checkPage(phone, 'clinics');

    await phone.press('doctorFilter:filters');
    await chooseCity(phone, tripoli, sabha);
    await checkPage(phone, 'clinics-filter');
    await phone.press('AppointmentDetails:cancel');
    await phone.button(new RegExp(tripoli)).waitFor();

    await pressButtonOf(phone, 'AppointmentsScreen:viewDetails', zahra);
    await phone.text(/^8:00 \S+ - 8:00 \S+$/).waitFor();
    await phone.text(/Friday|الجمعة/).waitFor({ state: 'hidden' });
    await checkPage(phone, 'clinic-profile');
    await map.scrollIntoViewIfNeeded();
    await phone.screenshot('clinic-map');
    await phone.page.evaluate('vireta.navigation.goBack()');

    await pressButtonOf(phone, 'AppointmentsScreen:ViewDoctors', zahra);
    await listHas(phone, 4);
    await card(phone, tariq)
      .getByText(`82.5 ${phone.t('Wallet:lyd')}`)
      .waitFor();
    await checkPage(phone, 'clinic-doctors');
    await phone.press('doctorFilter:filters');
    await phone.page.getByRole('checkbox', { name: /^4 / }).click();
    await phone.press('doctorFilter:apply');
    await listHas(phone, 2);
    await phone.press('Generic:goBack');
    await pressButtonOf(phone, 'AppointmentsScreen:ViewDoctors', zahra);
    await listHas(phone, 4);
    await phone.press('Generic:goBack');

    await phone.field(phone.t('AppointmentsScreen:searchByClinic')).fill(wadi);
    await phone.see('Doctors:noClinicAvailable');
    await phone.screenshot('clinics-none');
    await chooseCity(phone, tripoli, all);
    await card(phone, wadi).waitFor();
    await listHas(phone, 1);

    // The filter is open and holds nothing that could be lost. So the
    // tab's own button leads back to the first page, as everywhere.
    await phone.press('doctorFilter:filters');
    await phone.tab('Screen:book').click();
    await phone.text(phone.t('BookAppointment:virtual')).waitFor();
  },
  { wholeAnswers: true },
);

journey(
  'a patient sees only the clinic doctors last asked for, despite failures and late answers',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: demoAccounts.patient, stored: toursSeen });
    const { page } = phone;
    const queries: string[] = [];
    page.on('request', (sent) => void (DOCTORS.test(sent.url()) && queries.push(new URL(sent.url()).search)));
    await page.route(DOCTORS, serverDown, { times: 1 });
    await searchClinicsBy(phone, 'doctor');
    await phone.see('Generic:error');
    await phone.screenshot('clinic-doctors-failed');

    const late = await holdNext(page, DOCTORS);
    await phone.press('Generic:refresh');
    const lateRequest = await late.request;
    await phone.screenshot('clinic-doctors-loading');
    await chooseCity(phone, 'All locations', 'Zawiya');
    await cards(phone).first().getByText('Zawiya').waitFor();
    await lateRequest.continue();

    // A choice that was ticked but not applied must not count for the list's next page, nor scroll the list.
    const list = page.getByRole('list').filter({ visible: true });
    const scrolled = () => list.evaluate(({ scrollTop }) => scrollTop);
    await list.evaluate((element) => (element.scrollTop = 300));
    for (const leave of [
      () => phone.press('AppointmentDetails:cancel'),
      () => page.evaluate('vireta.navigation.goBack()'),
    ]) {
      await phone.press('doctorFilter:filters');
      await page.getByRole('radio', { name: 'Female' }).click();
      await leave();
      await list.waitFor();
      assert.equal(await scrolled(), 300);
    }
    await scrollUntil(phone, () => queries.length > 3);
    const inZawiya = '?isClinicDoctorAvailable=true&clinicLocation=Zawiya';
    assert.deepEqual(queries.slice(0, 4), [
      '?pageNumber=0',
      '?pageNumber=0',
      inZawiya,
      `${inZawiya}&pageNumber=1`,
    ]);
    assert.equal(await cards(phone).filter({ hasNotText: 'Zawiya' }).count(), 0);
  },
  { languages: ['en'], extraDoctors: 60 },
);

journey(
  'a guest reads about clinics and doctors with almost empty records, and must sign in to book',
  async ({ openPhone, language }) => {
    const phone = await openPhone({ stored: toursSeen });
    const pageOf = (...content: object[]) => ({ json: { content, number: 0, last: true } });
    const noNonsense = async () => assert.equal(await phone.text(/null|undefined|NaN/).count(), 0);
    await phone.page.route(CLINICS, (route) => route.fulfill(pageOf({ id: 1, name: 'Bare', meta: null })));
    await phone.page.route(DOCTORS, (route) => route.fulfill(pageOf({ id: 1, specialities: null })), {
      times: 1,
    });
    await searchClinicsBy(phone, 'clinic');
    await pressButtonOf(phone, 'AppointmentsScreen:viewDetails', 'Bare');
    await phone.see('Menu:share');
    await phone.gone('AppointmentDetails:CallNow');
    await noNonsense();
    await phone.press('Generic:goBack');
    await pressButtonOf(phone, 'AppointmentsScreen:ViewDoctors', 'Bare');
    await phone.see('Availabilities:availabilities');
    assert.ok(await phone.button(new RegExp(`^${phone.t('Screen:book')},`)).isDisabled());
    await noNonsense();

    await phone.press('Generic:goBack');
    await pressButtonOf(phone, 'AppointmentsScreen:ViewDoctors', 'Bare');
    await pressButtonOf(phone, 'Screen:book', NAMES[language].tariq);
    await phone.onRoute('Landing');
  },
);
