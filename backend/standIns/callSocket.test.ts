/*
 * Tests the call endpoint through real sockets against newly seeded data. A helper starts the
 * server and issues access for both parties of one appointment and for the patient of another. The
 * test then follows a single call through entry, refusals, relayed signals and a takeover by a
 * second page.
 */
import assert from 'node:assert/strict';
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { test, type TestContext } from 'node:test';
import { WebSocket } from 'ws';
import type { CallClientFrame, CallServerFrame } from '@/records';
import { issueCallToken } from '../model/calls';
import { seedState } from '../seeds/seedState';
import { serveSockets } from '../serveSockets';

async function callServer(t: TestContext) {
  const state = seedState();
  const server = createServer();
  const endSockets = serveSockets(server, state);
  // Port 0 lets the system pick a free port, which enter reads back from the server.
  server.listen(0, '127.0.0.1');
  await once(server, 'listening');
  t.after(() => (endSockets(), server.close()));
  const [appointment, another] = state.appointments;
  assert(appointment && another);
  const patient = issueCallToken(state, appointment, appointment.patient);
  const doctor = issueCallToken(state, appointment, appointment.doctor);
  const elsewhere = issueCallToken(state, another, another.patient);

  // Resolves after the first answer, which may be a refusal, so callers check what was heard.
  // Frames are recorded from before the join, so none is missed.
  async function enter(access: { channelName: string; token: string }, uid = 0) {
    const socket = new WebSocket(`ws://127.0.0.1:${(server.address() as AddressInfo).port}/dev/call`);
    const heard: CallServerFrame[] = [];
    const say = (frame: CallClientFrame) => socket.send(JSON.stringify(frame));
    socket.on('message', (data) => heard.push(JSON.parse(String(data)) as CallServerFrame));
    await once(socket, 'open');
    say({ join: { ...access, uid } });
    await once(socket, 'message');
    return { socket, heard, say };
  }
  return { patient, doctor, elsewhere, enter };
}

test(
  'both parties of an appointment can enter its call, and nobody else can',
  { timeout: 20_000 },
  async (t) => {
    const { patient, doctor, elsewhere, enter } = await callServer(t);
    const first = await enter(patient, 7);
    first.say({ media: { audio: false, video: true } });
    // This pairs the other appointment's token with the channel name of this call.
    assert.deepEqual((await enter({ ...elsewhere, channelName: patient.channelName })).heard, [
      { error: 'forbidden' },
    ]);
    // The doctor asks for the number the patient holds and is refused, whereas the patient's own
    // second entry with 7 further down replaces the first.
    assert.deepEqual((await enter(doctor, 7)).heard, [{ error: 'taken' }]);

    const second = await enter(doctor, 9);
    // The media frame may have arrived together with the first answer. Waiting for it regardless
    // would then hang until the timeout.
    if (second.heard.length < 2) await once(second.socket, 'message');
    // The patient's media state was sent before the doctor came in, yet the doctor still hears it.
    assert.deepEqual(second.heard, [
      { joined: { uid: 9, others: [7] } },
      { from: 7, media: { audio: false, video: true } },
    ]);
    first.say({ to: 9, signal: { type: 'offer' } });
    await once(second.socket, 'message');
    assert.deepEqual(second.heard.at(-1), { from: 7, signal: { type: 'offer' } });

    // The patient enters from another page too. The older one is told, so that it does not connect again.
    const again = await enter(patient, 7);
    // Once the socket has closed, its last frame has been recorded, so the check for 'replaced'
    // cannot run too early.
    await once(first.socket, 'close');
    again.say({ to: 9, signal: 'last' });
    // Three frames were heard before the takeover, and leaving, joining and the signal make six.
    // The loop waits for as many as are still to come.
    while (second.heard.length < 6) await once(second.socket, 'message');
    assert.deepEqual(first.heard.at(-1), { error: 'replaced' });
    assert.deepEqual(second.heard.slice(3), [
      { userLeft: 7 },
      { userJoined: 7 },
      { from: 7, signal: 'last' },
    ]);
  },
);
