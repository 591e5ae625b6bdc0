/*
 * Runs a back end on a free port and lets a test act in the instant room of one doctor. `ask`
 * sends a request as a given person, `enter` uses it to get into the channel and then records what
 * that client hears, and `soon` waits for effects that come later. They share one state, port and
 * channel name.
 */
import assert from 'node:assert/strict';
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { TestContext } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import { getRequestListener } from '@hono/node-server';
import type Client from 'pusher-js';
import type { InstantRoomEvents } from '@/records';
import { createApp } from '../createApp';
import type { Doctor, Person } from '../model/State';
import { DAY, HOUR, toServerTime } from '../model/time';
import { seedState } from '../seeds/seedState';
import { serveSockets } from '../serveSockets';
import { enterChannel } from './enterChannel';

const PATIENCE_MS = 10_000;

interface Frame {
  event: string;
  data: { message?: unknown };
  user_id?: string;
}

/** A seeded back end with sockets, whose rooms are entered through the channels service's own client. */
export async function roomServer(t: TestContext, doctorId: number) {
  const state = seedState();
  const server = createServer(getRequestListener(createApp(state).fetch));
  const endSockets = serveSockets(server, state);
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const { port } = server.address() as AddressInfo;
  const clients: Client[] = [];
  // Clients go first, since `pusher-js` tries to connect again when the server drops it.
  t.after(() => {
    for (const client of clients) client.disconnect();
    endSockets();
    server.close();
    server.closeAllConnections();
  });
  const doctor = state.doctors.find(({ id }) => id === doctorId) as Doctor;
  const channelName = `presence-${doctorId}`;

  // Each request gets a new session, so nobody has to sign in first. `body` is spread last and can
  // replace the channel name. A refusal becomes an `Error` with the text of the answer.
  async function ask(person: Person, path: string, body: object = {}) {
    const response = await fetch(`http://127.0.0.1:${port}/api/instantAppointment/${path}`, {
      method: 'POST',
      headers: { authorization: `Bearer ${state.sessions.issue(person, DAY)}` },
      body: JSON.stringify({ channel_name: channelName, ...body }),
    });
    const answer = await response.json();
    if (!response.ok) throw new Error(answer.error);
    return answer;
  }

  const admissionOf = (person: Person) => ({
    id: person.id,
    user_type: person.role === 'ROLE_PATIENT' ? 'patient' : 'doctor',
    fee: 0,
    room_end_time: toServerTime(Date.now() + HOUR),
    problem_details: 'A cough',
    is_new_appointment: true,
    appointment_paying_method: 0,
    promoMeta: '{"promoCode":null,"platform":2}',
  });

  // `forged` is spread over the real admission, so a test can present another signature with data
  // that is otherwise genuine. If the subscription fails, `enter` rejects, but its client is
  // already listed and is still disconnected at the end.
  async function enter(person: Person, forged?: { auth: string }) {
    const { client, channel, entered } = enterChannel(port, channelName, async (socketId) => ({
      ...(await ask(person, 'auth', { socket_id: socketId, ...admissionOf(person) })),
      ...forged,
    }));
    clients.push(client);
    const heard: Frame[] = [];
    // Bound before the entry is awaited, so that frames which arrive along with it are recorded
    // too.
    client.connection.bind('message', (frame: Frame) => heard.push(frame));
    await entered;
    return {
      heard,
      count: (event: string) => heard.filter((one) => one.event === event).length,
      tell: (event: string) => channel.trigger(event, { message: 'x' }),
      drop: () => client.disconnect(),
      /** The place in the queue that this patient was told last. */
      place: () =>
        heard
          .filter((one) => one.event === 'yourNumber')
          .map(({ data }) => data.message as InstantRoomEvents['yourNumber'])
          .findLast(({ id }) => id === person.id)?.myNumber,
    };
  }

  /** Repeats a check until it passes: an event can arrive after the answer to the request that has caused it. */
  async function soon(check: () => void) {
    // The pause is the loop's update step, so the first check runs at once. Failures are swallowed
    // until ten seconds have passed; then `assert.ok` throws the check's own error. The check must
    // be synchronous, as its result is not awaited.
    for (const end = Date.now() + PATIENCE_MS; ; await wait(20)) {
      try {
        return check();
      } catch (failure) {
        assert.ok(Date.now() < end, failure as Error);
      }
    }
  }

  return { state, doctor, ask, enter, soon };
}
