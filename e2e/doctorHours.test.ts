/*
 * Plays a doctor's visits to his calendar and his clinics through the app's own screens, and reads
 * the stored windows back from the backend to compare. Each journey is handed tools to open a
 * phone and to call the API as a given account, so the screen and the stored record can be checked
 * against each other. Requests are held, cut off or answered by routes, which must be in place
 * before the press that sends the request. The steps of a journey build on one another, so moving
 * one can change what a later check finds.
 */
import assert from 'node:assert/strict';
import type { DoctorAvailability, DoctorProfile } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import type { Api } from './support/apiOf';
import { CalendarPages, nowInLibya } from './support/CalendarPages';
import { checkPage } from './support/checkPage';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import { connectionLost, loseAnswer } from './support/loseAnswer';
import { pressDay } from './support/pressDay';
import { underEachFault } from './support/underEachFault';

const omar = demoAccounts.doctor;
/**
 * Differs from Omar's account in the phone number alone.
 */
const mustafa = { ...omar, phone: '+218920000025' };
/**
 * Asks the backend and not the app, so a check does not rest on what the screen shows. The
 * journeys take a new window with at(-1), which counts on the backend listing the latest one last.
 */
const windowsOf = (api: Api, doctor = omar) =>
  api<DoctorAvailability[]>(doctor, 'GET', '/api/availability/doctor/getavailability/');

journey(
  'a doctor moves an overlapping window, publishes it until midnight and deletes it',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: omar });
    const { t, page } = phone;
    const calendar = new CalendarPages(phone);
    // The doctor's weekly window from 14:00 to 18:00 repeats on this day.
    const day = nowInLibya().add(8, 'day');
    // Kept for the final check: once the new window is deleted, the list must equal this one
    // again.
    const before = await windowsOf(api);

    await calendar.open();
    await phone.press('Calendar:addAvailability');
    await calendar.chooseDay(day);
    // The start alone is moved first, and the form objects until the end is moved to 20:00 as
    // well.
    await calendar.chooseTime('Calendar:startTime', 17, 30);
    await phone.see('Calendar:errors:startTime');
    await calendar.chooseTime('Calendar:endTime', 20);
    await phone.gone('Calendar:errors:startTime');

    // Closing the picker with Escape changes nothing.
    await calendar.field('Calendar:endTime').click();
    await page.getByRole('combobox').first().selectOption({ value: '3' });
    await checkPage(phone, 'time-picker');
    await page.keyboard.press('Escape');
    // From 17:30 to 20:00 is two and a half hours. Had the picker kept the 3 chosen before Escape,
    // the duration would differ.
    assert.equal(await phone.field(t('Calendar:duration')).inputValue(), '2h:30m');

    await calendar.choose('Calendar:fee', '50');
    // The half hour from 17:30 to 18:00 is already taken by the weekly window, so the save is
    // refused.
    await phone.press('healthRecords:save');
    await phone.see('Calendar:errors:slotNotAvailableMessage');

    // The end at hour 0 is the midnight that closes the day, so 23:30 to 0:00 lasts 30 minutes. A
    // slot of 60 minutes does not fit into it, but two of 15 do.
    await calendar.chooseTime('Calendar:endTime', 0);
    await calendar.chooseTime('Calendar:startTime', 23, 30);
    await calendar.choose('Calendar:timeSlotInterval', '60');
    await phone.see('Calendar:errors:notAllowedTimeSlotForSelectedDuration');
    await phone.press('healthRecords:save');
    await phone.see('settingsScreen:fixErrorFirst');
    await checkPage(phone, 'window-too-short');
    await calendar.choose('Calendar:timeSlotInterval', '15');
    await loseAnswer(phone, /availability\/doctor\/add/);
    // With the reread cut off too, the app cannot find out whether the hours were published, and
    // has to say that the outcome is unknown.
    await page.route(/getavailability/, connectionLost);
    await phone.press('healthRecords:save');
    await phone.see('Generic:outcomeUnknown');
    await page.unroute(/getavailability/);
    // The first try did publish the hours, at the fee that it named.
    await calendar.choose('Calendar:fee', '100');
    await phone.press('healthRecords:save');
    await phone.text(`${t('Calendar:errors:openOnOtherTerms')} 50.0 ${t('Wallet:lyd')}`).waitFor();
    await phone.screenshot('open-on-other-terms');
    await phone.press('notificationsScr:close');
    // The window is stored in UTC: 23:30 in Libya, two hours ahead, becomes 21:30 of the same day.
    // The fee of 10.3 is the stored form of the 50 dinars from the first try, so the second try at
    // 100 has changed nothing.
    const { startTime, timeSlot, fee, clinic } = (await windowsOf(api)).at(-1)!;
    assert.deepEqual(
      [startTime, timeSlot, fee, clinic],
      [day.format('DD-MM-YYYY [21:30:00]'), 15, 10.3, null],
    );

    await pressDay(phone, day, 'Calendar:availability');
    await checkPage(phone, 'month-list');
    // The list uses a twelve-hour clock, so the window from 23:30 is found under 11:30.
    const entry = calendar.entry('Calendar:availability', '11:30');
    // A row further down would also be found by its text, so its height on the screen is checked
    // to prove that the list has scrolled to the day.
    assert.ok((await entry.boundingBox())!.y < 700, 'the list opens at the pressed day');
    await entry.click();
    assert.equal(await phone.field(t('Calendar:fee')).inputValue(), `50.0 ${t('Wallet:lyd')} `);
    await checkPage(phone, 'calendar-item');
    await phone.press('healthRecords:delete');
    await phone.press('AppointmentDetails:confirm');
    await phone.see('Calendar:monthlyView');
    assert.deepEqual(await windowsOf(api), before);
  },
);

