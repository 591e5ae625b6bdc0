import assert from 'node:assert/strict';
import type { Route } from 'playwright-core';
import type { AppointmentDTO, DoctorId, PatientProfile } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { HOUR } from '../backend/model/time';
import { openDetails } from './support/appointmentPages';
import { journey, type JourneyTools } from './support/journey';
import { connectionLost } from './support/loseAnswer';
import type { Phone } from './support/Phone';
import { place } from './support/place';
import { roomBooking } from './support/roomBooking';
import { roomDoctor } from './support/roomDoctor';
import { toursSeen } from './support/Wizard';

const { patient: amal } = demoAccounts;
/** In these journeys Leila's room costs 10 dollars, and Samir's 20. */
const LEILA = 24;
const SAMIR = 27;
const LEAVE = /instantAppointment\/leaveRoom$/;

type Doctor = ReturnType<typeof roomDoctor>;
type Steps = (phone: Phone, doctors: { leila: Doctor; samir: Doctor }, tools: JourneyTools) => Promise<void>;

async function enter(phone: Phone, doctor: DoctorId) {
  await phone.open('StartInstantAppointment', roomBooking(doctor, `For ${doctor}`));
  await place(phone, 1);
}
async function restart({ page, tab }: Phone) {
  await page.reload();
  await tab('Screen:home').waitFor();
}
const comeBack = (phone: Phone) => phone.press('DoctorInstantScreen:rejoinAppointment');
async function leave(phone: Phone) {
  await phone.press('AppointmentDetails:leaveRoom');
  await phone.press('Doctors:continue');
  await phone.onRoute('Profile');
}
/** Waits until the patient is in the call, and the server knows it from the phone's request for the call's token. */
async function inCall(phone: Phone) {
  const asked = phone.page.waitForResponse(/agora\/rtc/);
  await phone.onRoute('Encounter');
  await asked;
}

/**
 * What happens to a patient in instant rooms. Her booking with each doctor ends declined (103), conducted (106) or
 * cancelled (108), and she pays only for a conducted one.
 */
