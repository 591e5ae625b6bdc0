import { existsSync, readdirSync } from 'fs';
import { join } from 'path';
import { runSaga } from 'redux-saga';
import { outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { operation, requestSlice } from '@/foundation/request';
import { createStore } from '../createStore';
import { ActionCreators } from './ActionCreators';
import { watchers } from './watchers';

const FEATURES = join(__dirname, '../../features');

test('the index holds the creators of every feature but those apart, each under its own name', () => {
  const files = readdirSync(FEATURES).map((feature) => [
    feature,
    join(FEATURES, feature, 'fixedNames/creators.ts'),
  ]);
  const named = (ending: string) =>
    files.flatMap(([feature, file]) =>
      existsSync(file!) ? Object.keys(jest.requireActual(file!)[feature + ending] ?? {}) : [],
    );
  const ofFeatures = named('Creators');
  expect(new Set(ofFeatures).size).toBe(ofFeatures.length);
  expect(Object.keys(ActionCreators)).toEqual(expect.arrayContaining(ofFeatures));
  expect(named('CreatorsApart').filter((name) => name in ActionCreators)).toEqual([]);
  expect(Object.values(ActionCreators).every((creator) => typeof creator === 'function')).toBe(true);
});

test('every effect can be started alone, under its fixed name', () => {
  const failed = Object.entries(watchers).filter(([, watcher]) => !runSaga({}, watcher).isRunning());
  expect(failed.map(([name]) => name)).toEqual([]);
});

test('the flags of a write tell how it last ended, until its toggle', () => {
  const write = operation({ type: 'WRITE', run: async () => 'answer' });
  const slice = requestSlice([outcomeOf(write, 'saved', { suffix: 'Saving', fetchFirstTime: false })]);
  const after = (...actions: { type: string }[]) => actions.reduce(slice, slice(undefined, { type: '' }));
  const idle = {
    isLoadingSaving: false,
    successSaving: false,
    errorSaving: false,
    saved: null,
    savedError: null,
  };
  expect(after()).toEqual(idle);
  expect(after(write.request(), write.success('answer'))).toEqual({
    ...idle,
    successSaving: true,
    saved: 'answer',
  });
  expect(after(write.failure('refused'))).toEqual({ ...idle, errorSaving: true, savedError: 'refused' });
  expect(after(write.failure('refused'), write.toggle())).toEqual(idle);
});

test('slices and flags that no screen reads are in the store all the same', () => {
  const state = createStore().getState() as unknown as Record<string, object>;
  expect(state.AddCreditReducer).toMatchObject({ isSuccess: false, errorStatusCode: null });
  expect(state.GetLabDataReducer).toMatchObject({ labData: null, isLoading: false, fetchFirstTime: true });
  expect(state.PatientHealthRecordReducer).toEqual(state.FetchPatientHealthRecordsReducer);
});
