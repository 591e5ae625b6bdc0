/*
 * Merges the slices of all features with three from the foundation, takes the type of the state
 * from that map, and combines it into the store's reducer. The features are imported as
 * namespaces, so the name under which a slice is exported is also its key in the state: renaming
 * the export moves the state.
 */
import { combineReducers, type Reducer } from 'redux';
import * as accounts from '@/features/accounts/state/slices';
import * as appointments from '@/features/appointments/state/slices';
import * as booking from '@/features/booking/state/slices';
import * as calendar from '@/features/calendar/state/slices';
import * as chat from '@/features/chat/state/slices';
import * as clinicalNotes from '@/features/clinicalNotes/state/slices';
import * as clinics from '@/features/clinics/state/slices';
import * as discovery from '@/features/discovery/state/slices';
import * as encounter from '@/features/encounter/state/slices';
import * as healthRecords from '@/features/healthRecords/state/slices';
import * as home from '@/features/home/state/slices';
import * as instantRooms from '@/features/instantRooms/state/slices';
import * as notifications from '@/features/notifications/state/slices';
import * as profiles from '@/features/profiles/state/slices';
import * as reviews from '@/features/reviews/state/slices';
import * as shell from '@/features/shell/state/slices';
import * as voiceCalls from '@/features/voiceCalls/state/slices';
import * as wallet from '@/features/wallet/state/slices';
import { DraftsReducer } from '@/foundation/forms/DraftsReducer';
import { LocalizationReducer } from '@/foundation/location';
import { DoubtsReducer } from '@/foundation/request';
import { withFixedSlices } from './fixedNames/withFixedSlices';

/**
 * With equal names the later spread would silently replace the earlier one, so export names must
 * differ between features.
 */
const slices = {
  DoubtsReducer,
  DraftsReducer,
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

/**
 * Taken before the fixed slices are added, so code that reads one of their extra keys through
 * `RootState` does not compile.
 */
type Slices = typeof slices;
/** The part of the state that screens and handlers read. */
export type RootState = { [Name in keyof Slices]: ReturnType<Slices[Name]> };

/**
 * `withFixedSlices` returns a plain record that has lost the names, hence the cast.
 */
export const rootReducer = combineReducers(withFixedSlices(slices)) as unknown as Reducer<RootState>;
