/*
 * Starts real back ends on free ports and checks them from outside, over HTTP and WebSocket:
 * served files, the check of host and origin, the country option, and pushes. Each test gets its
 * back ends through `started`, which closes them when the test ends, so no state passes from one
 * test to the next.
 */
import assert from 'node:assert/strict';
import { once } from 'node:events';
import { get } from 'node:http';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test, type TestContext } from 'node:test';
import { WebSocket } from 'ws';
import type { GenericPush, LoginResponse, PushMessage } from '@/records';
import { demoAccounts } from './demoAccounts';
import { OMAR } from './seeds/doctorTable';
import { startBackend, type BackendOptions } from './startBackend';
import { bookingBody } from './testing/testServer';

/**
 * A start that rejects throws before `t.after` is reached, so only a running back end is closed.
 * `close` can be handed over by itself because it is an arrow function and needs no `this`.
 */
async function started(t: TestContext, options?: BackendOptions) {
  const backend = await startBackend(options);
  t.after(backend.close);
  return backend;
}

test('the built page is served, and no file outside its folder', async (t) => {
  const pageDirectory = await mkdtemp(join(tmpdir(), 'page-'));
  t.after(() => rm(pageDirectory, { recursive: true }));
  await writeFile(join(pageDirectory, 'index.html'), '<p>page</p>');
  const { url } = await started(t, { pageDirectory });
  // The query must not count as part of the file name: this still has to find `index.html`.
  const { headers } = await fetch(`${url}/?phone=test`);
  assert.match(headers.get('content-type') ?? '', /^text\/html/);
  // The last two try to climb out of the folder. A plain `/../` would be resolved by `fetch`
  // before it is sent, so the slash or the dots are encoded. `%252e%252e` becomes `%2e%2e` after
  // one decoding, and `..` only after a second.
  for (const path of ['/missing.js', '/art/..%2FstartBackend.ts', '/art/%252e%252e/startBackend.ts']) {
    assert.equal((await fetch(url + path)).status, 404, path);
  }
  // The first back end still holds the port. `once` turns the server's `error` event into a
  // rejection, so the start fails and does not hang.
  await assert.rejects(startBackend({ port: Number(new URL(url).port) }), { code: 'EADDRINUSE' });
});

test('only pages and programs of this machine can send requests and open sockets', async (t) => {
  const { port } = new URL((await started(t)).url);
  const address = (scheme: string, path: string) => `${scheme}://127.0.0.1:${port}${path}`;
  const ask = (headers: Record<string, string>) =>
    new Promise((resolve) => {
      get(address('http', '/dev/social/accounts?provider=google'), { headers }, (response) =>
        resolve([response.statusCode, response.headers['access-control-allow-origin']]),
      );
    });
  // A refused handshake reaches the `ws` client as an `error` event. Both outcomes resolve, so
  // that they can be compared in one list with the HTTP answer.
  const connect = (headers: Record<string, string>) =>
    new Promise((resolve) => {
      const socket = new WebSocket(address('ws', '/dev/call'), { headers });
      socket.on('open', () => resolve('open')).on('error', () => resolve('refused'));
    });
  const host = `localhost:${port}`;
  // Each row is tried over HTTP and as a socket. A program sends no origin, as in the first row.
  // The port of an origin does not matter, since 8081 and 1 both pass, but its name must match as
  // a whole: `localhost.elsewhere.example` is refused although it begins well. The last row shows
  // that a foreign host is refused even without an origin.
  for (const [headers, isLet] of [
    [{ host }, true],
    [{ host, origin: 'http://localhost:8081' }, true],
    [{ host, origin: 'http://127.0.0.1:1' }, true],
    [{ host, origin: 'https://elsewhere.example' }, false],
    [{ host, origin: 'http://localhost.elsewhere.example' }, false],
    [{ host, origin: 'null' }, false],
    [{ host: `elsewhere.example:${port}` }, false],
  ] as [Record<string, string>, boolean][]) {
    // An allowed origin comes back exactly as it was sent. In the row without one,
    // `headers.origin` is undefined, so the header must be absent.
    const answers = isLet ? [[200, headers.origin], 'open'] : [[403, undefined], 'refused'];
    assert.deepEqual([await ask(headers), await connect(headers)], answers, JSON.stringify(headers));
  }
});

test("the location service names the country that the back end was started with, and fails for 'none'", async (t) => {
  const locate = async (country: string) => fetch(`${(await started(t, { country })).url}/json/`);
  assert.deepEqual(await (await locate('TN')).json(), { country_code: 'TN', country_name: 'Tunisia' });
  assert.equal((await locate('none')).ok, false);
});

test(
  "a booking is pushed to the doctor's device, for as long as he is signed in there",
  { timeout: 10_000 },
  async (t) => {
    const { url, push } = await started(t);
    const post = (path: string, body: object, token = '') =>
      fetch(url + path, {
        method: 'POST',
        body: JSON.stringify(body),
        headers: { authorization: `Bearer ${token}` },
      });
    const signIn = async ({ phone, password }: typeof demoAccounts.patient) =>
      ((await (await post('/api/authenticate', { username: phone, password })).json()) as LoginResponse)
        .id_token;
    async function socketSaying(frame: string) {
      const socket = new WebSocket(`${url.replace('http', 'ws')}/dev/push`);
      await once(socket, 'open');
      socket.send(frame);
      return socket;
    }
    // Neither frame names a push token: `null` parses but has no fields to read, and the long run
    // of letters is not JSON. Both must end in a closed socket, with the server still running for
    // the steps below.
    for (const nonsense of ['null', 'x'.repeat(100_000)]) await once(await socketSaying(nonsense), 'close');

    // Listens before anything is booked, so that the push cannot arrive unheard. The promise is
    // awaited only after the booking.
    const arrival = once(await socketSaying('{"pushToken":"device"}'), 'message');
    const [doctor, patient] = [await signIn(demoAccounts.doctor), await signIn(demoAccounts.patient)];
    await post('/api/device/', { os: 'ios', token: 'device' }, doctor);
    await post('/api/appointment/patient/add/v1?appointmentPayingMethod=0', bookingBody(OMAR, null), patient);
    const data = (JSON.parse(String((await arrival)[0])) as PushMessage).data as GenericPush;
    assert.deepEqual([data.title, data.subType], ['Amal Ben Salem', 'new_request']);

    // The patient now registers the same token. The doctor's logout names that token too, and must
    // leave the patient's registration in place.
    await post('/api/device/', { os: 'ios', token: 'device' }, patient);
    await post('/api/logout', { os: 'ios', fcmDeviceToken: 'device' }, doctor);
    assert.deepEqual([push(201, data), push(101, data)], [0, 1]);
    await post('/api/logout', { os: 'ios', fcmDeviceToken: 'device' }, patient);
    // The socket is still open, so the zero comes from the logout and not from a lost connection.
    assert.equal(push(101, data), 0);
  },
);
