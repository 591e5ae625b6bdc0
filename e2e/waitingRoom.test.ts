import assert from 'node:assert/strict';
import type { Page, WebSocketRoute } from 'playwright-core';
import type { AppointmentDTO, DoctorId, PatientProfile, PatientRoomStay } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { openDetails, withoutPushes } from './support/appointmentPages';
import type { Api } from './support/apiOf';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import { connectionLost, loseAnswer } from './support/loseAnswer';
import type { Phone } from './support/Phone';
import { place } from './support/place';
import { playClock } from './support/playClock';
import { roomBooking } from './support/roomBooking';
import { roomDoctor } from './support/roomDoctor';
import { signOut } from './support/signInSteps';

const { patient } = demoAccounts;
const other = { phone: '+218910000003', password: 'patient-demo' };
/** Two doctors whose waiting rooms are open from the start. Leila's is free, Hana's costs 15 dollars. */
const LEILA = 24;
const HANA = 22;

const enter = (phone: Phone, doctor: DoctorId) =>
  phone.open('StartInstantAppointment', roomBooking(doctor, 'A rash'));
const balance = async (api: Api) =>
  (await api<PatientProfile>(patient, 'GET', '/api/patient/profile/')).user.balance ?? 0;
const visits = async (api: Api) =>
  (await api<AppointmentDTO[]>(patient, 'GET', '/api/appointment/patient/view/')).filter(
    ({ status }) => Number(status) > 100,
  );

journey(
  'a patient moves up the line, corrects the complaint, and is called to the consultation',
  async (tools) => {
    const leila = roomDoctor(tools.api, LEILA);
    const yousef = await tools.openPhone({ as: other });
    await enter(yousef, LEILA);
    await place(yousef, 1);
    const amal = await tools.openPhone({ as: patient, width: 360, height: 640 });
    await enter(amal, LEILA);
    await place(amal, 2);
    const status = (await amal.text(amal.t('AppointmentDetails:appointmentStatus')).boundingBox())!;
    const leave = (await amal.button(amal.t('AppointmentDetails:leaveRoom')).boundingBox())!;
    assert.ok(status.y + status.height < leave.y, 'the status shows without scrolling');
    await checkPage(amal, 'waiting-room');

    const complaint = amal.field(amal.t('AppointmentDetails:problemDes'));
    await amal.press('AppointmentDetails:editDes');
    await complaint.fill('');
    await amal.see('AppointmentDetails:instantDescriptionErr');
    await complaint.fill('A rash <90');
    await amal.press('AppointmentDetails:editDes');
    await complaint.waitFor({ state: 'hidden' });
    await amal.text(/^A rash/).waitFor();
    await amal.press('AppointmentDetails:editDes');
    await leila.next();
    await place(amal, 1);
    assert.equal(await complaint.inputValue(), 'A rash <90');
    await checkPage(amal, 'waiting-room-edit');
    await amal.press('AppointmentDetails:update');
    await amal.see('Generic:success');
    await amal.button(amal.t('AppointmentDetails:cancel')).waitFor({ state: 'hidden' });

    // The doctor calls her in while she looks at another page.
    await amal.tab('Screen:home').click();
    await leila.decline('Please see a surgeon');
    await yousef.text('Please see a surgeon').waitFor();
    await yousef.see('appointmentCard:declined');
    await yousef.screenshot('waiting-room-declined');
    await leila.next();
    await leila.start();
    await amal.see('AppointmentDetails:joinEncounter');
    await amal.screenshot('waiting-room-question');
    await amal.press('AppointmentDetails:no');
    await amal.tab('Screen:book').click();
    await amal.see('AppointmentsScreen:joinConsultation');
    await checkPage(amal, 'waiting-room-called');
    await amal.press('AppointmentsScreen:joinConsultation');
    await amal.onRoute('Encounter');
  },
);

