import type { ShrinkToFit } from './types';

/** A phone shrinks a text with `adjustsFontSizeToFit` by itself. */
export const shrinkToFit: ShrinkToFit = undefined;
