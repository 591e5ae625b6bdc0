import type { HoldBackKey } from './types';

/** A browser has no back key. */
export const holdBackKey: HoldBackKey = () => () => {};
