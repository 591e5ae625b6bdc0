import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { handle, handleLatest, notSignedIn, operation, requestSlice } from '@/foundation/request';
import { settle } from '@/testing/settle';
import { runEffects } from './runEffects';

const waiting = new Map<string, (answer: string | typeof notSignedIn) => void>();
const read = operation({
  type: 'READ',
  field: 'record',
  run: (id: string) => new Promise<string | typeof notSignedIn>((resolve) => waiting.set(id, resolve)),
});
const write = operation({
  type: 'WRITE',
  field: 'saved',
  suffix: 'Write',
  run: async (text: string) => text || Promise.reject('refused'),
});
const slice = requestSlice([read, write]);

function start() {
  const effects = createSagaMiddleware();
  const store = legacy_createStore(
    ((state, action) => slice(action.type === 'SIGNED_OUT' ? undefined : state, action)) as typeof slice,
    applyMiddleware(effects),
  );
  const brokenFollowUp = () => {
    throw new Error('follow-up');
  };
  effects.run(
    runEffects,
    [],
    [() => handleLatest(read), () => handle(write, { then: brokenFollowUp })],
    'SIGNED_OUT',
  );
  return store;
}

async function answer(id: string, value: string | typeof notSignedIn = id) {
  waiting.get(id)?.(value);
  await settle();
}

test('a write keeps its outcome apart from its neighbour, whatever its follow-up does', async () => {
  const store = start();
  store.dispatch(write.request('done'));
  await settle();
  expect(store.getState()).toMatchObject({
    successWrite: true,
    saved: 'done',
    success: false,
    fetchFirstTime: true,
  });
  store.dispatch(write.request(''));
  await settle();
  expect(store.getState()).toMatchObject({ successWrite: false, errorWrite: true, savedError: 'refused' });
  store.dispatch(write.toggle());
  expect(store.getState()).toMatchObject({ errorWrite: false, savedError: null, saved: 'done' });
});

test('a read without a session ends quietly', async () => {
  const store = start();
  store.dispatch(read.request('guest'));
  await answer('guest', notSignedIn);
  expect(store.getState()).toMatchObject({ isLoading: false, success: false, error: false, record: null });
});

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
