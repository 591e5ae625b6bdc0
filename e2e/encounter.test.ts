/*
 * Drives video visits from both ends: one phone signed in as the demo patient, one as the demo
 * doctor, both entering the same appointment. `join` takes a phone from the visit's details to the
 * call page, and the journeys then act on one phone and look for the effect on the other through
 * `CallWindow`. Requests and sockets are intercepted to refuse, delay, spoil or drop what the app
 * receives, and an interception has to be in place before the press that sends the request.
 */
import assert from 'node:assert/strict';
import type { Route, WebSocketRoute } from 'playwright-core';
import type { AppointmentDTO, ChannelInfo } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { HOUR, MINUTE } from '../backend/model/time';
import { openDetails, withoutPushes } from './support/appointmentPages';
import { CallWindow } from './support/CallWindow';
import { ChatPage } from './support/ChatPage';
import { checkPage } from './support/checkPage';
import { holdNext } from './support/holdNext';
import { journey, type Account, type JourneyTools } from './support/journey';
import { shows } from './support/navigators';
import type { Phone } from './support/Phone';

const { patient: amal, doctor: omar } = demoAccounts;
const VISIT = 1001;
type PhoneOptions = Parameters<JourneyTools['openPhone']>[0];

/**
 * Resolves as soon as the phone is on the call's route, which it also reaches when the server
 * refuses the call, so the caller has to check the connection. The caller's `before` is taken out
 * of the options so that our own hook can run it after `withoutPushes`.
 */
async function join({ openPhone }: JourneyTools, as: Account, { before, ...options }: PhoneOptions = {}) {
  // Defaults that the caller's options override. Even `media: undefined` does so, since a spread
  // copies a key whose value is undefined; `media: []` gives neither device.
  const media: PhoneOptions = { media: ['camera', 'microphone'] };
  const phone = await openPhone({
    as,
    ...media,
    ...options,
    // A notification that the doctor is in the call would cover the patient's page.
    async before(page) {
      await withoutPushes(page);
      await before?.(page);
    },
  });
  await openDetails(phone, VISIT);
  await phone.joinButton().click();
  await phone.onRoute('Encounter');
  return phone;
}

/** Opens the chat beside the call. The button also says how many messages are unread. */
const openChat = (phone: Phone) => phone.button(new RegExp(`^${phone.t('chat:messages')}`)).click();
const callOf = (phone: Phone) => new CallWindow(phone);

