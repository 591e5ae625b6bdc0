/*
 * Follows guests and a patient from the booking tab through specialities, doctor lists, filters
 * and a doctor's page up to the point where booking is allowed, refused or redirected. Doctors
 * come from seeded data, and doctorQueries records the requests for lists, so that two journeys
 * can compare the whole sequence at their end. Recording therefore has to start before the first
 * list opens. Tours are switched off through stored flags, except in the journey that walks
 * through them.
 */
import assert from 'node:assert/strict';
import { demoAccounts } from '../backend/demoAccounts';
import { doctorCard, doctorCards, doctorQueries, scrollUntil } from './support/doctorSearch';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';

/**
 * Texts as the seeded data shows them, keyed by the language of the run. They are data and not
 * translations, so t() cannot supply them.
 */
const SEEDS = {
  en: {
    mentalHealth: 'Mental Health',
    general: 'General medicine',
    omar: 'Omar El Fitouri',
    wafa: 'Wafa Mansour',
    rim: 'Rim Ayari',
    heartFailure: 'Heart failure',
  },
  ar: {
    mentalHealth: 'الصحة النفسية',
    general: 'الطب العام',
    omar: 'عمر الفيتوري',
    wafa: 'وفاء منصور',
    rim: 'ريم العياري',
    heartFailure: 'قصور القلب',
  },
};
/**
 * Marks two tours as seen before the app starts. The patient's journey leaves both out and
 * therefore meets their steps.
 */
const toursSeen = { BookAppointmentOptionsOverlay: 'true', OnlineSpecialitiesOverlay: 'true' };

/**
 * Without exact, Playwright matches any name that contains the text, whatever its case, and could
 * find more than one control.
 */
const choice = (phone: Phone, role: 'radio' | 'checkbox', name: string) =>
  phone.page.getByRole(role, { name, exact: true });
/**
 * The button's accessible name joins the translated word and the doctor, as in "Book, Omar El
 * Fitouri", which tells the cards' buttons apart.
 */
const book = (phone: Phone, doctor: string) => phone.button(`${phone.t('Screen:book')}, ${doctor}`);

journey(
  'a guest browses, searches, filters, reads about a doctor and is led to sign in',
  async ({ openPhone, language }) => {
    const seeds = SEEDS[language];
    const phone = await openPhone({ stored: toursSeen });
    // The array goes on growing as requests are made, which is why the scroll below can wait for
    // its length to reach 2.
    const queries = doctorQueries(phone);
    await phone.tab('Screen:book').click();
    await phone.see('BookAppointment:homeCare');
    await phone.screenshot('options');
    await phone.text(phone.t('BookAppointment:virtual')).click();

    // A number inside the accessible name sets the speciality tiles apart from the page's other
    // buttons.
    const tiles = phone.page.getByRole('button', { name: /\D \d+ / });
    await tiles.first().waitFor();
    assert.match(await tiles.first().innerText(), new RegExp(seeds.mentalHealth));
    await phone.screenshot('specialities');
    const specialitySearch = phone.field(phone.t('BookAppointment:searchSpeciality'));
    await specialitySearch.fill('?');
    await phone.see('registerScreen:specialtyNotFound');
    // "General medicine" is typed as "GENERALMEDICINE", so the search has to ignore both spaces
    // and case.
    await specialitySearch.fill(seeds.general.replace(' ', '').toUpperCase());
    await phone.screenshot('one-speciality');
    // Playwright refuses to click when a locator matches several elements, so this also proves
    // that the search left a single tile.
    await tiles.click();

    await doctorCards(phone).first().waitFor();
    await phone.screenshot('doctors');
    // Scrolling has to load a second page. Pages count from zero: the first request carries no
    // number and the second asks for pageNumber=1.
    await scrollUntil(phone, () => queries.length === 2);

    await phone.press('doctorFilter:filters');
    await choice(phone, 'radio', phone.t('RegReview:female')).click();
    // Cancel sends no request. The choice is still ticked, and counts at the next Apply.
    await phone.press('AppointmentDetails:cancel');
    await phone.press('doctorFilter:filters');
    // Four stars replace three although both are checkboxes: the request recorded below carries
    // rating=4 alone.
    for (const stars of [3, 4])
      await choice(phone, 'checkbox', `${stars} ${phone.t('rating:outOfFive')}`).click();
    // A price range is sent as its lower bound, so 20-50 becomes fee=20.
    await choice(phone, 'checkbox', `20-50 ${phone.t('doctorFilter:dollars')}`).click();
    await phone.screenshot('filter');
    await phone.press('doctorFilter:apply');
    await doctorCard(phone, seeds.wafa).waitFor();
    await doctorCard(phone, seeds.rim).waitFor();
    // count() does not wait, so both expected cards are awaited first.
    assert.equal(await doctorCards(phone).count(), 2);

    const doctorSearch = phone.field(phone.t('AppointmentsScreen:searchByDoctor'));
    // Typed letter by letter, yet the recorded queries hold a single request with the full name
    // and none for "N" or "No".
    await doctorSearch.pressSequentially('Nobody');
    await phone.see('Doctors:noDoctorAvailable');
    await phone.screenshot('no-doctors');
    // Clears the typed name and the filters together but keeps the speciality, so the next request
    // is specialityId=1 alone.
    await phone.press('doctorProfile:clearAll');
    await doctorCards(phone).first().waitFor();
    assert.equal(await doctorSearch.inputValue(), '');
    await doctorSearch.fill(seeds.omar);
    // Once there is no second card, at most one is left, and the next line checks whose it is.
    await doctorCards(phone).nth(1).waitFor({ state: 'hidden' });
    await doctorCard(phone, seeds.omar).waitFor();
    // Compares order and number as well as content. An extra request, for example one sent by
    // Cancel, would make this fail. The names appear as plain text, not in the encoded form of a
    // URL.
    assert.deepEqual(queries, [
      'specialityId=1',
      'specialityId=1&pageNumber=1',
      'specialityId=1&gender=F&fee=20&rating=4',
      'specialityId=1&fullName=Nobody&gender=F&fee=20&rating=4',
      'specialityId=1',
      `specialityId=1&fullName=${seeds.omar}`,
    ]);

    await phone.text(seeds.omar).click();
    await phone.see('doctorProfile:certifications');
    await phone.text(seeds.heartFailure).waitFor();
    await phone.screenshot('doctor-page');
    await phone.text(/^\d{4}-\d\d-\d\d$/).scrollIntoViewIfNeeded();
    await phone.screenshot('doctor-reviews');
    await phone.press('Generic:goBack');

    await book(phone, seeds.omar).click();
    await phone.onRoute('Landing');
  },
);

