/*
 * Tests the chat protocol over real connections, with a patient and a doctor who talk to a backend
 * started for that test alone. Because no test sees another's messages, exact counts can be
 * checked against the seeded chats. Covered are repeated sending, paging and reading, then the
 * refusals, and finally the support chat.
 */
import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import { demoAccounts } from '../demoAccounts';
import { seededChannelUrl } from '../seeds/seedChats';
import { startBackend } from '../startBackend';
import { chatLine } from '../testing/chatLine';

const url = seededChannelUrl(1001);

async function lines(t: TestContext) {
  const backend = await startBackend();
  // Registered before the two connections are made, so the backend is closed even if one of them
  // fails.
  t.after(backend.close);
  return {
    backend,
    amal: await chatLine(backend.url, demoAccounts.patient),
    omar: await chatLine(backend.url, demoAccounts.doctor),
  };
}

test(
  'a message reaches the other member once, even if it is sent twice with the same key',
  { timeout: 20_000 },
  async (t) => {
    const { amal, omar } = await lines(t);
    const sent = await amal.say(url, 'Hello', 'key');
    assert.deepEqual(await amal.say(url, 'Hello', 'key'), sent);
    const [first] = await omar.ask('channels', { nicknameContains: 'AMAL' });
    // The repeated send left no trace: the doctor has heard one event, and the last message is the
    // one that both calls returned.
    assert.deepEqual([first?.lastMessage, first?.unreadCount, omar.events.length], [sent, 3, 1]);
    assert.equal((await omar.ask('markRead', { url })).unreadCount, 0);

    const newest = await amal.ask('messages', { url });
    // The chat holds 46 messages. The first page has 30, and asking for those before its oldest
    // leaves 16, which shows that the oldest itself is not repeated.
    const earlier = await amal.ask('messages', { url, before: newest.at(-1)?.messageId });
    assert.deepEqual([newest[0], newest.length, earlier.length], [sent, 30, 16]);
    // Reading is announced to the other member, and `until` is the time of the newest message, not
    // the moment of reading.
    assert.deepEqual(amal.events.at(-1), {
      event: 'read',
      channelUrl: url,
      userId: '201',
      until: sent.createdAt,
    });
  },
);

test('strangers, closed chats and ended sessions are refused', { timeout: 20_000 }, async (t) => {
  const { backend, amal, omar } = await lines(t);
  const foreignFile = { url: 'https://elsewhere.example/x', name: 'x', contentType: 'image/png' };
  // The requests are wrapped in functions so that each starts only when its turn comes and its
  // refusal is caught by `assert.rejects`.
  for (const [refusal, request] of [
    [/not_found/, () => amal.ask('messages', { url: seededChannelUrl(1031) })],
    [/not_found/, () => amal.ask('createChannel', { userIds: ['101', '102'], name: 'x' })],
    [/not_found/, () => omar.ask('createChannel', { userIds: ['101', '202'], name: 'x' })],
    [/chat_closed/, () => amal.say(seededChannelUrl(1011), 'Too late')],
    [/chat_closed/, () => amal.say(seededChannelUrl(1009), 'Too early')],
    [/invalid/, () => amal.ask('setMetadata', { url, metadata: { appointmentId: '1007' } })],
    [/invalid/, () => amal.ask('send', { url, text: '', file: foreignFile })],
    [/unauthorized/, () => amal.ask('hello', { token: 'forged', nickname: '', imageUrl: null })],
  ] as const)
    await assert.rejects(request, refusal);

  const headers = { authorization: `Bearer ${omar.token}` };
  // Logging out ends the session but leaves the socket open. From then on the doctor's requests
  // are refused, and he no longer hears new messages.
  await fetch(`${backend.url}/api/logout`, { method: 'POST', headers, body: '{"os":"ios"}' });
  await amal.say(url, 'Anybody there?');
  await assert.rejects(omar.ask('channels', {}), /unauthorized/);
  assert.deepEqual(omar.events, []);
});

test('the support agent greets once, in a chat that is always open', { timeout: 20_000 }, async (t) => {
  const { amal } = await lines(t);
  const create = () => amal.ask('createChannel', { userIds: ['101', '200'], name: 'Amal - Medical Support' });
  const channel = await create();
  assert.equal((await create()).url, channel.url);
  await amal.say(channel.url, 'Hello');
  // The greeting and the patient's own message make two, although the channel was requested twice.
  assert.equal((await amal.ask('messages', { url: channel.url })).length, 2);
});
