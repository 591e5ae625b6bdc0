/**
 * Prints what a session leaves behind at its sign-out, after one round through all tabs and after ten. Each session
 * also enters a call and an instant room. It asserts nothing.
 */
import type { Browser, WebSocket } from 'playwright-core';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import { demoAccounts } from '../../backend/demoAccounts';
import { HOUR, toServerTime } from '../../backend/model/time';
import { startBackend, type Backend } from '../../backend/startBackend';
import { apiOf } from '../../e2e/support/apiOf';
import { openDetails } from '../../e2e/support/appointmentPages';
import { CallWindow, WATCH_CALLS } from '../../e2e/support/CallWindow';
import { launchBrowser } from '../../e2e/support/launchBrowser';
import { measureMemory } from '../../e2e/support/measureMemory';
import type { Phone } from '../../e2e/support/Phone';
import { roomBooking } from '../../e2e/support/roomBooking';
import { signIn, signOut } from '../../e2e/support/signInSteps';
import { toursSeen } from '../../e2e/support/Wizard';
import { openWindow } from './openWindow';

const VISIT = 1001;
const OMAR = 'presence-21';
const LEILA = 24;
/** The rounds of each session. The first session is no measure: it also loads what all later ones share. */
const SESSIONS = [1, 10, 10, 10];
/**
 * Keeps Chromium from making machine code of what has run often.
 * That would add some 0.3 MB to the heap at each session.
 */
const INTERPRETED = '--js-flags=--jitless';

type Role = keyof typeof demoAccounts;
const CENTRE: Record<Role, TranslationKey> = { patient: 'Screen:book', doctor: 'Appoinments:myClinic' };

/** Opens the doctor's instant room. Each sign-out closes it again. */
const openRoom = (backend: Backend) =>
  apiOf(backend)(demoAccounts.doctor, 'POST', '/api/instantAppointment/auth', {
    socket_id: '1.1',
    channel_name: OMAR,
    user_type: 'doctor',
    id: 21,
    fee: 10,
    room_end_time: toServerTime(Date.now() + HOUR),
  });

async function callAndRoom(phone: Phone, role: Role) {
  await openDetails(phone, VISIT);
  await phone.press('appointmentCard:joinCall');
  await new CallWindow(phone).sees(1);
  if (role === 'doctor') {
    await phone.open('DoctorInstantAppointment');
    await phone.see('DoctorInstantScreen:onlineNote');
  } else {
    await phone.open('StartInstantAppointment', roomBooking(LEILA, 'A cough'));
    await phone.see('appointmentCard:pending');
  }
  await phone.open('Profile');
}

async function visit(browser: Browser, backend: Backend, role: Role) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    permissions: ['camera', 'microphone'],
  });
  const page = await context.newPage();
  const sockets = new Set<WebSocket>();
  page.on('websocket', (socket) => sockets.add(socket.on('close', () => sockets.delete(socket))));
  await page.addInitScript(WATCH_CALLS);
  const phone = await openWindow(page, backend, demoAccounts[role], toursSeen);
  const tabs = ['Screen:offers', CENTRE[role], 'loginScreen:help', 'Screen:more', 'Screen:home'] as const;

  for (const [session, rounds] of SESSIONS.entries()) {
    if (role === 'doctor') await openRoom(backend);
    if (session > 0) await signIn(phone, demoAccounts[role]);
    await phone.tab('Screen:home').waitFor();
    for (let round = 0; round < rounds; round++) {
      if (round === rounds >> 1) await callAndRoom(phone, role);
      for (const tab of tabs) await phone.tab(tab).click();
    }
    await signOut(phone);
    await page.waitForTimeout(3000);
    const call = new CallWindow(phone);
    // `stillOpen` comes before the heap is measured: it makes the watch over calls forget what has ended.
    const open = await call.stillOpen();
    const { megabytes, nodes, listeners } = await measureMemory(page);
    console.log(
      `${role} after ${String(rounds).padStart(2)} rounds: ${megabytes} MB, ${nodes} nodes, ${listeners} listeners, ` +
        `${await call.beats()} timers, ${sockets.size} sockets, ${open} open of the call`,
    );
  }
  await context.close();
}

async function measure() {
  const [browser, backend] = await Promise.all([
    launchBrowser(INTERPRETED),
    startBackend({ pageDirectory: process.env.PAGE ?? 'dist' }),
  ]);
  for (const role of ['patient', 'doctor'] as const) await visit(browser, backend, role);
  await Promise.all([browser.close(), backend.close()]);
}

measure();
