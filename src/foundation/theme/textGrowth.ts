import { PixelRatio } from 'react-native';

/** How much larger than usual the phone's system sets texts. At a smaller size the layout stays as it is. */
export const textGrowth = () => Math.max(PixelRatio.getFontScale(), 1);

/**
 * Whether texts are too large for narrow columns, which just hold a word at the usual size. Styles ask this when the
 * app starts, so they follow a new text size only after a restart. A `Text` follows at once.
 */
export const isTextLarge = () => textGrowth() > 1.1;

/** Whether a label and its value must stand below each other. */
export const isTextHuge = () => textGrowth() > 1.5;
