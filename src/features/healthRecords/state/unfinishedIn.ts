import type { UnfinishedSave } from './types';

/** What a failed save has left behind; empty when it is not known to have stored anything. */
export const unfinishedIn = (failure: unknown): Partial<UnfinishedSave> =>
  typeof failure === 'object' && failure ? failure : {};
