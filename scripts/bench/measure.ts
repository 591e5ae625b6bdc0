/** Prints how soon the landing page's text shows beside an empty page's, and what a dispatch costs. It asserts nothing. */
import { readFileSync, writeFileSync } from 'node:fs';
import type { Browser } from 'playwright-core';
import { startBackend } from '../../backend/startBackend';
import { launchBrowser } from '../../e2e/support/launchBrowser';
import { textsIn } from '../../e2e/support/texts';

const RUNS = 31;
const DISPATCHES = 20_000;
const APP = process.env.PAGE ?? 'dist';
const EMPTY = '.cache/empty';
const LANDING_TEXT = textsIn('en')('landingScreen:caringForYou');

/** Makes the page that of a returning guest, and notes the moment at which it first holds the text. */
const watchFor = (text: string) => `
  localStorage['bench:app:lang'] = 'en';
  localStorage['bench:app:isAppOpenFirstTime'] = 'true';
  new MutationObserver(() => {
    if (document.getElementById('root')?.textContent.includes(${JSON.stringify(text)})) globalThis.shownAt ??= performance.now();
  }).observe(document, { childList: true, subtree: true });`;

const TIME_DISPATCHES = `(() => {
  const started = performance.now();
  for (let count = 0; count < ${DISPATCHES}; count++) vireta.store.dispatch({ type: 'SET_MAIN_BUTTON_VISIBLE', payload: count % 2 === 0 });
  return (performance.now() - started) / ${DISPATCHES};
})()`;

/** Opens the page afresh, waits for the text, and gives the number that the script comes to. */
async function visit(browser: Browser, url: string, text: string, script = 'shownAt') {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript(watchFor(text));
  await page.goto(`${url}/?phone=bench`);
  await page.waitForFunction('globalThis.shownAt');
  const result = await page.evaluate<number>(script);
  await page.close();
  return result;
}

const median = (runs: number[]) => runs.sort((a, b) => a - b)[runs.length >> 1] ?? NaN;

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

  const appRuns: number[] = [];
  const emptyRuns: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    appRuns.push(await visit(browser, app.url, LANDING_TEXT));
    emptyRuns.push(await visit(browser, empty.url, 'Empty'));
  }
  const dispatchMs = await visit(browser, app.url, LANDING_TEXT, TIME_DISPATCHES);

  const [emptyMs, landingMs] = [median(emptyRuns), median(appRuns)];
  console.log(`empty page    ${emptyMs.toFixed(0)} ms`);
  console.log(
    `landing page  ${landingMs.toFixed(0)} ms, ${(landingMs / emptyMs).toFixed(2)} times the empty page`,
  );
  console.log(`one dispatch  ${dispatchMs.toFixed(4)} ms`);
  await Promise.all([browser.close(), app.close(), empty.close()]);
}

measure();
