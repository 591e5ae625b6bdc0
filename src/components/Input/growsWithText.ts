import { Platform } from 'react-native';

/** For a field of several lines. On a phone it grows with its text by itself, in a browser only with this style. */
export const growsWithText = { ...Platform.select({ web: { fieldSizing: 'content' } }) };
