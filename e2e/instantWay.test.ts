/*
 * Follows patients from the list of specialities through the booking wizard into a doctor's
 * instant room, and along the ways this can go wrong: a changed fee, a closed room, a used code,
 * too little credit, failed or empty lists. The helpers drive the way in, while a listener in the
 * page records the parameters with which a waiting room opens. That record shows whether a booking
 * happened, and how often. Intercepted requests and a doctor driven through the API create the
 * awkward moments.
 */
import assert from 'node:assert/strict';
import type { InstantPusherData } from '@/foundation/routes';
import type { InstantDoctor } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { doctorCard, doctorCards } from './support/doctorSearch';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import { connectionLost } from './support/loseAnswer';
import type { Phone } from './support/Phone';
import { roomDoctor } from './support/roomDoctor';
import { doctors, toursSeen, Wizard, yousef } from './support/Wizard';

const amal = demoAccounts.patient;
/**
 * COUNTS matches the request behind the page of specialities, DOCTORS the one behind the list of
 * doctors. The checkout sends the latter again before it books, to look at the price once more.
 */
const COUNTS = /instantAppointment\/getSpecialty/;
const DOCTORS = /instantAppointment\/getDoctors/;

/** The two rooms that are open from the start: Leila's is free, Hana's costs 15 dollars. */
const seeds = {
  en: {
    dermatology: 'Dermatology',
    typed: ' derma',
    leila: 'Leila Chebbi',
    mental: 'Mental Health',
    hana: 'Hana Gharbi',
    noNewPatients: 'This doctor takes no new patients now.',
  },
  ar: {
    dermatology: 'الأمراض الجلدية',
    typed: 'الامراض  الجلديه',
    leila: 'ليلى الشابي',
    mental: 'الصحة النفسية',
    hana: 'هناء الغربي',
    noNewPatients: 'لا يستقبل هذا الطبيب مرضى جددًا الآن.',
  },
};

/**
 * The button's accessible name includes the doctor's name, which picks the right card when several
 * doctors are online.
 */
const join = (phone: Phone, name: string) => phone.button(`${phone.t('doctorCard:join')}, ${name}`);

/** Goes from the specialities that have a doctor online to the booking with one of these doctors. */
async function choose(phone: Phone, speciality: string, doctor: string) {
  // With `initial: false` the navigator keeps its first screen beneath this one, so there is a
  // page to go back to.
  await phone.open('BookAppointment', { screen: 'SpecialitiesInstant', initial: false });
  await phone.text(speciality).click();
  await join(phone, doctor).click();
}

/** Collects the parameters of each waiting room that is opened from now on. */
async function entries({ page }: Phone) {
  // The state event can fire several times for one page, so each route key counts once. The first
  // time, push returns the new length, say 1, and `??=` stores it as a property of the array under
  // that key. Later events find the 1 and do not push again. A page opened anew has another key
  // and adds another entry. A reload of the page would lose the record.
  await page.evaluate(`{
    globalThis.entered = [];
    vireta.navigation.addListener('state', () => {
      const { name, key, params } = vireta.navigation.getCurrentRoute();
      if (name === 'StartInstantAppointment') entered[key] ??= entered.push(params.pusherData);
    });
  }`);
  // The spread copies the indexed entries and leaves out the route keys stored on the same array.
  return () => page.evaluate<InstantPusherData[]>('[...entered]');
}

