import type { HoldBackKey } from './types';

/** A browser has none. */
export const holdBackKey: HoldBackKey = () => () => {};
