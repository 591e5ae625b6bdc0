/*
 * Runs a doctor's instant room against patients who join, wait and leave through the backend. The
 * doctor acts on the screen, while each patient is a connection that can listen for events, so a
 * step is often checked on both sides. Listeners and holds are set before the press that triggers
 * them, because an event or request may follow at once. The journeys share the helper that opens a
 * room, and they cover restarts, lost answers, a cut connection, sign-out and calls started by the
 * server.
 */
import assert from 'node:assert/strict';
import type { Page, WebSocketRoute } from 'playwright-core';
import type { DoctorInstantRoom, InstantDoctor } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { HOUR } from '../backend/model/time';
import { cards, fact, withoutPushes } from './support/appointmentPages';
import { chatWire } from './support/ChatPage';
import { checkPage } from './support/checkPage';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import { connectionLost, loseAnswer } from './support/loseAnswer';
import type { Phone } from './support/Phone';
import { roomPatient } from './support/roomPatient';
import { setRoomEnd, timeZoneEarlyInTheDay } from './support/setRoomEnd';
import { yousef } from './support/Wizard';

const { doctor: omar, patient: amal } = demoAccounts;
/**
 * A second patient, whose account differs from Amal's in the phone number alone.
 */
const huda = { ...amal, phone: '+218910000005' };
/**
 * Omar's doctor id: patients join the room by it, and it also names the room's channel.
 */
const OMAR = 21;
/**
 * The names as the app shows them in each language, needed to find a patient's card or button.
 */
const NAMES = {
  en: { amal: 'Amal Ben Salem', huda: 'Huda Swehli' },
  ar: { amal: 'أمل بن سالم', huda: 'هدى السويحلي' },
};

const atWork = { as: omar, timezoneId: timeZoneEarlyInTheDay() };

const waiting = (doctor: Phone, count: number) =>
  fact(doctor, 'DoctorInstantScreen:patientCount', String(count));

/**
 * Expects the page of a doctor without a room, and leaves him online in an open one. The first
 * save is made without an end time on purpose, to see that the form refuses it. Without a fee
 * argument, the fee that the form offers is kept.
 */
async function openRoom(doctor: Phone, fee?: string) {
  const { t } = doctor;
  await doctor.press('DoctorInstantScreen:startInstant');
  if (fee) {
    await doctor.button(new RegExp(`^${t('DoctorInstantScreen:setFee')}`)).click();
    await doctor.text(fee).click();
  }
  await doctor.press('healthRecords:save');
  await doctor.see('Calendar:errors:endTime');
  await setRoomEnd(doctor);
  await checkPage(doctor, 'room fee');
  await doctor.press('healthRecords:save');
  await doctor.see('DoctorInstantScreen:onlineNote');
}

