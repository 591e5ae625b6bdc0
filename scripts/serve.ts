/** Runs the local back end and the app's development server until Ctrl-C. */
import { spawn } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { demoAccounts, SMS_CODE } from '../backend/demoAccounts';
import { startBackend } from '../backend/startBackend';
import { bundleApp } from './bundleApp';
import { phonesPage, spaced } from './phonesPage';
import { stop } from './stop.mjs';

const PORTS_TO_TRY = 20;

const isTaken = (port: number) =>
  new Promise<boolean>((answer) => {
    const probe = connect(port, 'localhost');
    probe
      .on('error', () => answer(false))
      .on('connect', () => {
        probe.destroy();
        answer(true);
      });
  });

async function freePortFrom(first: number, setting: string): Promise<number> {
  for (let port = first; port < first + PORTS_TO_TRY; port++) if (!(await isTaken(port))) return port;
  return stop(
    `Ports ${first} to ${first + PORTS_TO_TRY - 1} are all taken: free one, or name another in ${setting}.`,
  );
}

function startApp(port: number, backendUrl: string) {
  const app = spawn(
    process.execPath,
    ['node_modules/expo/bin/cli', 'start', '--localhost', '--port', String(port)],
    {
      env: {
        ...process.env,
        // With CI set the development server stops watching for edits.
        CI: undefined,
        EXPO_PUBLIC_LOCAL_BACKEND: backendUrl,
        EXPO_OFFLINE: '1',
        EXPO_NO_DOTENV: '1',
        EXPO_NO_TELEMETRY: '1',
      },
      stdio: ['ignore', 'pipe', 'inherit'],
    },
  );
  // We pass the output on ourselves. If the server had the terminal,
  // it would offer a QR code and keys that do nothing here.
  app.stdout.pipe(process.stdout);
  app.on('exit', (code) =>
    code ? stop("The app's server has stopped: the lines above say why.") : process.exit(),
  );
  process.on('exit', () => app.kill());
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());
}

/** Writes the page and gives its folder. The back end serves that, so that no third port is needed. */
function writePhonesPage(appAddress: string) {
  const folder = `.cache/start/${new URL(appAddress).port}`;
  mkdirSync(folder, { recursive: true });
  writeFileSync(`${folder}/index.html`, phonesPage(appAddress));
  return folder;
}

function openInBrowser(address: string) {
  const opener = { darwin: 'open', win32: 'explorer' }[process.platform as string] ?? 'xdg-open';
  // If nothing can open the page, its user still has the printed address.
  spawn(opener, [address], { stdio: 'ignore', detached: true })
    .on('error', () => {})
    .unref();
}

async function serve() {
  const backendPort = await freePortFrom(Number(process.env.BACKEND_PORT ?? 4000), 'BACKEND_PORT');
  const appPort = await freePortFrom(Number(process.env.PORT ?? 8081), 'PORT');
  const appAddress = `http://localhost:${appPort}/`;
  const pageDirectory = writePhonesPage(appAddress);
  const backend = await startBackend({
    port: backendPort,
    country: process.env.COUNTRY,
    pageDirectory,
    sessionsFile: `.cache/start/sessions-${backendPort}.json`,
  });
  startApp(appPort, backend.url);
  await bundleApp(appAddress);

  // This page must have the app's own host name: a browser may deny storage to the frames of another site.
  const bothPhones = `http://localhost:${backendPort}/`;
  console.log(`\nVireta is running. Both phones, side by side: ${bothPhones}\n`);
  for (const [role, { phone, password }] of Object.entries(demoAccounts))
    console.log(
      `  ${role.padEnd(8)} ${`${appAddress}?phone=${role}`.padEnd(38)} ${spaced(phone)}  ${password}`,
    );
  console.log(
    `\nThe code of every SMS is ${SMS_CODE}. The back end is at ${backend.url}. Ctrl-C ends both.\n`,
  );
  if (process.stdout.isTTY) openInBrowser(bothPhones);
}

serve().catch((error: Error) => stop(`Vireta could not start (${error.message}): mend that and try again.`));
