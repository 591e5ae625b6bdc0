import { PixelRatio } from 'react-native';

/** How much larger than usual the phone's system sets texts. A smaller size moves nothing. */
export const textGrowth = () => Math.max(PixelRatio.getFontScale(), 1);

/** Columns that hold a word each at the usual size then have no room for it. They learn of a change at the next start; a `Text` learns at once. */
export const isTextLarge = () => textGrowth() > 1.1;

/** A label and its value then stand below each other. */
export const isTextHuge = () => textGrowth() > 1.5;