journey(
  'a patient and a doctor go through a video visit, from "Join" to the review',
  async (tools) => {
    const { api } = tools;
    const [patient, doctor] = await Promise.all([join(tools, amal), join(tools, omar)]);
    for (const phone of [patient, doctor]) {
      await callOf(phone).sees(2);
      await callOf(phone).hears();
      await checkPage(phone, `call-${phone === doctor ? 'doctor' : 'patient'}`);
    }

    await patient.press('videoCall:mute');
    await callOf(doctor).hears(false);
    await patient.press('videoCall:unmute');
    await callOf(doctor).hears();

    await openChat(patient);
    await new ChatPage(patient).say('Can you see my hand?');
    await openChat(doctor);
    await new ChatPage(doctor).rows('Can you see my hand?').waitFor();
    await doctor.screenshot('call-chat');
    for (const phone of [patient, doctor]) await phone.press('notificationsScr:close');

    await doctor.press('encounterScr:patientCard');
    const save = doctor.button(doctor.t('patientCard:saveChanges'));
    assert.ok(await save.isDisabled());
    // The diagnosis has characters that come back escaped in the final check, such as `<` as
    // `&lt;`. The prescription fills nine lines and ends with a break, so its box has to grow to
    // show it all.
    for (const [title, text] of [
      ['patientCard:diagnosis', 'Pulse <90; "flare" (mild), 1.5 %'],
      ['patientCard:prescription', 'قرص 1.5 ملغ\n'.repeat(9)],
    ] as const) {
      await doctor.button(`${doctor.t('healthRecords:edit')}: ${doctor.t(title)}`).click();
      const field = doctor.field(doctor.t(title));
      await field.fill(text);
      assert.ok(await field.evaluate((box) => box.scrollHeight <= box.clientHeight), 'no line is hidden');
    }
    await checkPage(doctor, 'call-patient-card');
    // Just the next diagnosis request fails. Two messages follow in the order below, and the save
    // button must work again once they are dismissed.
    await doctor.page.route(/updateDiagnosis/, (route) => route.fulfill({ status: 500 }), { times: 1 });
    await save.click();
    for (const said of ['AppointmentDetails:dataUpdateSuccess', 'appointmentCard:incon'] as const) {
      await doctor.see(said);
      await doctor.press('changePhone:ok');
    }
    // Caught before it reaches the server, so that the doctor can type while the save is under
    // way.
    const held = await holdNext(doctor.page, /updateDiagnosis/);
    await save.click();
    const request = await held.request;
    // Typed key by key, which adds to the text that `fill` would have replaced.
    await doctor.field(doctor.t('patientCard:diagnosis')).pressSequentially(' Rest.');
    await request.continue();
    await doctor.see('AppointmentDetails:dataUpdateSuccess');
    await doctor.press('changePhone:ok');
    // The words typed during the save are not saved by it. So the patient card shows them once more as the call ends.
    await doctor.press('notificationsScr:close');
    await doctor.press('AppointmentsScreen:endCall');
    // We listen for the response before the click, so a quick answer isn't missed, and the
    // server's record is read after the save is answered.
    await Promise.all([doctor.page.waitForResponse(/updateDiagnosis/), save.click()]);
    const { diagnosis, prescription } = await api<AppointmentDTO>(
      omar,
      'GET',
      `/api/appointment/patient/view/${VISIT}`,
    );
    // The two fields are joined by a space, so `.*` can run from `Rest.` to the first line of the
    // prescription. That line is enough, since `.` stops at a line break.
    assert.match(
      `${diagnosis} ${prescription}`,
      /Pulse &lt;90; &quot;flare&quot; \(mild\), 1.5 % Rest\..*قرص 1.5 ملغ/,
    );
    await doctor.press('changePhone:ok');
    await doctor.press('notificationsScr:close');
    await doctor.see('encounterScr:shareModalMsg');
    await checkPage(doctor, 'call-share');
    await doctor.press('encounterScr:cancel');
    await shows(doctor, 'Home > Profile');

    // The doctor's leaving doesn't close the patient's call. The patient is told, and has to end
    // it too.
    await patient.page.getByRole('heading', { name: patient.t('videoCall:hasGone') }).waitFor();
    await patient.press('AppointmentsScreen:endCall');
    await patient.press('encounterScr:cancel');
    await patient.onRoute('Encounter-Review');
    await checkPage(patient, 'call-review');
    for (const phone of [patient, doctor]) assert.equal(await callOf(phone).stillOpen(), 0);
  },
  { minutes: 4 },
);

/**
 * Lets the server answer and changes just the token, so the app gets well-formed channel
 * information and fails later, when it uses the token.
 */
async function withTokenRunOut(route: Route) {
  const answer = (await (await route.fetch()).json()) as ChannelInfo;
  answer.tokenInformation.token = 'run out';
  await route.fulfill({ json: answer });
}

journey('a patient and a doctor are told why a call cannot start, and retry or leave', async (tools) => {
  // The app shows this message as it stands. The faults further down carry no `message`, and get
  // the general error instead.
  const refusal = { status: 409, json: { error: 'too_late', message: 'The visit is over.' } };
  await Promise.all(
    [amal, omar].map(async (account) => {
      const phone = await join(tools, account, {
        media: undefined,
        before: (page) => page.route(/agora\/rtc/, (route) => route.fulfill(refusal), { times: 1 }),
      });
      await phone.text(refusal.json.message).waitFor();
      await checkPage(phone, 'call-refused');
      await phone.press('appointmentCard:viewDetails');
      await phone.onRoute('AppointmentDetails');
      await phone.press('Generic:goBack');

      const faults = [
        { status: 200, contentType: 'text/html', body: '<html>Back soon</html>' },
        { status: 200, json: {} },
        { status: 500, json: { trace: 'NullPointerException' } },
      ];
      for (const [tries, answer] of faults.entries()) {
        await phone.page.route(/agora\/rtc/, (route) => route.fulfill(answer), { times: 1 });
        // In round 0 the phone is back where the join button is. Rounds 1 and 2 start on the error
        // page, where refreshing is the way to ask again.
        await (tries ? phone.button(phone.t('Generic:refresh')) : phone.joinButton()).click();
        await phone.see('Generic:error');
      }
      // This request is never let go, so the page stays in its loading state for the screenshot,
      // and leaving must work without an answer.
      const { request } = await holdNext(phone.page, /agora\/rtc/);
      await phone.press('Generic:refresh');
      await request;
      await phone.screenshot('call-loading');
      await phone.press('encounterScr:leave');
      await phone.onRoute('Appointments');

      await phone.page.route(/agora\/rtc/, withTokenRunOut, { times: 1 });
      await phone.joinButton().click();
      await phone.see('Generic:error');
      await phone.press('Generic:refresh');
      await phone.button(phone.t('AppointmentsScreen:endCall')).waitFor();
    }),
  );
});

