import assert from 'node:assert/strict';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import { doctors, toursSeen, Wizard, yousef } from './support/Wizard';

const amal = demoAccounts.patient;

journey(
  'a patient finds a doctor and books by video with promotional credit',
  async ({ openPhone, api, language }) => {
    const phone = await openPhone({ as: amal, stored: toursSeen });
    const wizard = new Wizard(phone, api, amal);
    const [speciality, field, doctor] =
      language === 'ar'
        ? ['الصحة النفسية', 'القلق والتوتر', 'هناء الغربي']
        : ['Mental Health', 'Anxiety and stress', 'Hana Gharbi'];
    // We look at a visit first. At the end the list of appointments must open, and not this visit again.
    await phone.open('Home', {
      screen: 'Appointments',
      params: { screen: 'AppointmentDetails', params: { appointmentId: 1004 } },
    });
    await phone.tab('Screen:book').click();
    await phone.text(phone.t('BookAppointment:virtual')).click();
    await phone.text(speciality).click();
    await phone.text(field).click();
    await phone.button(`${phone.t('Screen:book')}, ${field}`).click();
    await phone.button(`${phone.t('Screen:book')}, ${doctor}`).click();

    await phone.see('SelectModeScreen:selectMode');
    assert.ok(await phone.button(phone.t('AppointmentWizard:next')).isDisabled());
    await wizard.toggleMode('video');
    await phone.button(`${phone.t('AppointmentWizard:moreAbout')} ${phone.t('doctorFilter:video')}`).click();
    await phone.see('SelectModeScreen:videoInfo');
    await checkPage(phone, 'booking-mode');
    await wizard.next();
    await wizard.chooseQuickDate();
    await phone.see('loginScreen:SelectedTime');
    await checkPage(phone, 'booking-dates');

    // We book on the tenth of next month: whatever today's date is, all its slots lie ahead.
    await phone.press('BookAppointment:findAnother');
    await phone.press('AppointmentWizard:nextMonth');
    await wizard.choices().filter({ hasText: /^10$/ }).click();
    await phone.see('availabilities:selectedDate');
    await checkPage(phone, 'booking-calendar');
    await wizard.next();
    await phone.see('doctorProfile:morning');
    assert.ok(await phone.button(phone.t('AppointmentWizard:next')).isDisabled());
    await wizard.choices().filter({ hasText: '04:30' }).click();
    await checkPage(phone, 'booking-time');
    await wizard.next();
    await wizard.describe('I cannot sleep');
    await checkPage(phone, 'booking-details');

    // A stray press on the tab, Back and the phone's own back key lose nothing that was entered.
    await phone.tab('Screen:book').click();
    await wizard.back();
    await phone.page.evaluate('vireta.navigation.goBack()');
    await phone.see('availabilities:selectedDate');
    await wizard.next();
    await wizard.next();
    await wizard.next();
    await phone.text('I cannot sleep').waitFor();
    await phone.text(/^10-.*04:30.*05:00/).waitFor();
    await checkPage(phone, 'booking-summary');
    await phone.press('Wallet:proceedToPayment');
    await wizard.totalIs('73.0');
    await phone.see('AppointmentWizard:paidFromPromotion');
    await checkPage(phone, 'booking-checkout');
    await wizard.pay();
    await wizard.booked();
    await checkPage(phone, 'booking-booked');

    const { startTime, videoMode, chatOnly, appointmentType } = await wizard.theAppointment('I cannot sleep');
    assert.match(startTime ?? '', /^10-.* 14:30:00$/);
    assert.deepEqual([videoMode, chatOnly, appointmentType], [true, false, 2]);
    await wizard.assertBalances(120, 0);
    await phone.press('AppointmentsScreen:viewMyAppointments');
    await phone.onRoute('Appointments');
    await phone.tab('Screen:book').click();
    await phone.see('BookAppointment:virtual');
  },
);

journey('a patient books by messages only, and is then short of money', async ({ openPhone, api }) => {
  const phone = await openPhone({ as: yousef, stored: toursSeen });
  const wizard = new Wizard(phone, api, yousef);
  await wizard.open(doctors.for10);
  // The patient first wants video, and then messages only. The slot for the video must not be sent with the booking.
  await wizard.toggleMode('video');
  await wizard.next();
  await wizard.chooseQuickDate();
  await wizard.back();
  await wizard.toggleMode('video');
  await wizard.fillIn('chat', 'My son has a fever');
  await wizard.totalIs('48.5');
  await phone.see('AppointmentWizard:paidFromBoth');
  const sent = phone.page.waitForRequest(/patient\/add/);
  await wizard.pay();
  assert.equal((await sent).postDataJSON().availabilityId, null);
  await wizard.booked();
  assert.ok((await wizard.theAppointment('My son has a fever')).chatOnly);
  await wizard.assertBalances(2, 0);
  await phone.press('AppointmentsScreen:viewMyAppointments');
  await phone.onRoute('Appointments');

  await wizard.open(doctors.for5);
  await wizard.toggleMode('chat');
  await phone.see('BookAppointment:insufficientBalance');
  await phone.press('registerScreen:dismiss');
  await wizard.next();
  await wizard.describe('A second question');
  await wizard.toCheckout();
  await phone.see('BookAppointment:insufficientBalance');
  await phone.gone('AppointmentWizard:payNow');
  await checkPage(phone, 'booking-short');
});

journey(
  'a patient takes the tour in a browser at 200 %, and books a free doctor for nothing',
  async ({ openPhone, api }) => {
    const phone = await openPhone({
      as: yousef,
      stored: { ...toursSeen, AppointmentSelectModeOverlay: '', promo: '"WELCOME"' },
      width: 195,
      height: 422,
    });
    const wizard = new Wizard(phone, api, yousef);
    await wizard.open(doctors.free);
    await phone.text(/talk to your doctor through video call/).waitFor();
    await phone.screenshot('booking-11-tour');
    await phone.button('Skip').click();
    await wizard.fillIn('video', 'A rash');
    await wizard.totalIs('0.0');
    assert.ok(!(await wizard.code().isEditable()));
    // On so low a screen the buttons do not stay in view: the amounts above them need the room.
    await phone.text(phone.t('AppointmentsScreen:additionalfee')).scrollIntoViewIfNeeded();
    const payNow = await phone.button(phone.t('AppointmentWizard:payNow')).boundingBox();
    assert.ok(payNow!.y > 422 - payNow!.height);
    await wizard.pay();
    await wizard.booked();
    await wizard.assertBalances(8, 4);
    // A free visit uses up no code: the stored one is kept for a visit that costs something.
    assert.equal((await phone.stored()).promo, '"WELCOME"');
  },
  { languages: ['en'] },
);
