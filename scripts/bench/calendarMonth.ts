/** Prints the longest frame while a doctor's calendar opens and turns, with 500 entries in each month. It asserts nothing. */
import dayjs from 'dayjs';
import type { Browser, Page } from 'playwright-core';
import type { AppointmentDTO, DoctorAvailability } from '@/records';
import { demoAccounts } from '../../backend/demoAccounts';
import { HOUR, toServerTime } from '../../backend/model/time';
import { startBackend, type Backend } from '../../backend/startBackend';
import { apiOf } from '../../e2e/support/apiOf';
import { launchBrowser } from '../../e2e/support/launchBrowser';
import { openWindow } from './openWindow';

const RUNS = 7;
const OF_EACH_KIND = 250;
const WINDOWS = '/api/availability/doctor/getavailability/';
const VISITS = '/api/appointment/doctor/view';

const WATCH_FRAMES = `(function onFrame(last) {
  const now = performance.now();
  globalThis.longestFrame = Math.max(globalThis.longestFrame ?? 0, now - last);
  requestAnimationFrame(() => onFrame(now));
})(performance.now())`;

/** Copies of one of the back end's records, spread over this month and the next. */
async function twoMonthsOf(backend: Backend, path: string, id: keyof (AppointmentDTO & DoctorAvailability)) {
  const [record] = await apiOf(backend)<object[]>(demoAccounts.doctor, 'GET', path);
  return Array.from({ length: 2 * OF_EACH_KIND }, (_, n) => {
    const month = dayjs()
      .startOf('month')
      .add(n % 2, 'month');
    const start = +month + (12 + n * 1.25) * HOUR;
    return { ...record, [id]: n + 1, startTime: toServerTime(start), endTime: toServerTime(start + HOUR) };
  });
}

interface TraceEvent {
  pid: number;
  tid: number;
  /** The time that the event had on a processor, in microseconds. */
  tdur?: number;
  args?: { name?: string };
}

/**
 * Times the longest frame and the longest task. A frame also counts the wait for a processor; a task does not, so
 * its time holds on a busy machine too.
 */
async function longestOf(page: Page, step: () => Promise<unknown>) {
  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories: ['toplevel'] });
  await page.evaluate('longestFrame = 0');
  await step();
  // A list goes on drawing rows after its first ones.
  await page.waitForTimeout(500);
  const frame = await page.evaluate<number>('longestFrame');
  const events: TraceEvent[] = JSON.parse(String(await browser.stopTracing())).traceEvents;
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid} ${tid}`;
  const pageThreads = events.filter(({ args }) => args?.name === 'CrRendererMain').map(threadOf);
  const tasks = events.filter((event) => pageThreads.includes(threadOf(event)));
  return { frame, task: Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000 };
}

async function visit(browser: Browser, backend: Backend) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  for (const [path, id] of [
    [WINDOWS, 'availabilityId'],
    [VISITS, 'appointmentId'],
  ] as const) {
    const json = await twoMonthsOf(backend, path, id);
    await page.route(backend.url + path, (route) => route.fulfill({ json }));
  }
  const phone = await openWindow(page, backend, demoAccounts.doctor);
  await phone.open('Calendar');
  await page.waitForTimeout(1000);
  await page.evaluate(WATCH_FRAMES);

  // We find buttons by their label alone: a search by role would slow the frames that are measured.
  const press = (label: string) => page.locator(`[role=button][aria-label="${label}"]`).last().click();
  const turn = () => press(phone.t('AppointmentWizard:nextMonth'));
  const frames = {
    'month opens': await longestOf(page, async () => {
      await press(phone.t('Calendar:calendar'));
      await page.locator('[role=radiogroup]').waitFor();
    }),
    'month turns': await longestOf(page, turn),
    'list opens': await longestOf(page, () => page.getByText(phone.t('Calendar:dailyView')).click()),
    'list turns': await longestOf(page, turn),
  };
  await page.close();
  return frames;
}

async function measure() {
  const [browser, backend] = await Promise.all([
    launchBrowser(),
    startBackend({ pageDirectory: process.env.PAGE ?? 'dist' }),
  ]);
  const runs: Record<string, { frame: number; task: number }>[] = [];
  for (let run = 0; run < RUNS; run++) runs.push(await visit(browser, backend));
  for (const step of Object.keys(runs[0]!)) {
    const [frame, task] = (['frame', 'task'] as const).map((figure) => {
      const times = runs.map((run) => Math.round(run[step]![figure])).sort((a, b) => a - b);
      return `${times[RUNS >> 1]} ms (worst run ${times.at(-1)})`;
    });
    console.log(`${step.padEnd(13)} longest frame ${frame}, longest task ${task}`);
  }
  await Promise.all([browser.close(), backend.close()]);
}

measure();
