/*
 * Runs `runEffects` in a real store and checks how runs of the same handler overlap, fail and end.
 * Most operations wait on a promise that `answer` resolves by its id, so each test decides in
 * which order the answers arrive.
 */
import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { call } from 'redux-saga/effects';
import { setFlagsFromString } from 'v8';
import { runInNewContext } from 'vm';
import {
  handle,
  handleFirst,
  handleLatest,
  notSignedIn,
  operation,
  readOperation,
  requestSlice,
  type Handlers,
} from '@/foundation/request';
import { sent } from '@/testing/sent';
import { settle } from '@/testing/settle';
import { runEffects } from './runEffects';

/**
 * Shared by all tests. Waiting again for the same id replaces the earlier resolver, as the
 * repeated runs with 'late' and 'next' do.
 */
const waiting = new Map<string, (answer: string | typeof notSignedIn) => void>();
const wait = (id: string) => new Promise<string | typeof notSignedIn>((resolve) => waiting.set(id, resolve));
const read = readOperation({ type: 'READ', field: 'record', run: wait });
const write = operation({
  type: 'WRITE',
  // An empty text is falsy and so leads to the refusal: 'done' is answered with 'done', '' with
  // the failure 'refused'.
  run: async (text: string) => text || Promise.reject('refused'),
});
const single = operation({ type: 'SINGLE', run: wait });
const slice = requestSlice([read]);

const ran: unknown[] = [];
/**
 * Throws after the write itself has succeeded, so a sender that still gets `ok: true` was not
 * touched by the follow-up.
 */
function brokenFollowUp(): never {
  throw new Error('follow-up');
}
const handlers: Handlers = [
  handleLatest(read),
  handle(write, { then: brokenFollowUp }),
  handleFirst(single),
  { types: ['QUICK'], *work() {} },
  {
    types: ['ONE_BY_ONE'],
    queued: true,
    // Payload 1 is noted before the error is thrown. `ran` therefore shows both that the first run
    // got this far and that the second one followed it.
    *work({ payload }) {
      yield call(wait, `queued ${payload}`);
      ran.push(payload);
      if (payload === 1) throw new Error('broken');
    },
  },
];

/**
 * 'SIGNED_OUT' has two effects here: the reducer drops the state, and `runEffects` cancels the
 * session's runs.
 */
function start() {
  const effects = createSagaMiddleware();
  const store = legacy_createStore(
    ((state, action) => slice(action.type === 'SIGNED_OUT' ? undefined : state, action)) as typeof slice,
    applyMiddleware(effects),
  );
  // The saga middleware must be part of a store before it can run a saga, so this comes after the
  // store is made.
  effects.run(runEffects, [], handlers, 'SIGNED_OUT');
  return store;
}

/**
 * Resolves the promise even if its run has been cancelled meanwhile. That is how a late answer is
 * played.
 */
async function answer(id: string, value: string | typeof notSignedIn = id) {
  waiting.get(id)?.(value);
  await settle();
}

// Several tests make handlers throw on purpose, and `run` logs each such error.
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

test('each sender hears how its own request ended, even if the follow-up fails', async () => {
  const store = start();
  const requests = ['done', '', 'again'].map((text) => sent(store, write.request(text)));
  await settle();
  expect(requests).toEqual([
    { ok: true, data: 'done' },
    { ok: false, failure: 'refused' },
    { ok: true, data: 'again' },
  ]);
});

test('an operation that must not run twice at once drops a request during its run, and takes the next one', async () => {
  const store = start();
  const [first, second] = ['first', 'second'].map((id) => sent(store, single.request(id)));
  await answer('first');
  const third = sent(store, single.request('third'));
  await answer('third');
  // 'second' came while 'first' was running, so it was dropped and its sender's result stays
  // empty.
  expect([first, second, third]).toEqual([{ ok: true, data: 'first' }, {}, { ok: true, data: 'third' }]);
});

test('queued actions run one by one, and go on after one that has failed', async () => {
  const store = start();
  [1, 2].forEach((payload) => store.dispatch({ type: 'ONE_BY_ONE', payload }));
  await settle();
  // The second run has been forked already, but it joins the first one before it does any work.
  expect(waiting.has('queued 2')).toBe(false);
  await answer('queued 1');
  await answer('queued 2');
  expect(ran).toEqual([1, 2]);
});

test('an action leaves memory once others have been sent since', async () => {
  setFlagsFromString('--expose_gc');
  // The flag does not add `gc` to the context that is running, but a context made after it has the
  // function.
  const collectGarbage = runInNewContext('gc') as () => void;
  const store = start();
  // A function of its own, so that no variable of the test keeps the action alive.
  function send() {
    const action = { type: 'QUICK' };
    store.dispatch(action);
    return new WeakRef(action);
  }
  const [first] = Array.from({ length: 5 }, send);
  await settle();
  collectGarbage();
  expect(first?.deref()).toBeUndefined();
});

test('a read that is not sent, since nobody is signed in, stops loading and stores nothing', async () => {
  const store = start();
  store.dispatch(read.request('guest'));
  await answer('guest', notSignedIn);
  expect(store.getState()).toMatchObject({ record: null, recordProgress: { status: 'failed' } });
});

// In the first case 'newer' is itself still open when 'next' is sent, and gets cancelled in turn.
test.each([
  ['a newer request', read.request('newer')],
  ['the reset', read.reset()],
  ['the sign-out', { type: 'SIGNED_OUT' }],
])('an answer that comes after %s is dropped, and the next one is taken', async (_, interruption) => {
  const store = start();
  store.dispatch(read.request('late'));
  store.dispatch(interruption);
  await answer('late');
  expect(store.getState().record).toBeNull();
  store.dispatch(read.request('next'));
  await answer('next');
  expect(store.getState().record).toBe('next');
});
