/** Prints how fast the built page starts beside an empty one, and what a dispatch costs. It asserts nothing. */
import { readFileSync, writeFileSync } from 'node:fs';
import type { Browser, Page } from 'playwright-core';
import { startBackend } from '../../backend/startBackend';
import { launchBrowser } from '../../e2e/support/launchBrowser';

const RUNS = 31;
const DISPATCHES = 20_000;
const APP = process.env.PAGE ?? 'dist';
const EMPTY = '.cache/empty';

const WATCH_RENDERS = `
  globalThis.renders = {};
  new MutationObserver(() => {
    const root = document.getElementById('root');
    if (root?.querySelector('[role=progressbar]') || root?.textContent) renders.first ??= performance.now();
    if (root?.querySelector('[role=img]') || root?.textContent) renders.screen ??= performance.now();
  }).observe(document, { childList: true, subtree: true });`;

const TIME_DISPATCHES = `(() => {
  const started = performance.now();
  for (let count = 0; count < ${DISPATCHES}; count++) vireta.store.dispatch({ type: 'SET_MAIN_BUTTON_VISIBLE', payload: count % 2 === 0 });
  return (performance.now() - started) / ${DISPATCHES};
})()`;

type Renders = { first: number; screen: number };

async function visit<Result>(browser: Browser, url: string, read: (page: Page) => Promise<Result>) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript(WATCH_RENDERS);
  await page.goto(url);
  await page.waitForFunction('renders.screen');
  const result = await read(page);
  await page.close();
  return result;
}

const median = (runs: Renders[], moment: keyof Renders) =>
  runs.map((run) => run[moment]).sort((a, b) => a - b)[runs.length >> 1] ?? NaN;

async function measure() {
  const html = readFileSync(`${APP}/index.html`, 'utf8');
  writeFileSync(
    `${EMPTY}/index.html`,
    html.replace(/<script.*<\/script>/s, '<script src="/page.js" defer></script>'),
  );
  const [browser, app, empty] = await Promise.all([
    launchBrowser(),
    startBackend({ pageDirectory: APP }),
    startBackend({ pageDirectory: EMPTY }),
  ]);

  const appRuns: Renders[] = [];
  const emptyRuns: Renders[] = [];
  for (let run = 0; run < RUNS; run++) {
    appRuns.push(await visit(browser, app.url, (page) => page.evaluate('renders')));
    emptyRuns.push(await visit(browser, empty.url, (page) => page.evaluate('renders')));
  }
  const dispatchMs = await visit(browser, app.url, (page) => page.evaluate<number>(TIME_DISPATCHES));

  const baseline = median(emptyRuns, 'first');
  const beside = (ms: number) => `${ms.toFixed(0)} ms, ${(ms / baseline).toFixed(2)} times the empty page`;
  console.log(`empty page    ${baseline.toFixed(0)} ms`);
  console.log(`first render  ${beside(median(appRuns, 'first'))}`);
  console.log(`first screen  ${beside(median(appRuns, 'screen'))}`);
  console.log(`one dispatch  ${dispatchMs.toFixed(4)} ms`);
  await Promise.all([browser.close(), app.close(), empty.close()]);
}

measure();
