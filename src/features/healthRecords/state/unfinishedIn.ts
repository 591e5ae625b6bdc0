import type { UnfinishedSave } from './types';

/** The details that a failed save gives, such as the `madeId` of a stored record. Empty if there are none. */
export const unfinishedIn = (failure: unknown): Partial<UnfinishedSave> =>
  typeof failure === 'object' && failure ? failure : {};
