import assert from 'node:assert/strict';
import type { BookAppointmentData } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { ClinicWizard, mother, searchClinicsBy } from './support/ClinicWizard';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import { connectionLost, loseAnswer } from './support/loseAnswer';
import { fileNamed, RecordForm } from './support/RecordForm';
import { toursSeen, yousef } from './support/Wizard';

const amal = demoAccounts.patient;
const BOOK = /appointment\/patient\/add/;
const SLOTS = /filter=clinic/;
/** Tariq works at both clinics every day from 10:00, for $15 and $2 of commission. Zaytuna books by telephone only. */
const NAMES = {
  en: {
    speciality: 'Paediatrics',
    tariq: 'Tariq Obeidi',
    zahra: 'Zahrat Al Bahr Clinic',
    zaytuna: 'Zaytuna Clinic',
  },
  ar: { speciality: 'طب الأطفال', tariq: 'طارق العبيدي', zahra: 'مصحة زهرة البحر', zaytuna: 'مصحة الزيتونة' },
};

journey(
  'a patient books a clinic visit for her mother, online where the clinic allows it',
  async ({ openPhone, api, language }) => {
    const { speciality, tariq, zahra, zaytuna } = NAMES[language];
    const phone = await openPhone({ as: amal, stored: toursSeen });
    const wizard = new ClinicWizard(phone, api, amal);
    await searchClinicsBy(phone, 'speciality');
    await phone.text(speciality).click();
    await phone.text(zaytuna).waitFor();
    await phone.screenshot('visit-doctors');
    await wizard.start(tariq);
    await wizard.chooseQuickDate();
    assert.match(await wizard.choices(true).innerText(), /\d\d\/\d\d/);
    await checkPage(phone, 'visit-days');

    await wizard.chooseSlot('10:30', zaytuna);
    await phone.see('AppointmentsScreen:bookClinicMsg');
    await wizard.choices().click();
    await phone.text(/\+218210000005/).waitFor();
    await checkPage(phone, 'visit-call');
    await phone.press('Generic:goBack');
    await wizard.slot('10:30', zahra).click();
    assert.equal(await wizard.choices(true).count(), 1);
    await checkPage(phone, 'visit-time');
    await wizard.next();
    await checkPage(phone, 'visit-for-whom');

    await wizard.bookFor({ ...mother, phone: '12', age: '111' });
    await wizard.next();
    await phone.see('OnboardingWizard:invalidPhone');
    await phone.see('OnboardingWizard:invalidInput');
    await checkPage(phone, 'visit-relative');
    await wizard.relativesField('mobileNumber').fill(mother.phone);
    await wizard.relativesField('age').fill('٦٧');
    await wizard.next();
    await wizard.describe('Her knee');
    await wizard.next();
    await phone.text(`${mother.firstName} ${mother.lastName}`).waitFor();
    await checkPage(phone, 'visit-summary');
    await phone.press('Wallet:proceedToPayment');
    await wizard.totalIs('82.5');
    await phone.screenshot('visit-checkout');

    const sent = phone.page.waitForRequest(BOOK);
    await wizard.pay();
    await wizard.booked();
    await phone.page.getByRole('dialog').getByText(zahra).waitFor();
    await phone.screenshot('visit-booked');
    const { fee, clinic, messageMode, chatOnly }: BookAppointmentData = (await sent).postDataJSON();
    assert.deepEqual([fee, clinic, messageMode, chatOnly], [15, { id: 1 }, false, undefined]);
    const { startTime, patientMeta } = await wizard.theAppointment('Her knee');
    assert.match(startTime ?? '', / 08:30:00$/);
    assert.deepEqual(patientMeta, { ...mother, phone: '+218912345678', gender: 'F' });
    await wizard.assertBalances(103, 15);

    await phone.press('AppointmentsScreen:viewMyAppointments');
    await phone.onRoute('AppointmentDetails');
    await phone.text('Her knee').waitFor();
    await phone.press('Generic:goBack');
    await phone.onRoute('Appointments');
  },
);

