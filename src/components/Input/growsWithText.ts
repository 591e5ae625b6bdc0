import { Platform } from 'react-native';

/** The style of a field of several lines. A phone's is as high as its text by itself, a browser's only on demand. */
export const growsWithText = { ...Platform.select({ web: { fieldSizing: 'content' } }) };
