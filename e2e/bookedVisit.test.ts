import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import type { Dayjs } from 'dayjs';
import { CRITERIA } from '@/features/reviews/state/criteria';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import { demoAccounts, SMS_CODE } from '../backend/demoAccounts';
import { MINUTE } from '../backend/model/time';
import { fact, pressOnCard } from './support/appointmentPages';
import { CalendarPages, nowInLibya } from './support/CalendarPages';
import { CallWindow } from './support/CallWindow';
import { ChatPage } from './support/ChatPage';
import { choosePicker } from './support/choosePicker';
import { journey, type JourneyTools } from './support/journey';
import type { Phone } from './support/Phone';
import { pickDay } from './support/pickDay';
import { pressDay } from './support/pressDay';
import { RecordForm } from './support/RecordForm';
import { signIn } from './support/signInSteps';
import { skipTours } from './support/skipTours';
import { WalletPage } from './support/WalletPage';
import { Wizard } from './support/Wizard';

const nour = { phone: '+218915550123', password: 'a good password' };
/** A doctor with whom nobody else has booked. */
const salma = { ...demoAccounts.doctor, phone: '+218920000039' };
const seeds = {
  en: {
    neurology: 'Neurology',
    salma: 'Salma Werfalli',
    prescription: ['Ibuprofen 400 mg', 'Oral', 'Twice', 'a day', '14', 'days'],
  },
  ar: {
    neurology: 'طب الأعصاب',
    salma: 'سلمى الورفلي',
    prescription: ['إيبوبروفين', 'عن طريق الفم', 'مرتين', 'يوميًا', '١٤', 'أيام'],
  },
};

const hasStatus = (phone: Phone, status: TranslationKey) =>
  fact(phone, 'AppointmentDetails:appointmentStatus', phone.t(status));

/** Waits for this push, and answers its popup. The popups of earlier pushes come first, and are closed. */
async function hear(phone: Phone, news: TranslationKey, answer: 'open' | 'close') {
  const close = phone.button(phone.t('notificationsScr:close'));
  for (;;) {
    await close.waitFor();
    if (await phone.text(phone.t(news)).isVisible()) break;
    await close.click();
  }
  await phone.press(`notificationsScr:${answer}`);
}

async function publish(doctor: Phone, start: Dayjs) {
  const calendar = new CalendarPages(doctor);
  await doctor.press('Calendar:calendar');
  await doctor.onRoute('CalendarNavigator');
  await doctor.press('Calendar:calendar');
  await doctor.press('Calendar:addAvailability');
  await calendar.chooseDay(start);
  await calendar.chooseTime('Calendar:startTime', start.hour(), start.minute());
  await calendar.chooseTime('Calendar:endTime', start.hour() + 1);
  await calendar.choose('Calendar:fee', '50');
  await doctor.press('healthRecords:save');
  await doctor.see('Generic:success');
}

async function register(patient: Phone) {
  const { page, t } = patient;
  await patient.press('loginScreen:register');
  await patient.field(t('registerDetails:firstName')).fill('Nour');
  await patient.field(t('registerDetails:lastName')).fill('Shebani');
  await patient.field(t('settingsScreen:mobileNumber')).fill(nour.phone.replace('+218', '0'));
  await patient.field(t('registerScreen:password')).fill(nour.password);
  await patient.field(t('registerScreen:confirmPassword')).fill(nour.password);
  await patient.button(t('settingsScreen:dateOfBirth')).click();
  await pickDay(patient, '23-05-1994');
  await patient.press('Doctors:done');
  await page.getByRole('radio', { name: t('registerDetails:female') }).click();
  await patient.press('loginScreen:register');
  await patient.field(t('registerScreen:sixDigits')).fill(SMS_CODE);
  await patient.press('registerScreen:verifyCode');
  await patient.tab('Screen:home').waitFor();
}