journey('a patient who leaves a room is refunded, or stays if leaving fails', async ({ openPhone, api }) => {
  const before = await balance(api);
  const amal = await openPhone({ as: patient });
  await enter(amal, HANA);
  await place(amal, 1);
  assert.ok((await balance(api)) < before);

  const leave = async () => {
    await amal.press('AppointmentDetails:leaveRoom');
    await amal.see('AppointmentsScreen:waitingListFeeModalMsg');
    await amal.screenshot('waiting-room-leave');
    await amal.press('Doctors:continue');
  };
  await amal.page.route(/leaveRoom$/, connectionLost, { times: 1 });
  await leave();
  await amal.see('DoctorInstantScreen:errorLeaveRoom');
  await place(amal, 1);
  await leave();
  await amal.onRoute('Profile');
  assert.equal(await balance(api), before);
  assert.equal((await amal.stored()).isSubbed, undefined);
});

journey('a patient who enters a room and gets no answer is booked once', async ({ openPhone, api }) => {
  const amal = await openPhone({ as: patient });
  await loseAnswer(amal, /instantAppointment\/auth$/);
  await enter(amal, HANA);
  await place(amal, 1);
  assert.equal((await visits(api)).filter(({ status }) => status === 101).length, 1);
});

journey('a patient keeps the place over a restart, until the room closes', async ({ openPhone, api }) => {
  const leila = roomDoctor(api, LEILA);
  const amal = await openPhone({ as: patient });
  await enter(amal, LEILA);
  await place(amal, 1);
  await amal.page.reload();
  await amal.tab('Screen:home').waitFor();
  await leila.next();
  await amal.open('SpecialitiesInstant', { type: 'instant' });
  await amal.press('DoctorInstantScreen:rejoinAppointment');
  await amal.see('appointmentCard:inReview');
  assert.equal((await visits(api)).filter(({ status }) => status === 102).length, 1);

  await amal.page.reload();
  await amal.tab('Screen:home').waitFor();
  await leila.close();
  await amal.open('SpecialitiesInstant', { type: 'instant' });
  await amal.press('encounterScr:yes');
  await amal.button(amal.t('DoctorInstantScreen:rejoinAppointment')).waitFor({ state: 'hidden' });
  assert.equal((await amal.stored()).isSubbed, undefined);
});

journey('a patient who is declined while the app is closed learns why at its next start', async (tools) => {
  const { openPhone, api } = tools;
  const leila = roomDoctor(api, LEILA);
  const amal = await openPhone({ as: patient, before: withoutPushes });
  const page = amal.page.url();
  await enter(amal, LEILA);
  await place(amal, 1);
  await amal.press('AppointmentDetails:editDes');
  await amal.field(amal.t('AppointmentDetails:problemDes')).fill('A rash and fever');
  await amal.page.goto('about:blank');
  await leila.next();
  await leila.decline('This needs emergency care');
  // The patient is told at every start until she confirms.
  for (let starts = 0; starts < 2; starts++) {
    await amal.page.goto(page);
    await amal.text(/emergency care/).waitFor();
  }
  await checkPage(amal, 'declined-while-closed');
  await amal.press('encounterScr:yes');
  await openDetails(amal, Number((await visits(api))[0]!.appointmentId));
  await amal.text(/emergency care/).waitFor();
  assert.equal((await amal.stored()).isSubbed, undefined);
  // The unsaved complaint is gone, so the sign-out must not ask about unsaved words.
  await signOut(amal);
});

journey('a patient joins a begun call from its details, and is asked before she leaves', async (tools) => {
  const { openPhone, api } = tools;
  const leila = roomDoctor(api, LEILA);
  const amal = await openPhone({ as: patient, before: withoutPushes });
  await enter(amal, LEILA);
  await place(amal, 1);
  // The words that she is typing are still there when her turn comes.
  const complaint = amal.field(amal.t('AppointmentDetails:problemDes'));
  await amal.press('AppointmentDetails:editDes');
  await complaint.fill('A rash since May');
  await leila.next();
  await amal.see('appointmentCard:inReview');
  assert.equal(await complaint.inputValue(), 'A rash since May');
  await leila.start();
  await amal.press('AppointmentDetails:no');
  await openDetails(amal, Number((await visits(api))[0]!.appointmentId));
  await Promise.all([amal.page.waitForResponse(/agora\/rtc/), amal.joinButton().click()]);
  await amal.open('Profile');
  await amal.press('DoctorInstantScreen:rejoinAppointment');
  await amal.press('AppointmentWizard:back');
  await amal.see('appointmentCard:approved');
  await amal.press('AppointmentDetails:leaveRoom');
  await amal.see('AppointmentsScreen:callBegun');
  await amal.press('Doctors:continue');
  await amal.see('AppointmentsScreen:callBegunMeanwhile');
});

