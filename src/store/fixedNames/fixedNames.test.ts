/*
 * Pins the action names, flags and state shapes that `fixedNames` keeps. The first tests check the
 * collected creators and watchers, and the next runs a small slice by itself. The last two use the
 * real store, where slices differ in what a toggle, an error or a new request clears.
 */
import { existsSync, readdirSync } from 'fs';
import { join } from 'path';
import { runSaga } from 'redux-saga';
import { outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { operation, requestSlice } from '@/foundation/request';
import { createStore } from '../createStore';
import { ActionCreators } from './ActionCreators';
import { watchers } from './watchers';

const FEATURES = join(__dirname, '../../features');

test('`ActionCreators` holds all `…Creators` of the features, and none of their `…CreatorsApart`', () => {
  const files = readdirSync(FEATURES).map((feature) => [
    feature,
    join(FEATURES, feature, 'fixedNames/creators.ts'),
  ]);
  // The folder name is the prefix of the export: `wallet` with "Creators" looks up
  // `walletCreators`. A feature without the file or the export adds no names.
  const named = (ending: string) =>
    files.flatMap(([feature, file]) =>
      existsSync(file!) ? Object.keys(jest.requireActual(file!)[feature + ending] ?? {}) : [],
    );
  const ofFeatures = named('Creators');
  // Two features with the same creator name would overwrite each other when spread into one
  // object, so a repeated name must fail here.
  expect(new Set(ofFeatures).size).toBe(ofFeatures.length);
  // A subset check, because the list also holds the location creators, which belong to no feature
  // folder.
  expect(Object.keys(ActionCreators)).toEqual(expect.arrayContaining(ofFeatures));
  expect(named('CreatorsApart').filter((name) => name in ActionCreators)).toEqual([]);
  expect(Object.values(ActionCreators).every((creator) => typeof creator === 'function')).toBe(true);
});

test('each saga of `watchers` can be started alone', () => {
  // A watcher that waits for an action is still running after the start. One that throws or
  // returns at once is not, and its name shows up in the failure.
  const failed = Object.entries(watchers).filter(([, watcher]) => !runSaga({}, watcher).isRunning());
  expect(failed.map(([name]) => name)).toEqual([]);
});

test('the flags of a write tell how it last ended, until its toggle clears them', () => {
  const write = operation({ type: 'WRITE', run: async () => 'answer' });
  const slice = requestSlice([outcomeOf(write, 'saved', { suffix: 'Saving', fetchFirstTime: false })]);
  // Each call starts from the slice's initial state, obtained with undefined and an unknown type,
  // then applies the actions in order. The calls below therefore do not affect one another.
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
  // No request comes first: a failure alone sets both the flag and the error.
  expect(after(write.failure('refused'))).toEqual({ ...idle, errorSaving: true, savedError: 'refused' });
  // The toggle clears the stored error as well as the flag, unlike some of the slices tested
  // below.
  expect(after(write.failure('refused'), write.toggle())).toEqual(idle);
});

test('actions and slices that depart from the common pattern keep their own form', () => {
  const store = createStore();
  const heldIn = (name: string) => (store.getState() as unknown as Record<string, object>)[name];
  const lists = { prescriptionFrequencies: [{ id: 1, name: 'Daily' }], frequencyUnits: [] };
  const record = ActionCreators.getPrescriptionFrequenciesSuccessAction(lists.prescriptionFrequencies, []);
  expect(record).toEqual({ type: 'GET_PRESCRIPTION_FREQUENCIES_SUCCESS', ...lists });
  store.dispatch(record);
  // The two lists are held twice, at the top level and together under `frequencyLists`, and both
  // places must agree.
  expect(heldIn('DoctorAddPrescriptionReducer')).toMatchObject({ ...lists, frequencyLists: lists });

  store.dispatch({ type: 'GET_LAB_DATA_SUCCESS', payload: [] });
  store.dispatch({ type: 'GET_LAB_DATA_SUCCESS_OR_ERROR_TOGGLE' });
  // The toggle resets `success` but keeps the loaded data.
  expect(heldIn('GetLabDataReducer')).toMatchObject({ labData: [], success: false, fetchFirstTime: true });

  store.dispatch({ type: 'FETCH_DOCTOR_CUSTOM_RANGE_APPOINTMENTS_ERROR', error: 'down' });
  store.dispatch({ type: 'FETCH_DOCTOR_CUSTOM_RANGE_APPOINTMENTS_SUCCESS_OR_ERROR_TOGGLE' });
  // After this toggle `successCustomRangeAppointments` reads true although the fetch failed, and
  // the error text stays. Only the error flag is cleared.
  expect(heldIn('DoctorAppointmentsReducer')).toMatchObject({
    successCustomRangeAppointments: true,
    errorCustomRangeAppointments: false,
    doctorCustomRangeAppointmentsError: 'down',
  });

  const page = { first: true, last: false, number: 0 };
  store.dispatch({ type: 'GET_ALL_CLINICS_SUCCESS', payload: { ...page, content: [{ id: 1 }] } });
  expect(heldIn('GetAllClinicsReducer')).toMatchObject({ clinicPaginationInfo: page });
  store.dispatch({ type: 'GET_ALL_CLINICS_ERROR', error: 'down' });
  // An error drops the paging details but keeps the clinics already loaded.
  expect(heldIn('GetAllClinicsReducer')).toMatchObject({
    clinicPaginationInfo: null,
    allClinics: [{ id: 1 }],
  });

  // The order matters: the plain request comes last, so it has an earlier error and result to
  // clear. Each action carries both `payload` and `error`, which lets one object serve all three.
  for (const ending of ['_ERROR', '_SUCCESS', ''])
    store.dispatch({ type: `GROUP_CHANNEL_CREATE${ending}`, payload: 'made', error: 'down' });
  expect(heldIn('groupChannelReducer')).toMatchObject({
    isLoadingGroupChannelCreate: true,
    groupChannelCreated: null,
    groupChannelCreateError: null,
  });

  store.dispatch({ type: 'SAVE_DOCTOR_AVAILABILITY_ERROR', error: 'taken' });
  store.dispatch({ type: 'DOCTOR_AVAILABILITY_CALENDAR_TOGGLE_ALL' });
  // The flag is cleared while the message "taken" remains, so the message alone does not show a
  // current error.
  expect(heldIn('DoctorCalendarReducer')).toMatchObject({
    errorSavingAvaiability: false,
    savingAvailabilityError: 'taken',
  });
});

test('slices and flags that no screen reads are in the store all the same', () => {
  // Nothing is dispatched, so these are the initial values.
  const state = createStore().getState() as unknown as Record<string, object>;
  expect(state.AddCreditReducer).toMatchObject({ isSuccess: false, errorStatusCode: null });
  expect(state.GetLabDataReducer).toMatchObject({ labData: null, isLoading: false, fetchFirstTime: true });
  expect(state.PatientHealthRecordReducer).toEqual(state.FetchPatientHealthRecordsReducer);
});
