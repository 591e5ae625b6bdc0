/*
 * Runs the two encounter reads through a real store against a fake server, and checks both their
 * outcome and the addresses they ask for. Each test starts with a new store and a stored token,
 * and `run` turns a dispatched action into a promise that a test can await.
 */
import type { Action } from 'redux';
import type { Outcome } from '@/foundation/request';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { channelInfo } from '../state/channelInfo';
import { encounterData } from '../state/encounterData';

let store: ReturnType<typeof createStore>;
beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await sessionToken.set('token');
  store = createStore();
});

/**
 * The promise settles when the request calls `onEnd` from the action's `meta`, with a failure
 * arriving as an outcome too.
 */
const run = (action: Action) =>
  new Promise<Outcome<unknown>>((onEnd) => store.dispatch({ ...action, meta: { onEnd } }));

const VISIT = { appointmentId: 42 };
const MESSAGE = { messageId: 1, message: 'Hello' };

test.each([
  ['its chat', { chatid: 9 }, json([MESSAGE]), [MESSAGE], ['view/42', 'join/42', 'chat/9']],
  ['no chat', {}, json([]), [], ['view/42', 'join/42']],
  ['a chat that fails', { chatid: 9 }, json({}, 500), [], ['view/42', 'join/42', 'chat/9']],
  [
    'a chat that is answered by a web page',
    { chatid: 9 },
    new Response('<html>'),
    [],
    ['view/42', 'join/42', 'chat/9'],
  ],
])('the doctor gets the data of an encounter with %s', async (_, join, chat, chatMessages, asked) => {
  // Any address that is neither the chat's nor the join's gets the visit as its answer.
  const requests = fakeServer((url) =>
    url.includes('/view/chat/') ? chat : json(url.includes('/join/') ? join : VISIT),
  );
  expect(await run(encounterData.request(VISIT))).toEqual({
    ok: true,
    data: { appointmentDetails: VISIT, encounterDetails: join, chatMessages },
  });
  // The last two parts of each address are compared in order, so one that ends in `/view/chat/9`
  // counts as `chat/9`.
  expect(requests.map(({ url }) => url.split('/').slice(-2).join('/'))).toEqual(asked);
});

test('a second fetch drops the first answer at once, and asks for no more if the appointment cannot be read', async () => {
  fakeServer((url) => json(url.includes('/view/chat/') ? [] : url.includes('/join/') ? {} : VISIT));
  await run(encounterData.request(VISIT));
  const requests = fakeServer(() => json({ error: 'not_found', message: 'Nothing was found.' }, 404));
  // This is not awaited yet: the `null` below must already be there right after the dispatch,
  // before the 404 is handled.
  const second = run(encounterData.request(VISIT));
  expect(store.getState().DataForEncounterReducer.encounterData).toBeNull();
  expect(await second).toMatchObject({ ok: false });
  expect(requests).toHaveLength(1);
});

const channel = (tokenInformation: unknown) => ({ agoraAppId: 'app', tokenInformation });

// A call opens only when both the channel name and the token are there; a missing or `null` part
// makes the outcome a failure although the server answered.
test.each([
  [channel({ channelName: 'call', token: 'pass' }), true],
  [channel({ channelName: 'call' }), false],
  [channel(null), false],
  [{}, false],
])('whether the answer %j opens a call: %s', async (answer, ok) => {
  fakeServer(() => json(answer));
  expect(await run(channelInfo.request({ appointmentId: 42 }))).toMatchObject({ ok });
});