journey(
  'a doctor is told of each failure to delete a window, and deletes them all in the end',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: omar });
    const { page } = phone;
    // The pattern is English text, which is why this journey runs in English only.
    const remove = phone.button(/^Delete, /);
    const cards = page.getByRole('listitem').filter({ visible: true });

    // The first read of the windows gets an object where a list is due. The page must offer a
    // refresh, and the second read goes through.
    await page.route(/getavailability/, (route) => route.fulfill({ json: {} }), { times: 1 });
    await new CalendarPages(phone).open('Calendar:availability');
    await phone.press('Generic:refresh');
    await underEachFault(phone, /availability\/delete/, () => remove.click());
    // None of the failed deletes may take a card away, so the four windows are still listed.
    assert.equal(await cards.count(), 4);

    const held = await holdNext(page, /availability\/delete/);
    await remove.click();
    // While one delete is under way, the buttons of all four cards are locked, not just the
    // pressed one.
    assert.equal(await page.getByRole('button', { name: /^Delete, /, disabled: true }).count(), 4);
    // Set up before the delete is let go. Otherwise the reread that follows it could slip through
    // before the check on the locked button.
    const reread = await holdNext(page, /getavailability/);
    await (await held.request).continue();
    // The next card has moved under the finger. A second tap must not delete it too.
    await cards.nth(3).waitFor({ state: 'detached' });
    assert.ok(await remove.isDisabled());
    await (await reread.request).continue();
    // Each click waits until the button is enabled again, so the three deletes run one after
    // another.
    for (let left = 3; left > 0; left--) await remove.click();
    await phone.press('Calendar:addAvailability');
    await phone.see('Calendar:dailyView');
    assert.deepEqual(await windowsOf(api), []);
  },
  { languages: ['en'] },
);

journey(
  "a clinic doctor can save a window only with a clinic, and only at today's exchange rate",
  async ({ openPhone, api }) => {
    const RATE = /conversion\/rate/;
    // The rate is cut off before the app loads, so the form opens without one and saving must be
    // locked.
    const phone = await openPhone({ as: mustafa, before: (page) => page.route(RATE, connectionLost) });
    const calendar = new CalendarPages(phone);
    await calendar.open();
    await phone.press('Calendar:addAvailability');
    await phone.button(phone.t('Generic:refresh')).waitFor();
    assert.ok(await phone.button(phone.t('healthRecords:save')).isDisabled());
    await phone.page.unroute(RATE);
    await phone.page.route(RATE, (route) => route.fulfill({ json: 4 }));
    await phone.press('Generic:refresh');
    await phone.gone('Generic:refresh');
    // The rate of 4 was supplied by the route. The form is closed and opened again with that route
    // removed, so that the fee saved below has to come from the backend's own rate.
    await phone.press('notificationsScr:close');
    await phone.page.unroute(RATE);
    await phone.press('Calendar:addAvailability');

    await calendar.chooseDay(nowInLibya().add(1, 'day'));
    // The clinic is still unset here, so the first save only brings up the demand to choose one.
    await phone.press('healthRecords:save');
    await phone.see('AppointmentDetails:selectClinic');
    await calendar.choose('Calendar:clinic', 'Nakheel Medical Centre');
    await phone.press('healthRecords:save');
    await phone.see('Generic:success');
    assert.equal((await windowsOf(api, mustafa)).at(-1)!.fee, 2.1);
  },
  { languages: ['en'] },
);

