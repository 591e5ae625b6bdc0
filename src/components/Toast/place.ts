/** The distance from the notch to the toast. */
export const TOAST_TOP = 10;
export const TOAST_HEIGHT = 66;
export const TOAST_END = TOAST_TOP + TOAST_HEIGHT;
