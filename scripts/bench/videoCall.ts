/** Prints how soon the other side shows after "Join", with a camera that has been used before. It asserts nothing. */
import type { Browser } from 'playwright-core';
import { demoAccounts } from '../../backend/demoAccounts';
import { startBackend, type Backend } from '../../backend/startBackend';
import { openDetails } from '../../e2e/support/appointmentPages';
import type { Account } from '../../e2e/support/apiOf';
import { CallWindow, WATCH_CALLS } from '../../e2e/support/CallWindow';
import { launchBrowser } from '../../e2e/support/launchBrowser';
import { openWindow } from './openWindow';

const RUNS = 9;
const VISIT = 1001;

const WARM_UP = `navigator.mediaDevices.getUserMedia({ audio: true, video: true })
  .then((stream) => stream.getTracks().forEach((track) => track.stop()))`;

const joinAndWatch = (join: string) => `new Promise((resolve) => {
  const size = (video) => video.clientWidth * video.clientHeight;
  const pressedAt = performance.now();
  document.querySelector('[role=button][aria-label=${JSON.stringify(join)}]').click();
  (function look() {
    const videos = [...document.querySelectorAll('video')].sort((one, other) => size(other) - size(one));
    if (videos.length < 2) return requestAnimationFrame(look);
    videos[0].requestVideoFrameCallback(() => resolve(performance.now() - pressedAt));
  })();
})`;

async function openVisit(browser: Browser, backend: Backend, as: Account) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    permissions: ['camera', 'microphone'],
  });
  const page = await context.newPage();
  await page.addInitScript(WATCH_CALLS);
  const phone = await openWindow(page, backend, as);
  await openDetails(phone, VISIT);
  await page.evaluate(WARM_UP);
  return phone;
}

async function measure() {
  const [browser, backend] = await Promise.all([
    launchBrowser(),
    startBackend({ pageDirectory: process.env.PAGE ?? 'dist' }),
  ]);
  const doctor = await openVisit(browser, backend, demoAccounts.doctor);
  await doctor.press('appointmentCard:joinCall');
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const patient = await openVisit(browser, backend, demoAccounts.patient);
    times.push(await patient.page.evaluate<number>(joinAndWatch(patient.t('appointmentCard:joinCall'))));
    await new CallWindow(patient).sees(2);
    await patient.page.context().close();
  }
  times.sort((a, b) => a - b);
  console.log(
    `video call    the other side shows ${Math.round(times[RUNS >> 1]!)} ms after "Join", at worst ${Math.round(times.at(-1)!)} ms`,
  );
  await Promise.all([browser.close(), backend.close()]);
}

measure();
