import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import type { AccountId, PushPayload } from '@/records';
import { createApp } from './createApp';
import { keepSessions } from './keepSessions';
import { passTime, runClock } from './model/appointmentClock';
import { push } from './model/notifications';
import { seedState, type SeedOptions } from './seeds/seedState';
import { serveSockets } from './serveSockets';

const CLOCK_BEAT_MS = 1000;

export interface BackendOptions extends SeedOptions {
  /** 0 takes any free port. */
  port?: number;
  /** A built page to serve beside the API. */
  pageDirectory?: string;
  /** The file in which sessions outlast a restart. */
  sessionsFile?: string;
}

/** A freshly seeded back end on the loopback address. Rejects when it cannot listen. */
export async function startBackend({
  port = 0,
  pageDirectory,
  sessionsFile,
  ...seedOptions
}: BackendOptions = {}) {
  const state = seedState(seedOptions);
  if (sessionsFile) keepSessions(state, sessionsFile);
  // The tests in `e2e/phones` run the app in this process, and can block it for seconds. So idle connections
  // never time out, or one might end just as the app sends its next request.
  const server = createServer(
    { keepAliveTimeout: 0 },
    getRequestListener(createApp(state, pageDirectory).fetch),
  );
  const endSockets = serveSockets(server, state);
  await once(server.listen(port, '127.0.0.1'), 'listening');
  const clock = setInterval(() => runClock(state), CLOCK_BEAT_MS).unref();
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    /** Sends a push to the account's devices, and says how many open sockets got it. */
    push: (accountId: AccountId, data: PushPayload) => push(state, accountId, data),
    /** Lets so many milliseconds pass for appointments and instant rooms, and for nothing else. */
    passTime: (span: number) => passTime(state, span),
    close: () =>
      new Promise<void>((resolve) => {
        clearInterval(clock);
        server.close(() => resolve());
        server.closeAllConnections();
        endSockets();
      }),
  };
}

export type Backend = Awaited<ReturnType<typeof startBackend>>;