journey('a doctor sees the patients of his room one by one, even after a restart', async (tools) => {
  const { openPhone, backend, language, api } = tools;
  const names = NAMES[language];
  const doctor = await openPhone({ ...atWork, before: withoutPushes });
  const { page, t } = doctor;
  await doctor.press('profileScreen:instantAppointment');
  await checkPage(doctor, 'no room');
  await openRoom(doctor, '20');
  await checkPage(doctor, 'empty room');
  // Nobody has joined yet, so calling the next patient only brings up a message.
  await doctor.press('DoctorInstantScreen:nextPatient');
  await doctor.see('DoctorInstantScreen:noPatient');
  await doctor.press('notificationsScr:close');

  // Each patient is awaited in turn, which fixes the order of the queue: Amal first and Huda
  // second.
  const first = await roomPatient(backend, amal, OMAR, 'A cough');
  const second = await roomPatient(backend, huda, OMAR, 'Pain, <90');
  await waiting(doctor, 2);
  await doctor.press('DoctorInstantScreen:waitingList');
  await cards(doctor).nth(1).getByText(names.huda).waitFor();
  await checkPage(doctor, 'waiting list');

  // A doctor cannot decline a patient without a reason.
  const declined = second.hears('appointmentCancelled');
  await doctor.button(`${t('AppointmentDetails:decline')}, ${names.huda}`).click();
  await doctor.text(t('DoctorInstantScreen:cancelDeclineReason.1')).click();
  // This reason asks for the doctor's own words, so saving with the text left empty is refused.
  await doctor.text(t('DoctorInstantScreen:cancelDeclineReason.4')).click();
  await doctor.press('healthRecords:save');
  await doctor.see('DoctorInstantScreen:otherReasonRequired');
  await checkPage(doctor, 'decline in list');
  // A comma, quotation marks and Arabic letters must all reach the patient unchanged, as checked
  // below.
  await page.getByPlaceholder(t('DoctorInstantScreen:otherReason')).fill('Away, "sorry" مسافر');
  const decline = await holdNext(page, /changeStatus/);
  await doctor.press('healthRecords:save');
  const sent = await decline.request;
  // Meanwhile the doctor opens the dialog about another patient. It must stay open when this decline is through.
  const closeReason = () => page.getByRole('dialog').last().getByText(t('notificationsScr:close')).click();
  await closeReason();
  await doctor.button(`${t('AppointmentDetails:decline')}, ${names.amal}`).click();
  await sent.continue();
  assert.equal((await declined).declineReason, 'Away, "sorry" مسافر');
  // Huda's decline has gone through and only Amal's card is left, yet the dialog about Amal is
  // still open.
  await cards(doctor).nth(1).waitFor({ state: 'hidden' });
  await doctor.see('DoctorInstantScreen:provideReason');
  await closeReason();
  await doctor.press('notificationsScr:close');
  second.disconnect();

  const called = first.hears('reviewStatus');
  await doctor.press('DoctorInstantScreen:nextPatient');
  await fact(doctor, 'healthRecords:name', names.amal);
  await called;
  await checkPage(doctor, 'patient in review');
  // Amal is only in review here. Voice calls stay locked, as the encounter has not started.
  assert.ok(await doctor.button(t('AppointmentDetails:voiceCall')).isDisabled());
  // A patient in review cannot just be skipped: the doctor is asked for a reason first. Escape
  // then drops the question and keeps Amal in review.
  await doctor.press('DoctorInstantScreen:nextPatient');
  await doctor.see('DoctorInstantScreen:provideReason');
  await checkPage(doctor, 'decline reason');
  await page.keyboard.press('Escape');
  await doctor.see('OnboardingWizard:ModalClosed');
  await doctor.button(/^(OK|حسناً)$/).click();

  const invited = first.hears('joinEncounter');
  const start = await holdNext(page, /startEncounter/);
  await doctor.press('AppointmentDetails:join');
  const request = await start.request;
  // The waiting list is opened while the start is held. It must not be left lying over the call
  // when the call opens.
  await doctor.press('DoctorInstantScreen:waitingList');
  await request.continue();
  await doctor.onRoute('Encounter');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  const { appointmentId } = await invited;
  await doctor.open('Profile');
  await doctor.onRoute('Profile');

  // The room stays open while the doctor uses other pages.
  const third = await roomPatient(backend, huda, OMAR, 'Dizzy');
  await doctor.see('DoctorInstantScreen:newPatientJoined');
  await doctor.press('profileScreen:instantAppointment');
  await fact(doctor, 'healthRecords:name', names.amal);
  // Amal is still the current patient and is not counted, so the total of 1 is Huda.
  await fact(doctor, 'AppointmentDetails:totalPatients', '1');
  // The server may send the appointment's id as text. The app keeps it as a number.
  assert.equal(JSON.parse((await doctor.stored()).isSubbed!).appointmentId, Number(appointmentId));

  // The doctor can rejoin the running call, even though the request that calls the patient fails.
  await page.route(/startEncounter/, connectionLost);
  await doctor.press('AppointmentDetails:join');
  await doctor.onRoute('Encounter');
  await doctor.open('Profile');
  await doctor.press('profileScreen:instantAppointment');
  // Amal's encounter has been started, so the doctor moves on to Huda without having to give a
  // reason.
  await doctor.press('DoctorInstantScreen:nextPatient');
  await fact(doctor, 'healthRecords:name', names.huda);

  // After a reload the app must find Huda as the current patient again, with nobody else waiting.
  await page.reload();
  await doctor.press('profileScreen:instantAppointment');
  await fact(doctor, 'healthRecords:name', names.huda);
  await fact(doctor, 'AppointmentDetails:totalPatients', '0');
  // Huda has been called but has had no encounter, so a reason is asked for before she can go.
  await doctor.press('DoctorInstantScreen:nextPatient');
  await doctor.press('healthRecords:save');
  await doctor.see('DoctorInstantScreen:waitingEmpty');
  await doctor.press('notificationsScr:close');
  await waiting(doctor, 0);

  const available = doctor.page.getByRole('switch');
  // Reads the list as a patient gets it, to learn whether the doctor can be found and not just
  // what his switch shows.
  const listed = async () =>
    (await api<InstantDoctor[]>(amal, 'GET', '/api/instantAppointment/getDoctors')).some(
      ({ doctorDTO }) => doctorDTO.id === OMAR,
    );
  assert.ok(await listed());
  // The change reaches the server but its answer does not reach the app. The app must still show
  // the doctor as offline, and say the same after a reload.
  await loseAnswer(doctor, /changeAvailabilityStatus/);
  await available.click();
  await doctor.see('DoctorInstantScreen:offlineNote');
  assert.ok(!(await listed()));
  await page.reload();
  await doctor.press('profileScreen:instantAppointment');
  await doctor.see('DoctorInstantScreen:offlineNote');

  await doctor.press('DoctorInstantScreen:leaveRoom');
  await doctor.see('DoctorInstantScreen:leaveRoomMsg');
  // The page behind has a button of the same name, so the search is limited to the dialog.
  await page
    .getByRole('dialog')
    .getByRole('button', { name: t('DoctorInstantScreen:leaveRoom') })
    .click();
  await doctor.onRoute('Profile');
  // Nothing about the room may stay in the phone's storage, or a later visit could take the closed
  // room for an open one.
  assert.deepEqual(
    Object.keys(await doctor.stored()).filter((key) => /isSubbed|encounterJ|Instant|channelU/.test(key)),
    [],
  );
  await doctor.press('profileScreen:instantAppointment');
  await doctor.see('DoctorInstantScreen:startLine');
  first.disconnect();
  third.disconnect();
});

