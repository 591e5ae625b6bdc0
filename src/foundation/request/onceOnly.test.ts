import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { doubt } from '../api/failure';
import { DoubtsReducer } from './DoubtsReducer';
import { onceOnly } from './onceOnly';

const SENDS = {
  done: async () => ({ paid: true }),
  refused: () => Promise.reject('refused'),
  lost: () => Promise.reject(doubt('lost')),
  misread: () => Promise.reject(new TypeError('The answer has no such member')),
  slow: () => new Promise<never>(() => {}),
};
const READS = {
  found: async () => ({ paid: true }),
  none: async () => undefined,
  down: () => Promise.reject('down'),
};

/**
 * Presses once for each of `presses`. The words of `script` are the server's answers, in the order in which they
 * are asked for; `unasked` are those left over.
 */
async function press(script: string, presses: { bill: number; checkOnly?: boolean }[]) {
  const answers = script.split(' ');
  const next = <Name extends string>(table: Record<Name, () => Promise<{ paid: boolean } | undefined>>) =>
    table[answers.shift() as Name]();
  const pay = onceOnly({
    name: 'pay',
    about: ({ bill }) => bill,
    send: (_: { bill: number }) => next(SENDS) as Promise<{ paid: boolean }>,
    readBack: () => next(READS),
  });
  const effects = createSagaMiddleware({ onError() {} });
  const store = legacy_createStore(combineReducers({ DoubtsReducer }), applyMiddleware(effects));
  let outcome: unknown;
  for (const request of presses) {
    const isSlow = answers[0] === 'slow';
    const run = effects.run(pay.run, request).toPromise();
    if (!isSlow) outcome = await run.catch((failure) => ({ failure }));
  }
  return { outcome, status: pay.doubtIn(store.getState(), 1)?.status, unasked: answers };
}

const [one, other, check] = [{ bill: 1 }, { bill: 2 }, { bill: 1, checkOnly: true }];
const paid = { paid: true };
const paidEarlier = { paid: true, byEarlierTry: true };
const unknown = { failure: expect.objectContaining({ inDoubt: true, unchecked: true }) };

test.each([
  ['refused', [one], { failure: 'refused' }, undefined],
  ['lost found', [one], paid, undefined],
  ['misread found', [one], paid, undefined],
  ['lost none', [one], { failure: doubt('lost') }, 'notDone'],
  ['lost down', [one], unknown, 'unknown'],
  ['lost down down', [one, one], unknown, 'unknown'],
  ['lost down found', [one, one], paidEarlier, undefined],
  ['lost down found', [one, check], paidEarlier, undefined],
  ['lost down done', [one, other], paid, 'unknown'],
  ['lost none none done', [one, one], paid, undefined],
  ['lost none none refused found', [one, one], paidEarlier, undefined],
  ['lost none none refused none', [one, one], { failure: 'refused' }, 'notDone'],
  ['slow', [one, one], unknown, 'sending'],
])(
  'a payment says truly whether it was made when the server answers "%s" to the presses %j',
  async (script, presses, outcome, status) => {
    expect(await press(script, presses)).toEqual({ outcome, status, unasked: [] });
  },
);

test('a second press sends nothing while the first request is still being prepared', async () => {
  let answer!: () => void;
  const sent: object[] = [];
  const topUp = onceOnly({
    name: 'top-up',
    prepare: (request: { amount: number; before?: number }) =>
      new Promise<typeof request>((resolve) => (answer = () => resolve({ ...request, before: 3 }))),
    send: async (request) => (sent.push(request), { paid: true }),
    readBack: async () => undefined,
  });
  const effects = createSagaMiddleware({ onError() {} });
  legacy_createStore(combineReducers({ DoubtsReducer }), applyMiddleware(effects));
  const [first, second] = [1, 2].map(() => effects.run(topUp.run, { amount: 50 }).toPromise());
  await expect(second).rejects.toMatchObject({ unchecked: true });
  answer();
  await first;
  expect(sent).toEqual([{ amount: 50, before: 3 }]);
});
