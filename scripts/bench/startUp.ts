/**
 * Prints how soon the landing page's text shows, beside an empty page's. It asserts nothing.
 * The pages time themselves and no debugger is attached: with one, a single caught error can cost 50 ms.
 */
import { spawn } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { setTimeout as pause } from 'node:timers/promises';
import { startBackend } from '../../backend/startBackend';
import { textsIn } from '../../e2e/support/texts';
import { findBrowser } from '../findBrowser.mjs';

const RUNS = 31;
const APP = process.env.PAGE ?? 'dist';
const LANDING = '.cache/landing';
const EMPTY = '.cache/empty';

/**
 * A script that opens the page as for a returning guest, and puts
 * the moment at which the text first showed into the page's title.
 */
const watchFor = (text: string) => `<script>
  localStorage['bench:app:lang'] = 'en';
  localStorage['bench:app:isAppOpenFirstTime'] = 'true';
  const observer = new MutationObserver(() => {
    if (!document.getElementById('root')?.textContent.includes(${JSON.stringify(text)})) return;
    document.title = performance.now();
    observer.disconnect();
  });
  observer.observe(document, { childList: true, subtree: true });
</script>`;

function writePages() {
  cpSync(APP, LANDING, { recursive: true, filter: (file) => !file.endsWith('.map') });
  const html = readFileSync(`${APP}/index.html`, 'utf8');
  const watched = (text: string) => html.replace(/<title>.*<\/title>/, watchFor(text));
  writeFileSync(`${LANDING}/index.html`, watched(textsIn('en')('landingScreen:caringForYou')));
  writeFileSync(
    `${EMPTY}/index.html`,
    watched('Empty').replace(/<script src.*<\/script>/, '<script src="/page.js" defer></script>'),
  );
}

async function openBrowser() {
  const profile = mkdtempSync(`${tmpdir()}/start-up-`);
  const asRoot = process.getuid?.() === 0 ? ['--no-sandbox'] : [];
  const flags = [
    '--headless',
    '--no-first-run',
    '--disable-background-networking',
    '--remote-debugging-port=0',
  ];
  const browser = spawn(findBrowser()!, [...flags, ...asRoot, `--user-data-dir=${profile}`, 'about:blank'], {
    detached: true,
  });
  const portFile = `${profile}/DevToolsActivePort`;
  // The browser creates the file before it writes the port into it.
  const readPort = () => (existsSync(portFile) ? readFileSync(portFile, 'utf8').split('\n')[0] : '');
  while (!readPort()) await pause(50);
  const port = readPort();

  const ask = async (path: string, method = 'GET') =>
    (await fetch(`http://127.0.0.1:${port}/json/${path}`, { method })).text();
  return {
    async timeOf(url: string) {
      const { id } = JSON.parse(await ask(`new?${url}/?phone=bench`, 'PUT')) as { id: string };
      for (;;) {
        await pause(50);
        const pages = JSON.parse(await ask('list')) as { id: string; title: string }[];
        const shownAt = Number(pages.find((page) => page.id === id)?.title);
        if (!shownAt) continue;
        await ask(`close/${id}`);
        return shownAt;
      }
    },
    async close() {
      const closed = new Promise((resolve) => browser.on('exit', resolve));
      // Ends all of the browser's processes: one that is left would go on writing into the profile.
      process.kill(-browser.pid!, 'SIGKILL');
      await closed;
      rmSync(profile, { recursive: true, force: true, maxRetries: 5, retryDelay: 500 });
    },
  };
}

const median = (runs: number[]) => runs.sort((a, b) => a - b)[runs.length >> 1] ?? NaN;

async function measure() {
  writePages();
  const [browser, landing, empty] = await Promise.all([
    openBrowser(),
    startBackend({ pageDirectory: LANDING }),
    startBackend({ pageDirectory: EMPTY }),
  ]);
  const landingRuns: number[] = [];
  const emptyRuns: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    landingRuns.push(await browser.timeOf(landing.url));
    emptyRuns.push(await browser.timeOf(empty.url));
  }
  const [emptyMs, landingMs] = [median(emptyRuns), median(landingRuns)];
  console.log(`empty page    ${emptyMs.toFixed(0)} ms`);
  console.log(
    `landing page  ${landingMs.toFixed(0)} ms, ${(landingMs / emptyMs).toFixed(2)} times the empty page`,
  );
  await Promise.all([browser.close(), landing.close(), empty.close()]);
}

measure();