journey('an instant room outlasts a lost connection, not a sign-out', async ({ openPhone, backend, api }) => {
  // Gives the journey a hand on the app's socket, to cut it and mend it at will. It has to be in
  // place before the page connects.
  const wire = chatWire(/\/app\/local/);
  const doctor = await openPhone({
    ...atWork,
    before: (page) => Promise.all([wire.before(page), withoutPushes(page)]),
  });
  // Gives the name of the room's channel, which is null when no room is open.
  const isOpen = async () =>
    (await api<DoctorInstantRoom>(omar, 'GET', '/api/instantAppointment/getInstantDoctor')).channel_name;
  await doctor.press('profileScreen:instantAppointment');
  await openRoom(doctor);
  const first = await roomPatient(backend, amal, OMAR, 'A cough');
  await waiting(doctor, 1);
  await doctor.press('DoctorInstantScreen:nextPatient');
  await doctor.see('AppointmentDetails:join');

  wire.cut();
  await doctor.see('Generic:noInternetMsg');
  await doctor.screenshot('room lost');
  // Amal leaves and Yousef joins while the doctor is cut off, so he hears of neither. After the
  // mend, the app has to catch up by itself and show one patient waiting.
  await first.leave();
  const second = await roomPatient(backend, yousef, OMAR, 'Pain');
  wire.mend();
  await waiting(doctor, 1);
  await doctor.gone('Generic:noInternetMsg');

  // The answer is lost, but the patient has been called in.
  await loseAnswer(doctor, /changeStatus/);
  await doctor.press('DoctorInstantScreen:nextPatient');
  await doctor.see('AppointmentDetails:join');
  // Pressed only as a check: the app asks for a reason, which it does only for a patient already
  // called. So it knows that Yousef is in review in spite of the lost answer.
  await doctor.press('DoctorInstantScreen:nextPatient');
  await doctor.see('DoctorInstantScreen:provideReason');
  await doctor.press('notificationsScr:close');

  // The patient has been called, and must not wait in the call alone. So the call opens for the doctor as well, though
  // the answer was lost and he is on another page.
  const start = await holdNext(doctor.page, /startEncounter/);
  await doctor.press('AppointmentDetails:join');
  const request = await start.request;
  assert.equal(request.request().postDataJSON().specialityDTO[0].parentId, null);
  await doctor.open('Profile');
  await doctor.onRoute('Profile');
  // The order matters. First the request is carried out at the server, and only then does the app
  // see it fail. Failing it first would mean that no patient was called.
  await request.fetch();
  await connectionLost(request);
  await doctor.onRoute('Encounter');
  await doctor.open('Profile');
  await doctor.press('profileScreen:instantAppointment');

  // The room's time runs out, and the server closes it without the doctor.
  backend.passTime(3 * HOUR);
  second.disconnect();
  await doctor.see('DoctorInstantScreen:noExistingRoomError');
  await doctor.see('DoctorInstantScreen:startLine');

  await openRoom(doctor);
  // Makes sure that there is a room to lose, or the null after the sign-out would prove nothing.
  assert.ok(await isOpen());
  await doctor.tab('Screen:more').click();
  await doctor.press('Menu:logout');
  await doctor.tab('settingsScreen:account').waitFor();
  // The sign-in page can appear before the server has closed the room. The check reads only once,
  // so it waits half a second first.
  await doctor.page.waitForTimeout(500);
  assert.equal(await isOpen(), null);
});