journey(
  'a clinic doctor who is abroad publishes online hours',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: mustafa });
    const calendar = new CalendarPages(phone);
    await calendar.open();
    await phone.press('Calendar:addAvailability');
    await calendar.chooseDay(nowInLibya().add(1, 'day'));
    // With the phone in Tunisia the form has already chosen online, so the save needs no clinic
    // and the window is stored with a null one.
    await phone.button(`${phone.t('Calendar:clinic')}, ${phone.t('AppointmentDetails:online')}`).waitFor();
    await phone.press('healthRecords:save');
    await phone.see('Generic:success');
    assert.equal((await windowsOf(api, mustafa)).at(-1)!.clinic, null);
  },
  { languages: ['en'], country: 'TN' },
);

journey(
  'a doctor leaves a clinic, joins it again and applies to another',
  async ({ openPhone, api, language }) => {
    const phone = await openPhone({ as: omar });
    const { t, page } = phone;
    const calendar = new CalendarPages(phone);
    const [own, other] =
      language === 'ar' ? ['مصحة زهرة البحر', 'مصحة الوادي'] : ['Zahrat Al Bahr Clinic', 'Wadi Clinic'];
    const cards = page.getByRole('listitem').filter({ hasText: t('settingsScreen:phoneNumber') });
    const cardOf = (name: string) => cards.filter({ hasText: name });

    await calendar.open('Calendar:availability');
    // The window is looked up by the clinic's English name whichever language the journey runs in,
    // unlike the clinic cards, which use the translated name.
    const windowThere = page.getByRole('group').filter({ hasText: 'Zahrat Al Bahr Clinic' });
    await windowThere.waitFor();

    await phone.tab('Appoinments:myClinic').click();
    await phone.press('Appoinments:myClinic');
    await cardOf(own).getByText(own).click();
    await checkPage(phone, 'own-clinics');
    const leave = () => phone.button(`${t('encounterScr:leave')}, ${own}`).click();
    // Leaving is tried under each fault first. The card and its button must outlast the failures,
    // because the next line uses them again.
    await underEachFault(phone, /status=12/, leave);
    await leave();
    await cardOf(own).getByText(t('myClinic:declineDoctor')).waitFor();

    // The window at that clinic is gone.
    await phone.tab('Screen:home').click();
    await windowThere.waitFor({ state: 'detached' });

    await phone.tab('Appoinments:myClinic').click();
    await phone.button(`${t('Appoinments:join')}, ${own}`).click();
    // By default getByText also matches longer texts that contain the words, so an exact match is
    // asked for.
    await cardOf(own).getByText(t('myClinic:accept'), { exact: true }).waitFor();

    await phone.press('Generic:goBack');
    await phone.press('Appoinments:viewAllClinics');
    // Typed in capitals to show that the search ignores case. Arabic has no capitals, so there the
    // name goes in as it is.
    await phone.field(t('AppointmentsScreen:searchByClinic')).fill(other.toUpperCase());
    await loseAnswer(phone, /clinic\/1\/doctor/);
    await phone.button(`${t('myClinic:apply')}, ${other}`).click();
    await phone.see('Generic:success');
    // The search still names the clinic just applied to, and it is no longer on offer, so the list
    // is empty.
    await phone.see('Doctors:noClinicAvailable');

    // Meanwhile the doctor leaves his own clinic again, on another phone.
    const { id } = await api<DoctorProfile>(omar, 'GET', '/api/doctor/fullProfile');
    await api(omar, 'PUT', `/api/clinic/1/doctor/${id}?status=12`);
    await phone.press('Generic:goBack');
    await phone.press('Appoinments:myClinic');
    await phone.press('AppointmentDetails:allLocations');
    await phone.button('Derna').click();
    await cardOf(other).getByText(t('myClinic:pendingClinic')).waitFor();
    // The filter on Derna leaves the pending clinic alone. Clearing it brings back the other card,
    // which must already show that the doctor has left, though he did so outside this app.
    assert.equal(await cards.count(), 1);
    await phone.press('doctorProfile:clearAll');
    await cardOf(own).getByText(t('myClinic:declineDoctor')).waitFor();

    await phone.press('Generic:goBack');
    await phone.button(new RegExp(`^${t('AppointmentsScreen:myAppointment')}`)).click();
    await phone.onRoute('Appointments');
  },
  { wholeAnswers: true },
);
