/*
 * Builds the map of reducers that `rootReducer` combines, out of the app's own slices and the
 * fixed ones. A name found in one of the two maps keeps its reducer, and a name found in both gets
 * one reducer that runs the two in turn. Three more keys then repeat reducers that the merged map
 * already holds.
 */
import type { Reducer } from 'redux';
import * as accounts from '@/features/accounts/fixedNames/slices';
import * as appointments from '@/features/appointments/fixedNames/slices';
import * as booking from '@/features/booking/fixedNames/slices';
import * as calendar from '@/features/calendar/fixedNames/slices';
import * as chat from '@/features/chat/fixedNames/slices';
import * as clinicalNotes from '@/features/clinicalNotes/fixedNames/slices';
import * as clinics from '@/features/clinics/fixedNames/slices';
import * as discovery from '@/features/discovery/fixedNames/slices';
import * as encounter from '@/features/encounter/fixedNames/slices';
import * as healthRecords from '@/features/healthRecords/fixedNames/slices';
import * as home from '@/features/home/fixedNames/slices';
import * as instantRooms from '@/features/instantRooms/fixedNames/slices';
import * as notifications from '@/features/notifications/fixedNames/slices';
import * as profiles from '@/features/profiles/fixedNames/slices';
import * as reviews from '@/features/reviews/fixedNames/slices';
import * as shell from '@/features/shell/fixedNames/slices';
import * as voiceCalls from '@/features/voiceCalls/fixedNames/slices';
import * as wallet from '@/features/wallet/fixedNames/slices';
import { LocalizationReducer } from '@/foundation/fixedNames/LocalizationReducer';

/**
 * Each export of a feature's module becomes a key of the state under its export name.
 * `LocalizationReducer` is in the app's own map too, so its two versions end up joined.
 */
const fixedSlices: Record<string, Reducer> = {
  LocalizationReducer,
  ...accounts,
  ...appointments,
  ...booking,
  ...calendar,
  ...chat,
  ...clinicalNotes,
  ...clinics,
  ...discovery,
  ...encounter,
  ...healthRecords,
  ...home,
  ...instantRooms,
  ...notifications,
  ...profiles,
  ...reviews,
  ...shell,
  ...voiceCalls,
  ...wallet,
};

/** Joins two reducers of a slice. The fixed part runs second, and sees what the app's own part has changed. */
const joined =
  (own: Reducer<object>, fixed: Reducer<object>): Reducer<object> =>
  (state, action) =>
    state ? fixed(own(state, action), action) : { ...own(undefined, action), ...fixed(undefined, action) };

/** Adds slices and flags that no screen reads, but other code relies on. `RootState` leaves them out. */
export function withFixedSlices(own: Record<string, Reducer>): Record<string, Reducer> {
  // For a name in both maps the app's own reducer wins here at first. The loop below then puts the
  // joined one in its place, or the fixed fields of that slice would be lost.
  const all = { ...fixedSlices, ...own };
  for (const name of Object.keys(own))
    if (fixedSlices[name]) all[name] = joined(own[name]!, fixedSlices[name]);
  // The three aliases are taken from `all` after the loop, so they get the joined reducer where
  // there is one. Each alias keeps a state of its own: the same reducer runs once for each key.
  return {
    ...all,
    FetchPatientDataForDoctorViewReducer: all.PatientDataForDoctorViewReducer!,
    PatientAppointmentCustomRangeReducer: all.PatientAppointmentsReducer!,
    PatientHealthRecordReducer: all.FetchPatientHealthRecordsReducer!,
  };
}