async function topUp(patient: Phone, wallet: WalletPage) {
  await wallet.open();
  for (const [voucher, balance] of [
    ['50000000000001', '50.0'],
    ['50000000000002', '100.0'],
  ] as const) {
    await wallet.addCreditBy('iCash');
    await wallet.field('Wallet:voucher').fill(voucher);
    await wallet.topUp();
    await wallet.shows('Wallet:wallet', wallet.dinars(balance));
  }
}

async function book(patient: Phone, wizard: Wizard, start: Dayjs) {
  const { neurology, salma: name } = seeds[patient.language];
  await patient.tab('Screen:book').click();
  await patient.text(patient.t('BookAppointment:virtual')).click();
  await patient.text(neurology).click();
  await patient.button(`${patient.t('Screen:book')}, ${name}`).click();
  await wizard.toggleMode('video');
  await wizard.next();
  await patient.press('BookAppointment:findAnother');
  await pressDay(patient, start, 'AppointmentWizard:hasFreeTimes');
  await wizard.next();
  await wizard
    .choices()
    .filter({ hasText: start.format('hh:mm') })
    .click();
  await wizard.next();
  await wizard.describe('Headaches since May');

  const record = new RecordForm(patient);
  await patient.press('Menu:addHealth');
  await record.type('healthRecords:name', 'Headache diary');
  await record.type('healthRecords:description', 'Two a week');
  await record.attach('backend/art/scan.png');
  await record.save();
  await patient.button(patient.t('Menu:editGeneric')).waitFor();
  await wizard.toCheckout();
  await wizard.totalIs('50.0');
  await wizard.pay();
  await wizard.booked();
}

async function readRecordAndApprove(doctor: Phone) {
  await doctor.text('Two a week').waitFor();
  const file = doctor.page.waitForEvent('popup');
  await doctor.button(`${doctor.t('Generic:viewFile')} scan.png`).click();
  await (await file).locator('img').waitFor();
  await (await file).close();
  await doctor.press('AppointmentDetails:approve');
  await hasStatus(doctor, 'appointmentCard:approved');
}

/** In Arabic too, the chat shows people's names in Latin letters, as they typed them. */
async function chat(patient: Phone, doctor: Phone) {
  const [hers, his] = [new ChatPage(patient), new ChatPage(doctor)];
  for (const [phone, other] of [
    [patient, /Salma Werfalli/],
    [doctor, /Nour Shebani/],
  ] as const) {
    await phone.tab('Screen:home').click();
    await phone.press('Screen:myConversations');
    await phone.button(other).click();
  }
  await hers.say('Shall I lie down?');
  await his.rows('Shall I lie down?').waitFor();
  await his.say('No need to');
  await hers.rows('No need to').waitFor();
}

async function meet(patient: Phone, doctor: Phone) {
  await doctor.press('Generic:goBack');
  await doctor.tab('Screen:home').click();
  await doctor.joinButton().click();
  await hear(patient, 'notificationsScr:encounterStarted', 'open');
  await patient.joinButton().click();
  for (const phone of [patient, doctor]) {
    await new CallWindow(phone).sees(2);
    await new CallWindow(phone).hears();
  }
  await doctor.press('encounterScr:patientCard');
  await doctor.button(`${doctor.t('healthRecords:edit')}: ${doctor.t('patientCard:diagnosis')}`).click();
  await doctor.field(doctor.t('patientCard:diagnosis')).fill('Migraine');
  await doctor.press('patientCard:saveChanges');
  await doctor.see('AppointmentDetails:dataUpdateSuccess');
  await doctor.press('changePhone:ok');
  await doctor.press('notificationsScr:close');
  for (const phone of [patient, doctor]) {
    await phone.press('AppointmentsScreen:endCall');
    await phone.press('encounterScr:cancel');
  }
}

