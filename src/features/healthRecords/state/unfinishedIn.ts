import type { UnfinishedSave } from './types';

/** What a failed save says it has stored. Otherwise empty. */
export const unfinishedIn = (failure: unknown): Partial<UnfinishedSave> =>
  typeof failure === 'object' && failure ? failure : {};
