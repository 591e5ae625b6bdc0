import { PixelRatio } from 'react-native';

/** How much larger than usual the phone's system sets texts. At a smaller size the layout stays as it is. */
export const textGrowth = () => Math.max(PixelRatio.getFontScale(), 1);

/**
 * Whether columns that hold a word each at the usual size have no room for it. Styles ask this once, at the
 * start, so a new size reaches them only at the next one. A `Text` follows at once.
 */
export const isTextLarge = () => textGrowth() > 1.1;

/** Whether a label and its value must stand below each other. */
export const isTextHuge = () => textGrowth() > 1.5;