journey('a patient whom a closed room refuses reads why and is led back', async ({ openPhone, api }) => {
  await roomDoctor(api, LEILA).close();
  const amal = await openPhone({ as: patient });
  await enter(amal, LEILA);
  await amal.text(/no new patients|مرضى جدد/).waitFor();
  await amal.onRoute('BookAppointmentOption');
});

journey(
  'a patient whose doctor stays away for ten minutes is told so, and led home',
  async ({ openPhone, api, backend }) => {
    const cutOff = await roomDoctor(api, LEILA).connect(backend);
    const amal = await openPhone({ as: patient, before: playClock });
    await enter(amal, LEILA);
    await place(amal, 1);
    cutOff();
    await amal.see('AppointmentsScreen:doctorAway');
    for (let minutes = 0; minutes < 11; minutes++) await amal.page.clock.runFor(60_000);
    await amal.see('AppointmentDetails:doctorLeft');
    await amal.press('encounterScr:yes');
    await amal.onRoute('Profile');
    assert.equal((await amal.stored()).isSubbed, undefined);
  },
  { languages: ['ar'] },
);

/** A phone's connection, to the room and to all else, which the journey can cut. */
function phoneConnection() {
  let isCut = false;
  const sockets: WebSocketRoute[] = [];
  return {
    before: (page: Page) =>
      page.routeWebSocket(/\/app\//, (socket) => {
        if (isCut) return socket.close();
        sockets.push(socket);
        socket.connectToServer();
      }),
    async cut({ page }: Phone, cut: boolean) {
      isCut = cut;
      await page.context().setOffline(cut);
      for (const socket of sockets.splice(0)) void socket.close();
    },
  };
}

journey(
  'a patient who has lost the connection learns what has happened in the room once it is back',
  async ({ openPhone, api, backend }) => {
    const leila = roomDoctor(api, LEILA);
    const cutOff = await leila.connect(backend);
    const connection = phoneConnection();
    const amal = await openPhone({ as: patient, before: connection.before });
    await enter(amal, LEILA);
    await place(amal, 1);

    // The doctor's connection is cut, and then the patient's own. The app
    // must still count from the moment at which the doctor's was cut.
    cutOff();
    await amal.see('AppointmentsScreen:doctorAway');
    const { removeRoomTime } = await amal.stored();
    await connection.cut(amal, true);
    await amal.see('AppointmentDetails:conectivityIssue');
    await connection.cut(amal, false);
    await amal.see('AppointmentsScreen:doctorAway');
    await amal.screenshot('waiting-room-doctor-away');
    assert.equal((await amal.stored()).removeRoomTime, removeRoomTime);
    const cutOffAgain = await leila.connect(backend);
    await amal.gone('AppointmentsScreen:doctorAway');

    await connection.cut(amal, true);
    await leila.next();
    await amal.page.waitForTimeout(5000);
    await connection.cut(amal, false);
    await amal.see('appointmentCard:inReview');

    await connection.cut(amal, true);
    await leila.close();
    cutOffAgain();
    await connection.cut(amal, false);
    await amal.see('AppointmentDetails:alert');
    await amal.screenshot('waiting-room-closed');
    await amal.press('encounterScr:yes');
    await amal.onRoute('Profile');
    const { status } = await api<PatientRoomStay>(patient, 'POST', '/api/instantAppointment/getPatientData', {
      channel_name: `presence-${LEILA}`,
    });
    assert.equal(status, 108);
  },
);
