/** The records that cross the wire. Types only: the app and the local back end both read them. */
export type * from './accounts';
export type * from './answers';
export type * from './appointments';
export type * from './booking';
export type * from './chat';
export type * from './clinicalNotes';
export type * from './clinics';
export type * from './codes';
export type * from './doctors';
export type * from './healthRecords';
export type * from './location';
export type * from './notifications';
export type * from './profiles';
export type * from './scalars';
export type * from './specialities';
export type * from './standIns';
export type * from './wallet';