journey('a lost call reconnects by itself, and leaving its page in any way ends it', async (tools) => {
  // The patient's call sockets in the order they were opened. `connectToServer` passes messages on
  // in both directions, so the call works as usual until the test closes a socket.
  const sockets: WebSocketRoute[] = [];
  const patient = await join(tools, amal, {
    before: (page) =>
      page.routeWebSocket(/\/dev\/call$/, (socket) => {
        socket.connectToServer();
        sockets.push(socket);
      }),
  });
  const doctor = await join(tools, omar);
  const [here, there] = [callOf(patient), callOf(doctor)];
  await here.sees(2);

  // Muted before the connection is lost, so that the checks below show whether the reconnected
  // call is still muted.
  await patient.press('videoCall:mute');
  await sockets[0]!.close();
  // Gives the page time to notice the loss. Checked at once, the next line could pass on the state
  // from before it.
  await patient.page.waitForTimeout(1000);
  await here.sees(2);
  await here.hears();
  await there.hears(false);

  // A notification can lead to another page in the middle of a call.
  await patient.open('Notifications');
  await patient.onRoute('Notifications');
  assert.equal(await here.stillOpen(), 0);
  await patient.tab('Screen:home').click();
  await here.sees(2);
  await there.hears(false);

  await patient.press('Generic:goBack');
  await patient.press('encounterScr:yes');
  await shows(patient, 'Home > Profile');
  assert.equal(await here.stillOpen(), 0);

  await doctor.open('More');
  await doctor.press('Menu:logout');
  await doctor.see('landingScreen:caringForYou');
  assert.equal(await there.stillOpen(), 0);
});

journey('a patient without camera and microphone still takes part, and is told why', async (tools) => {
  const patient = await join(tools, amal, { media: [], width: 360, height: 640 });
  const doctor = await join(tools, omar, { width: 360, height: 640 });
  await patient.see('encounterScr:grantPermission');
  await patient.screenshot('call-without-permission');
  await patient.press('changePhone:ok');
  await callOf(patient).hears();
  await callOf(doctor).sees(2);
  for (const phone of [patient, doctor])
    await phone.screenshot(`call-small-${phone === doctor ? 'doctor' : 'patient'}`);
  await doctor.press('encounterScr:patientCard');
  await doctor.screenshot('call-small-card');
});

journey('a user who shares the app after a call can leave with either answer', async (tools) => {
  // One account for each answer. Both answers leave the call, and what follows depends on the
  // account: the doctor has one more offer to turn down, the patient goes to the review.
  for (const [account, answer] of [
    [omar, 'AppointmentDetails:no'],
    [amal, 'encounterScr:yes'],
  ] as const) {
    const phone = await join(tools, account, { media: undefined });
    await phone.press('AppointmentsScreen:endCall');
    await phone.press('encounterScr:allow');
    // This alert takes the place of the share sheet, which the browser lacks.
    await phone.button(/^(OK|حسناً)$/).click();
    await phone.see('encounterScr:sureLeave');
    await phone.press(answer);
    if (account === amal) await phone.onRoute('Encounter-Review');
    else await phone.press('AppointmentsScreen:noThanks');
    await shows(phone, account === amal ? 'Home > Encounter-Review' : 'Home > Profile');
  }
});

journey(
  'a patient whose app restarts can rejoin a call that runs over its time, until he hangs up',
  async (tools) => {
    const [patient, doctor] = await Promise.all([join(tools, amal), join(tools, omar)]);
    // Both must be in the call before the clock moves on by 121 minutes, which takes the visit
    // past its time.
    await callOf(doctor).sees(2);
    tools.backend.passTime(2 * HOUR + MINUTE);
    await patient.page.reload();
    await patient.joinButton().click();
    await callOf(patient).sees(2);
    await patient.press('AppointmentsScreen:endCall');
    await patient.press('encounterScr:cancel');
    await patient.onRoute('Encounter-Review');
    await openDetails(patient, VISIT);
    await patient.gone('appointmentCard:joinCall');
  },
  { languages: ['en'] },
);
