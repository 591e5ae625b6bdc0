import type { Text } from 'react-native';

/** The `ref` of a one-line text that has `adjustsFontSizeToFit`. */
export type ShrinkToFit = ((text: Text | null) => void) | undefined;