journey(
  'a guest finds doctors by a name or the filter page, and each card says what can be booked',
  async ({ openPhone }) => {
    const phone = await openPhone({ stored: toursSeen });
    const queries = doctorQueries(phone);
    await phone.tab('Screen:book').click();
    await phone.see('BookAppointment:virtual');

    await phone.open('DoctorsListing', { searchByDoctorName: 'Leila' });
    const leila = doctorCard(phone, 'Leila Chebbi');
    await leila.getByText('Tunisia').waitFor();
    await leila.getByText('Free').waitFor();
    await leila.getByRole('img', { name: '5 out of 5 stars' }).waitFor();

    await phone.open('DoctorsListing', { searchByDoctorName: 'Nadia' });
    await phone.see('DoctorsListing:noAvailability');
    assert.ok(await book(phone, 'Nadia Zwai').isDisabled());
    await phone.see('DoctorsListing:selectDoctor');
    await phone.screenshot('no-availability');

    // Refreshing drops the name that the page was opened with: the third recorded query is empty,
    // and more than one doctor comes back.
    await phone.press('Generic:refresh');
    await doctorCards(phone).nth(1).waitFor();

    // The gender handed over as a parameter has to survive on the filter page and be sent with the
    // price chosen there, giving gender=F&fee=50.
    await phone.open('DoctorFilter', { filterData: { gender: 'F' } });
    await choice(phone, 'checkbox', 'More than 50 USD').click();
    await phone.screenshot('filter-page');
    await phone.press('doctorFilter:apply');
    await doctorCard(phone, 'Dalal Awad').getByText('291.0 LYD').waitFor();
    assert.deepEqual(queries, ['fullName=Leila', 'fullName=Nadia', '', 'gender=F&fee=50']);
  },
  { languages: ['en'] },
);

journey(
  'a patient takes the guided tours, and can book online only with a phone number',
  async ({ openPhone }) => {
    const PROFILE = /\/api\/patient\/profile/;
    const phone = await openPhone({
      as: demoAccounts.patient,
      stored: { PatientProfileOverlay: 'true' },
      // The route is set in the before hook, so that even the first request for the profile fails.
      before: (page) => page.route(PROFILE, (route) => route.abort()),
    });
    await phone.tab('Screen:book').click();
    await phone.see('Overlays:bookInstant');
    await phone.screenshot('options-tour');
    // "Next" and "Finish" are looked up as fixed English words, which works because this journey
    // runs in English only.
    await phone.button('Next').click();
    await phone.see('Overlays:bookOnline');
    await phone.button('Next').click();
    await phone.see('Overlays:bookClinic');
    await phone.button('Next').click();
    await phone.see('Overlays:homeCare');
    await phone.button('Finish').click();
    await phone.text(phone.t('BookAppointment:virtual')).click();
    await phone.see('Overlays:searchSpeciality');
    await phone.screenshot('specialities-tour');
    await phone.button('Finish').click();
    await phone.text('Cardiology').click();

    // The app has not been able to read the profile, so it does not know whether there is a phone number.
    await book(phone, 'Omar El Fitouri').click();
    await phone.see('Generic:error');

    // Playwright tries the newest matching route first, so this one takes over from the abort
    // above without removing it. It passes on the backend's real profile and changes nothing but
    // the phone number.
    await phone.page.route(PROFILE, async (route) => {
      const profile = await (await route.fetch()).json();
      await route.fulfill({ json: { ...profile, user: { ...profile.user, phoneNumber: null } } });
    });
    await book(phone, 'Omar El Fitouri').click();
    // Putting the question off leaves the patient on the list, and the next attempt to book asks
    // again.
    await phone.press('changePhone:askLater');
    await phone.screenshot('doctors-signed-in');
    await book(phone, 'Omar El Fitouri').click();
    await phone.press('changePhone:ok');
    await phone.onRoute('ChangePhoneNumber');

    // For a visit to a clinic the app does not ask for a phone number.
    await phone.open('SearchByDoctor', { type: 'online' });
    await phone.button(/^Book, /).click();
    await phone.onRoute('BookClinicAppointment');
  },
  { languages: ['en'] },
);

journey(
  'a guest in a country without clinics and home care is offered neither',
  async ({ openPhone }) => {
    const phone = await openPhone({ stored: toursSeen });
    await phone.tab('Screen:book').click();
    await phone.see('BookAppointment:virtual');
    // Absence is checked only after the virtual option has shown up, since a page that is still
    // loading would lack these two as well.
    await phone.gone('BookAppointment:clinic');
    await phone.gone('BookAppointment:homeCare');
    await phone.press('notificationsScr:close');
    await phone.onRoute('Landing');
  },
  { languages: ['ar'], country: 'TN' },
);