// Amal has a stored promo code here but picks a free doctor, so the code must play no part in the
// booking.
journey(
  'a patient finds a doctor who is online, and enters the room',
  async ({ openPhone, api, language }) => {
    const phone = await openPhone({ as: amal, stored: { ...toursSeen, promo: '"WELCOME"' } });
    const wizard = new Wizard(phone, api, amal);
    const entered = await entries(phone);
    const { dermatology, typed, leila, mental } = seeds[language];
    const codes: string[] = [];
    // Listens from before the first tap, so that a check of the code at any step of this journey
    // would be caught.
    phone.page.on(
      'request',
      (request) => /completeValidation/.test(request.url()) && codes.push(request.url()),
    );

    await phone.tab('Screen:book').click();
    await phone.see('BookAppointment:seeDoctors');
    await checkPage(phone, 'instant-options');
    // The hold must be in place before the tap that sends the request. The promise comes inside an
    // object, so this await sets up the hold without waiting for the request itself.
    const { request } = await holdNext(phone.page, /getSpecialty/);
    await phone.text(phone.t('BookAppointment:seeDoctors')).click();
    const specialities = await request;
    const steps = phone.page.getByRole('progressbar', { name: phone.t('AppointmentWizard:progress') });
    // Measured while the list is still held back, and compared below once the list is in view.
    const before = await steps.boundingBox();
    await specialities.continue();
    await phone.text(mental).waitFor();
    assert.deepEqual(await steps.boundingBox(), before, 'the page does not jump when its list comes');
    await checkPage(phone, 'instant-specialities');
    // The typed text differs from the name on purpose of the search: ' derma' has a leading space
    // and a small letter, and the Arabic has a double space and simpler forms of some letters. It
    // must find the speciality all the same.
    await phone.field(phone.t('BookAppointment:searchSpeciality')).fill(typed);
    await phone.text(mental).waitFor({ state: 'hidden' });
    await phone.text(dermatology).click();

    await doctorCard(phone, leila).getByText(phone.t('doctorProfile:free')).waitFor();
    await checkPage(phone, 'instant-doctors');
    await phone.button(phone.t('doctorFilter:filters')).click();
    // Names match by substring and without regard to case unless `exact` is set, so 'Male' would
    // also find 'Female'.
    const male = phone.page.getByRole('radio', { name: phone.t('RegReview:male'), exact: true });
    // In Arabic the back end leaves out the doctors' gender, as a server may. Then the filter does not offer it.
    const isGenderKnown = language === 'en';
    if (isGenderKnown) await male.click();
    else assert.equal(await male.count(), 0);
    await checkPage(phone, 'instant-filter');
    await phone.press('doctorFilter:showResults');
    // Both languages need an empty result here. In English the filter for men shuts out Leila; in
    // Arabic a search for '?' does it. Clearing everything must then bring her back in either
    // case.
    if (!isGenderKnown) await phone.field(phone.t('AppointmentsScreen:searchByDoctor')).fill('?');
    await phone.see('Doctors:noDoctorAvailable');
    await phone.press('doctorProfile:clearAll');
    await join(phone, leila).click();

    await phone.see('SelectModeScreen:modeLine');
    await checkPage(phone, 'instant-mode');
    await wizard.next();
    // A description is required: the button stays disabled until the next line gives one.
    assert.ok(await phone.button(phone.t('AppointmentWizard:next')).isDisabled());
    await wizard.describe('A rash ');
    await checkPage(phone, 'instant-details');
    await wizard.next();
    await checkPage(phone, 'instant-summary');
    await phone.press('AppointmentDetails:consultDoctor');
    await phone.onRoute('StartInstantAppointment');
    // Compares the whole list, so a second entry would fail as well. The space after 'A rash '
    // arrives untrimmed, and the stored code is not sent.
    assert.deepEqual(await entered(), [
      {
        channel_name: 'presence-24',
        problemDes: 'A rash ',
        initialStatus: 'pending',
        isNewAppointment: true,
        isPromo: 0,
        promoMeta: '{"promoCode":null,"platform":2}',
      },
    ]);
    // A free visit has nothing to take off, so the app never asked the server about the stored
    // code.
    assert.deepEqual(codes, []);
  },
);

journey('a patient pays once for an instant visit, with a code', async ({ openPhone, api, language }) => {
  const phone = await openPhone({ as: amal, stored: toursSeen });
  const wizard = new Wizard(phone, api, amal);
  const entered = await entries(phone);
  const { mental, hana } = seeds[language];
  await choose(phone, mental, hana);
  await wizard.next();
  await wizard.describe('I cannot sleep');
  await wizard.toCheckout();
  await wizard.totalIs('73.0');
  await wizard.applyCode('WELCOME', 'promoCode:success');
  await wizard.totalIs('48.5');
  await checkPage(phone, 'instant-checkout');

  // The patient leaves the checkout before the price has been checked again. So nothing is booked, and the app says so.
  const slow = await holdNext(phone.page, DOCTORS);
  // The hold was set after the checkout had loaded, so it catches the look at the price that
  // paying triggers. We wait until that request is out before we leave the page; otherwise the
  // patient might be gone before the payment had begun.
  await wizard.pay();
  const lastLook = await slow.request;
  await phone.tab('Screen:home').click();
  await lastLook.continue();
  await phone.see('AppointmentWizard:notBooked');
  await phone.tab('Screen:book').click();
  assert.deepEqual(await entered(), []);

  // The checkout is still there behind the tab, with its code. The double click must book once, so
  // `more` has to be empty.
  await phone.button(phone.t('AppointmentWizard:payNow')).dblclick();
  await phone.onRoute('StartInstantAppointment');
  const [first, ...more] = await entered();
  assert.deepEqual([first!.isPromo, first!.promoMeta, more], [1, '{"promoCode":"WELCOME","platform":2}', []]);
});