const cases: [name: string, steps: Steps, ends: Record<DoctorId, number>, paid: number][] = [
  [
    'she moves to another doctor, is seen there, and moves on to a third',
    async (phone, { samir }) => {
      await enter(phone, LEILA);
      await enter(phone, SAMIR);
      await samir.next();
      await samir.start();
      await phone.see('AppointmentDetails:joinEncounter');
      await Promise.all([inCall(phone), phone.press('encounterScr:yes')]);
      await phone.open('Profile');
      // The call is still open. She does not give it up by going to another doctor.
      await phone.see('DoctorInstantScreen:rejoinAppointment');
      await enter(phone, 22);
      await leave(phone);
    },
    { 22: 108, [LEILA]: 108, [SAMIR]: 106 },
    20,
  ],
  [
    'her app is killed while she books a second room, whose doctor then declines her',
    async (phone, { samir }) => {
      await enter(phone, LEILA);
      const booked = new Promise<void>((resolve) =>
        phone.page.route(/instantAppointment\/auth$/, (route) => route.fetch().then(() => resolve()), {
          times: 1,
        }),
      );
      await phone.open('StartInstantAppointment', roomBooking(SAMIR, 'For 27'));
      await booked;
      await restart(phone);
      await comeBack(phone);
      await place(phone, 1);
      await samir.next();
      await samir.decline('Please see a surgeon');
      await phone.text('Please see a surgeon').waitFor();
    },
    { [LEILA]: 108, [SAMIR]: 103 },
    0,
  ],
  [
    'her app is killed before the server learns that she has left the first room, and again while in review',
    async (phone, { samir }) => {
      await phone.page.route(LEAVE, connectionLost);
      await enter(phone, LEILA);
      await enter(phone, SAMIR);
      await phone.page.unroute(LEAVE);
      const left = phone.page.waitForResponse(LEAVE);
      await restart(phone);
      await left;
      await samir.next();
      await comeBack(phone);
      await phone.see('appointmentCard:inReview');
      await restart(phone);
      await samir.start();
      // The app asks her to join, though she has not entered the room again since the restart.
      await phone.see('AppointmentDetails:joinEncounter');
      await Promise.all([inCall(phone), phone.press('encounterScr:yes')]);
    },
    { [LEILA]: 108, [SAMIR]: 106 },
    20,
  ],
  [
    'her second booking seems lost and arrives late, and the first doctor calls her during another visit',
    async (phone, { leila }) => {
      await enter(phone, LEILA);
      let arrive = () => {};
      const hold = async (route: Route) => {
        const request = route.request();
        const [url, headers, body] = [request.url(), await request.allHeaders(), request.postData()];
        arrive = () => void fetch(url, { method: 'POST', headers, body });
        await route.abort();
      };
      await phone.page.route(/instantAppointment\/auth$/, hold, { times: 1 });
      await phone.open('StartInstantAppointment', roomBooking(SAMIR, 'For 27'));
      await comeBack(phone);
      await place(phone, 1);
      arrive();
      await phone.see('AppointmentsScreen:lateBookingGivenUp');
      await phone.screenshot('late-booking');
      await leila.next();
      // The doctor calls her during another visit, and the app asks her to join only after it.
      await openDetails(phone, 1001);
      await Promise.all([inCall(phone), phone.joinButton().click()]);
      await leila.start();
      await phone.press('AppointmentsScreen:endCall');
      await phone.press('encounterScr:cancel');
      await phone.screenshot('called-after-visit');
      await Promise.all([inCall(phone), phone.press('encounterScr:yes')]);
    },
    { [LEILA]: 106, [SAMIR]: 108 },
    10,
  ],
  [
    'the server refuses to end her first stay, and she leaves the second room, which is open on two phones',
    async (phone, { leila }, { openPhone }) => {
      await phone.page.route(
        LEAVE,
        (route) => route.fulfill({ status: 409, json: { error: 'wrong_status' } }),
        {
          times: 1,
        },
      );
      await enter(phone, LEILA);
      await enter(phone, SAMIR);
      await phone.see('AppointmentsScreen:earlierRoomKept');
      await phone.screenshot('earlier-room-kept');
      const second = await openPhone({ as: amal, stored: toursSeen });
      await enter(second, SAMIR);
      await leave(phone);
      await second.gone('AppointmentDetails:leaveRoom');
      assert.equal(await second.page.getByRole('dialog').count(), 0);
      await leila.close();
    },
    { [LEILA]: 108, [SAMIR]: 108 },
    0,
  ],
  [
    'she books on one phone, and moves to another doctor on a second phone',
    async (phone, _, { openPhone }) => {
      await enter(phone, LEILA);
      const second = await openPhone({ as: amal, stored: toursSeen });
      await enter(second, SAMIR);
      // The first phone tells her at once that its stay has ended, long before the room closes.
      await phone.see('AppointmentDetails:alert');
    },
    { [LEILA]: 108, [SAMIR]: 108 },
    0,
  ],
  [
    'she leaves just as the doctor begins the call, comes back, leaves and comes back again',
    async (phone, { leila }) => {
      await enter(phone, LEILA);
      await leila.next();
      await phone.see('appointmentCard:inReview');
      const beginFirst = (route: Route) => leila.start().then(() => route.continue());
      await phone.page.route(LEAVE, beginFirst, { times: 1 });
      await leave(phone);
      await phone.see('AppointmentsScreen:callBegunMeanwhile');
      await phone.screenshot('call-begun-meanwhile');
      await comeBack(phone);
      await phone.press('AppointmentWizard:back');
      await phone.press('AppointmentDetails:leaveRoom');
      await phone.see('AppointmentsScreen:callBegun');
      await phone.screenshot('leave-begun-call');
      await phone.press('Doctors:continue');
      await phone.onRoute('Profile');
      await phone.screenshot('home-rejoin');
      await comeBack(phone);
      await Promise.all([inCall(phone), phone.press('AppointmentsScreen:joinConsultation')]);
    },
    { [LEILA]: 106 },
    10,
  ],
];

for (const [name, steps, ends, paid] of cases)
  journey(
    `a patient in instant rooms pays only for a visit that took place: ${name}`,
    async (tools) => {
      const { api, backend, openPhone } = tools;
      const balance = async () =>
        (await api<PatientProfile>(amal, 'GET', '/api/patient/profile/')).user.balance ?? 0;
      const [leila, samir] = [roomDoctor(api, LEILA), roomDoctor(api, SAMIR)];
      await leila.close();
      await leila.open(10);
      await samir.open(20);
      const before = await balance();

      const phone = await openPhone({ as: amal, stored: toursSeen });
      await steps(phone, { leila, samir }, tools);
      backend.passTime(3 * HOUR);
      const visits = await api<AppointmentDTO[]>(amal, 'GET', '/api/appointment/patient/view/');
      const stays = visits.filter(({ problemDetails }) => problemDetails?.startsWith('For '));
      assert.deepEqual(Object.fromEntries(stays.map(({ doctor, status }) => [doctor?.id, status])), ends);
      assert.deepEqual([stays.length, before - (await balance())], [Object.keys(ends).length, paid]);
    },
    // In Arabic the back end leaves out all that another server might not send.
    { languages: ['ar'] },
  );
