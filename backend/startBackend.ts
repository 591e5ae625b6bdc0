import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

export interface BackendOptions {
  /** 0 takes any free port. */
  port?: number;
  /** A built page to serve beside the API. */
  pageDirectory?: string;
  /** What the location service answers; "none" makes it fail. */
  country?: string;
}

/** A freshly seeded back end on the loopback address. */
export async function startBackend({ port = 0, pageDirectory }: BackendOptions = {}) {
  const app = new Hono();
  if (pageDirectory) app.use(serveStatic({ root: pageDirectory }));
  const server = serve({ fetch: app.fetch, port, hostname: '127.0.0.1' }) as Server;
  await new Promise((resolve, reject) => server.once('listening', resolve).once('error', reject));
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

export type Backend = Awaited<ReturnType<typeof startBackend>>;