journey('a patient short of credit for an instant visit can top up', async ({ openPhone, api, language }) => {
  const phone = await openPhone({ as: yousef, stored: toursSeen, width: 360, height: 640 });
  const wizard = new Wizard(phone, api, yousef);
  const { mental, hana } = seeds[language];
  await choose(phone, mental, hana);
  // The warning comes as soon as the doctor is chosen, but it does not block the wizard. At the
  // checkout the button to pay is missing, and one to add credit takes its place.
  await phone.see('BookAppointment:insufficientBalance');
  await phone.press('registerScreen:dismiss');
  await wizard.next();
  await wizard.describe('I cannot sleep');
  await wizard.toCheckout();
  await phone.gone('AppointmentWizard:payNow');
  await checkPage(phone, 'instant-short');
  await phone.press('Menu:addCredit');
  await phone.see('Wallet:chargeWallet');
});

journey('a patient pays no other instant fee than the one shown', async ({ openPhone, api, language }) => {
  const phone = await openPhone({
    as: amal,
    stored: { ...toursSeen, promo: '"WELCOME"' },
    width: 360,
    height: 640,
  });
  const wizard = new Wizard(phone, api, amal);
  const leila = roomDoctor(api, 24);
  const online = await api<InstantDoctor[]>(amal, 'GET', '/api/instantAppointment/getDoctors');
  // This copy of the doctor still says that the room is free. The wizard gets it as a parameter,
  // so it starts from a fee that is about to be out of date.
  const doctorSelected = online.find(({ doctorDTO }) => doctorDTO.id === 24);
  await phone.open('BookInstantAppointment', { doctorSelected });
  await wizard.next();
  await wizard.describe('A rash');
  await wizard.next();
  await phone.see('AppointmentDetails:consultDoctor');
  // The summary must be in view first, so that the patient has been shown a free visit. The room
  // then opens again for 20, and her tap must lead to a notice and a total of 97.0, not to a
  // booking.
  await leila.close();
  await leila.open(20);
  await phone.press('AppointmentDetails:consultDoctor');
  await phone.see('AppointmentWizard:feeChanged');
  await phone.press('Wallet:proceedToPayment');
  await wizard.totalIs('97.0');

  // The reason for a refusal stays in view. The message that the code is good must not come up over it.
  await wizard.applyCode('WELCOME', 'promoCode:success');
  await leila.close();
  await wizard.pay();
  const reason = phone.page.getByTestId('toast').getByText(seeds[language].noNewPatients);
  await reason.waitFor();
  await leila.open(0);
  await reason.waitFor();
  // The room is now free, while the checkout still shows a price. This tap therefore does not book
  // either: it leads back to the button for a free visit, which the patient has to press herself.
  await wizard.pay();
  await phone.press('AppointmentDetails:consultDoctor');
  await phone.see('DoctorInstantScreen:leaveRoom');
  // The visit was free in the end, so the code was not spent and stays stored.
  assert.equal((await phone.stored()).promo, '"WELCOME"');
});

journey(
  'a patient retries a failed list of instant rooms, and can book online if it is empty',
  async ({ openPhone, language }) => {
    const phone = await openPhone({ as: amal, stored: toursSeen });
    const { page } = phone;
    const { mental, hana } = seeds[language];
    // With `times: 1` the first request fails and the next one gets through, so one press on
    // refresh is enough to recover. The same goes for the list of doctors.
    await page.route(COUNTS, connectionLost, { times: 1 });
    await page.route(DOCTORS, connectionLost, { times: 1 });
    await phone.open('BookAppointment', { screen: 'SpecialitiesInstant', initial: false });
    await phone.press('Generic:refresh');
    await phone.text(mental).click();
    await phone.press('Generic:refresh');
    await join(phone, hana).waitFor();

    // The last doctor has closed his room meanwhile.
    await page.route(DOCTORS, (route) => route.fulfill({ json: [] }));
    await page.route(COUNTS, (route) => route.fulfill({ json: [] }));
    await page.evaluate('vireta.navigation.navigate("BookAppointmentOption")');
    await phone.open('DoctorsListingInstantAppointment', { specialityId: 2 });
    await phone.see('Doctors:noDoctorAvailableInstant');
    // A count does not wait, so it comes after the message that shows the list has loaded.
    assert.equal(await doctorCards(phone).count(), 0);
    await phone.press('Generic:goBack');
    await phone.open('SpecialitiesInstant');
    await phone.see('Doctors:noDoctorAvailableInstant');
    await checkPage(phone, 'instant-nobody');
    await phone.press('doctorProfile:bookOnlineAppointment');
    await phone.onRoute('Specialities');
  },
);