async function writeUp(doctor: Phone) {
  const { prescription } = seeds[doctor.language];
  await doctor.button(new RegExp(`^${doctor.t('AppointmentsScreen:myAppointment')}`)).click();
  await pressOnCard(doctor, 'Nour Shebani', 'appointmentCard:viewDetails');
  await doctor.press('Appoinments:prescription');
  await doctor.press('AppointmentDetails:addPrescription');
  for (const [place, name] of prescription.entries()) await choosePicker(doctor, place, name);
  await doctor.press('AppointmentDetails:add');
  await doctor.button(`${doctor.t('healthRecords:edit')}, ${prescription[0]}`).waitFor();
  await doctor.press('Generic:goBack');
  await doctor.press('encounterScr:Requisition');
  await doctor.button('Blood').click();
  await doctor.button('Count').click();
  await doctor.page.getByRole('checkbox', { name: 'ESR', exact: true }).click();
  await doctor.press('AppointmentDetails:add');
  await doctor.press('Doctors:done');
  await doctor.press('AppointmentDetails:conducted');
  await hear(doctor, 'notificationsScr:feePaidToDoctor', 'close');
  await hasStatus(doctor, 'appointmentCard:conducted');
}

async function review(patient: Phone) {
  await patient.press('OnboardingWizard:review');
  for (const { label } of CRITERIA) {
    const stars = patient.page.getByRole('radiogroup', { name: patient.t(label) });
    await stars.getByRole('radio', { name: `5 ${patient.t('rating:outOfFive')}` }).click();
  }
  await patient.press('encounterScr:submit');
  await patient.press('AppointmentsScreen:noThanks');
}

async function saveReport(patient: Phone) {
  await patient.press('profileScreen:appointments');
  await pressOnCard(patient, seeds[patient.language].salma, 'AppointmentDetails:visitReport');
  for (const text of ['Migraine', 'Ibuprofen 400 mg', 'ESR']) await patient.text(text).waitFor();
  const report = patient.page.waitForEvent('download');
  await patient.press('AppointmentDetails:download');
  await patient.see('AppointmentDetails:reportSaved');
  assert.equal(readFileSync(await (await report).path()).toString('hex', 0, 2), 'ffd8');
  await patient.press('Generic:goBack');
}

journey(
  'a newcomer registers, books a video visit, meets the doctor and saves the report',
  async ({ openPhone, backend, api }) => {
    const small: Parameters<JourneyTools['openPhone']>[0] = {
      media: ['camera', 'microphone'],
      width: 360,
      height: 640,
      textSize: 1.3,
    };
    const doctor = await openPhone(small);
    // The tour of the page with the times comes up just when a time has been chosen, and can take the next press.
    const patient = await openPhone({ ...small, stored: { SelectTimeOverlay: 'true' } });
    await skipTours(patient);
    const wallet = new WalletPage(patient, api, nour);
    // This start lies between the doctor's other hours, and no other slot shows the same time.
    const start = nowInLibya().add(1, 'day').startOf('day').hour(13).minute(30);

    await signIn(doctor, salma);
    await publish(doctor, start);
    await register(patient);
    await topUp(patient, wallet);
    await book(patient, new Wizard(patient, api, nour), start);

    await hear(doctor, 'notificationsScr:newReq', 'open');
    await readRecordAndApprove(doctor);
    await hear(patient, 'notificationsScr:appointmentAccepted', 'open');
    await hasStatus(patient, 'appointmentCard:approved');

    backend.passTime(start.diff(nowInLibya()) + MINUTE);
    for (const phone of [patient, doctor]) await hear(phone, 'notificationsScr:reminder', 'close');
    await chat(patient, doctor);
    await meet(patient, doctor);
    await writeUp(doctor);

    await hear(patient, 'notificationsScr:conducted', 'open');
    await review(patient);
    await saveReport(patient);
    await wallet.open();
    await wallet.shows('Wallet:wallet', wallet.dinars('50.0'));
    // The doctor gets the fee less the fifth that the service keeps.
    const earnings = new WalletPage(doctor, api, salma);
    await earnings.open();
    await earnings.shows('Wallet:wallet', earnings.dinars('40.0'));
  },
  { minutes: 6 },
);
