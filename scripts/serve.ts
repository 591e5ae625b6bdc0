/** The local back end and the app's development server, until Ctrl-C. */
import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';
import { demoAccounts, SMS_CODE } from '../backend/demoAccounts';
import { startBackend } from '../backend/startBackend';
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
      stdio: ['ignore', 'inherit', 'inherit'],
    },
  );
  app.on('exit', (code) =>
    code ? stop("The app's server has stopped: the lines above say why.") : process.exit(),
  );
  process.on('exit', () => app.kill());
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());
}

/** Waits for the server and has it bundle the app, so that the printed addresses open at once. */
async function bundle(address: string) {
  let page: Response | undefined;
  while (!(page = await fetch(address).catch(() => undefined))) await pause(300);
  const script = /<script src="([^"]+)"/.exec(await page.text())?.[1];
  if (script) await (await fetch(new URL(script.replace('lazy=true', 'lazy=false'), address))).arrayBuffer();
}

function openInBrowser(address: string) {
  const opener = { darwin: 'open', win32: 'explorer' }[process.platform as string] ?? 'xdg-open';
  // Where nothing can open it, the printed address serves.
  spawn(opener, [address], { stdio: 'ignore', detached: true })
    .on('error', () => {})
    .unref();
}

async function serve() {
  const backendPort = await freePortFrom(Number(process.env.BACKEND_PORT ?? 4000), 'BACKEND_PORT');
  const backend = await startBackend({ port: backendPort, country: process.env.COUNTRY });
  const appPort = await freePortFrom(Number(process.env.PORT ?? 8081), 'PORT');
  const address = `http://localhost:${appPort}/`;
  startApp(appPort, backend.url);
  await bundle(address);

  console.log('\nVireta is running. Open each phone in a narrow window of its own:\n');
  for (const [role, { phone, password }] of Object.entries(demoAccounts)) {
    const spaced = phone.replace(/(\+218)(\d\d)(\d{3})/, '$1 $2 $3 ');
    console.log(`  ${role.padEnd(8)} ${`${address}?phone=${role}`.padEnd(38)} ${spaced}  ${password}`);
  }
  console.log(
    `\nThe code of every SMS is ${SMS_CODE}. The back end is at ${backend.url}. Ctrl-C ends both.\n`,
  );
  if (process.stdout.isTTY) openInBrowser(`${address}?phone=patient`);
}

serve().catch((error: Error) => stop(`Vireta could not start (${error.message}): mend that and try again.`));