journey('a patient can go back into a room from wherever she looks for a doctor', async (tools) => {
  const { openPhone, api, language } = tools;
  const phone = await openPhone({ as: amal, stored: toursSeen });
  const { page } = phone;
  const wizard = new Wizard(phone, api, amal);
  const entered = await entries(phone);
  const { dermatology, leila, mental, hana } = seeds[language];
  await choose(phone, dermatology, leila);
  await wizard.next();
  await wizard.describe('A rash');
  await wizard.next();
  await phone.press('AppointmentDetails:consultDoctor');
  await phone.see('DoctorInstantScreen:leaveRoom');

  // The patient leaves the room's page and keeps her place. She cannot book this doctor again, and is warned before
  // another booking costs her the place.
  await page.evaluate('vireta.navigation.goBack()');
  await phone.see('DoctorInstantScreen:rejoinAppointment');
  await checkPage(phone, 'instant-rejoin');
  await phone.press('registerScreen:back');
  await phone.see('DoctorInstantScreen:rejoinAppointment');
  await checkPage(phone, 'instant-doctors-rejoin');
  await phone.press('Generic:goBack');
  await phone.text(mental).click();
  await join(phone, hana).click();
  await wizard.next();
  await wizard.describe('I cannot sleep');
  await wizard.next();
  await phone.see('AppointmentsScreen:waitingListFeeModalMsg');
  await checkPage(phone, 'instant-summary-other');

  await page.route(COUNTS, (route) => route.fulfill({ json: [] }));
  await phone.open('SpecialitiesInstant');
  await phone.see('Doctors:noDoctorAvailableInstant');
  await checkPage(phone, 'instant-nobody-rejoin');
  // The way back into the room must be offered even when no doctor is online, since the place was
  // taken earlier.
  await phone.press('DoctorInstantScreen:rejoinAppointment');
  await phone.see('DoctorInstantScreen:leaveRoom');
  // The booking opened the room as a new appointment, and coming back opened it as an existing
  // one. Two values of true would mean that rejoining had booked again.
  assert.deepEqual(
    (await entered()).map(({ isNewAppointment }) => isNewAppointment),
    [true, false],
  );
  // The second wizard got as far as its summary and booked nothing, so the appointment is still
  // the one for the rash.
  await wizard.theAppointment('A rash');
});

journey(
  'a patient whom the instant room refuses finds the checkout as it was',
  async ({ openPhone, api, language }) => {
    const phone = await openPhone({ as: amal, stored: toursSeen });
    const wizard = new Wizard(phone, api, amal);
    const { mental, hana } = seeds[language];
    await choose(phone, mental, hana);
    await wizard.next();
    await wizard.describe('I cannot sleep');
    await wizard.toCheckout();
    await wizard.applyCode('WELCOME', 'promoCode:success');

    // The code is used up on another phone.
    const byMessages = { videoMode: false, audioMode: false, messageMode: true, chatOnly: true };
    // This goes straight to the API, so the phone does not learn of it and still shows the lower
    // price.
    await api(amal, 'POST', '/api/appointment/patient/add/v1?appointmentPayingMethod=0&promoCode=WELCOME', {
      doctorId: doctors.for10,
      appointmentType: 1,
      ...byMessages,
    });
    await wizard.pay();
    await phone.see('promoCode:alreadyUsed');
    // The refusal leaves the typed code in its field but takes the discount off, from 48.5 back to
    // 73.0. Paying again then succeeds at the full price, with the description kept.
    assert.equal(await wizard.code().inputValue(), 'WELCOME');
    await wizard.totalIs('73.0');
    await wizard.pay();
    await phone.see('DoctorInstantScreen:leaveRoom');
    await wizard.theAppointment('I cannot sleep');
  },
);