journey(
  'a patient whose slot at a clinic is taken books another, once, though the answer is lost',
  async ({ openPhone, api }) => {
    const { tariq, zahra } = NAMES.en;
    const phone = await openPhone({ as: amal, stored: toursSeen });
    const wizard = new ClinicWizard(phone, api, amal);
    await searchClinicsBy(phone, 'doctor');
    await phone.field(phone.t('AppointmentsScreen:searchByDoctor')).fill(tariq);
    await wizard.start(tariq);
    await phone.press('BookAppointment:findAnother');
    await phone.press('AppointmentWizard:nextMonth');
    // In this calendar turning the month chooses no day.
    await phone.see('AppointmentsScreen:pleaseSelecttheDate');
    await wizard.choices().filter({ hasText: /^10$/ }).click();
    await phone.screenshot('visit-calendar');
    await wizard.chooseSlot('11:00', zahra);
    // The patient fills in her mother, and then books for herself. Her mother must not be sent with the booking.
    await wizard.bookFor(mother);
    await phone.page.getByRole('radio', { name: 'For Myself' }).click();
    await wizard.next();
    await wizard.describe('A rash');
    await phone.press('Menu:addHealth');
    const record = new RecordForm(phone);
    await record.type('healthRecords:name', 'My arm');
    await record.type('healthRecords:description', 'Red since Monday');
    await record.attach(fileNamed('arm.pdf'));
    await record.save();
    await phone.press('Generic:dismiss');
    await wizard.toCheckout();

    const held = await holdNext(phone.page, BOOK);
    await wizard.pay();
    const ours = await held.request;
    const { pathname, search } = new URL(ours.request().url());
    const theirs = { ...ours.request().postDataJSON(), problemDetails: 'Faster' };
    await api({ phone: '+218910000005', password: 'patient-demo' }, 'POST', pathname + search, theirs);
    await ours.continue();
    await phone.see('Calendar:errors:slotNotAvailableMessage');
    await phone.see('doctorProfile:selectTimeMsg');
    assert.equal(await wizard.slot('11:00', zahra).count(), 0);

    await wizard.slot('11:30', zahra).click();
    await wizard.next();
    await wizard.next();
    await wizard.toCheckout();
    await loseAnswer(phone, BOOK);
    await phone.button(phone.t('AppointmentWizard:payNow')).dblclick();
    await wizard.booked();
    const { patientMeta, startTime } = await wizard.theAppointment('A rash');
    assert.deepEqual([patientMeta, startTime?.slice(0, 2), startTime?.slice(-8)], [null, '10', '09:30:00']);
    await wizard.assertBalances(103, 15);
    await phone.press('AppointmentsScreen:viewMyAppointments');
    await phone.text(/My arm|arm\.pdf/).waitFor();
  },
  { languages: ['en'] },
);

journey(
  'a patient short of credit books one of the next days with a code, though the calendar fails',
  async ({ openPhone, api }) => {
    const { tariq, zahra } = NAMES.ar;
    const phone = await openPhone({ as: yousef, stored: toursSeen, width: 360, height: 640 });
    const wizard = new ClinicWizard(phone, api, yousef);
    await phone.page.route(SLOTS, connectionLost);
    await searchClinicsBy(phone, 'doctor');
    await phone.field(phone.t('AppointmentsScreen:searchByDoctor')).fill(tariq);
    await wizard.start(tariq);
    await phone.press('BookAppointment:findAnother');
    await phone.see('Generic:error');
    await wizard.back();
    await wizard.chooseQuickDate();
    await wizard.chooseSlot('10:00', zahra);
    await phone.press('registerScreen:dismiss');
    await wizard.finish('سعال');
    await phone.button(phone.t('Menu:addCredit')).waitFor();
    await phone.gone('AppointmentWizard:payNow');

    await wizard.applyCode('WELCOME', 'promoCode:success');
    await wizard.pay();
    await wizard.booked();
    await wizard.assertBalances(0, 0);
  },
  { languages: ['ar'] },
);