journey(
  'a reason for declining a patient that was never sent is gone when the patient comes back',
  async ({ openPhone, backend, language }) => {
    const doctor = await openPhone({ ...atWork, before: withoutPushes });
    const { t, page } = doctor;
    // This field exists only while the reason with the doctor's own words is chosen, so its
    // presence tells which reason is selected.
    const ownWords = page.getByPlaceholder(t('DoctorInstantScreen:otherReason'));
    const decline = () =>
      doctor.button(`${t('AppointmentDetails:decline')}, ${NAMES[language].huda}`).click();
    await doctor.press('profileScreen:instantAppointment');
    await openRoom(doctor);
    const first = await roomPatient(backend, huda, OMAR, 'Chest pain');
    await doctor.press('DoctorInstantScreen:waitingList');
    await decline();
    await doctor.text(t('DoctorInstantScreen:cancelDeclineReason.1')).click();
    await doctor.text(t('DoctorInstantScreen:cancelDeclineReason.4')).click();
    await ownWords.fill('Go to a hospital at once');
    await first.leave();
    // The question goes away with the patient it was about, without a press by the doctor.
    await ownWords.waitFor({ state: 'hidden' });
    await roomPatient(backend, huda, OMAR, 'A cold');
    await decline();
    // The count on the next line does not wait, so the dialog must be open first. Otherwise zero
    // could just mean that it was not drawn yet.
    await doctor.see('DoctorInstantScreen:cancelDeclineReason.1');
    assert.equal(await ownWords.count(), 0);
  },
  { languages: ['en'] },
);

journey('a doctor on any page is taken to a call that the server has started', async ({ openPhone }) => {
  let room: WebSocketRoute | undefined;
  const before = async (page: Page) => {
    await withoutPushes(page);
    // Keeps the app's socket so that the journey can speak as the server, while connectToServer
    // lets the normal traffic through.
    await page.routeWebSocket(/\/app\/local/, (socket) => void (room = socket).connectToServer());
  };
  const doctor = await openPhone({ ...atWork, before });
  // The doctor can open a room even though the app could not read whether one is open.
  await doctor.page.route(/getInstantDoctor/, connectionLost, { times: 1 });
  await doctor.press('profileScreen:instantAppointment');
  await openRoom(doctor);
  // Leaves the room's page first, so the call has to be picked up from elsewhere in the app.
  await doctor.tab('Screen:more').click();
  // The data goes in as JSON text inside the outer JSON, so it is encoded twice. The id is sent as
  // text, not as a number.
  const data = JSON.stringify({ message: { appointmentId: '1001' } });
  room!.send(JSON.stringify({ event: 'bookAndJoin', channel: `presence-${OMAR}`, data }));
  await doctor.onRoute('Encounter');
});
