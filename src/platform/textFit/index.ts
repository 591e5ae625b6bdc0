import type { ShrinkToFit } from './types';

/** A phone shrinks such a text by itself. */
export const shrinkToFit: ShrinkToFit = undefined;
