import { useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { SIZES, textGrowth } from '@/foundation/theme';

/** What a field of the usual height can hold. */
const LARGEST = 2;
/** Of a letter, by its size: on the wide side. */
const LETTER_WIDTH = 0.6;

/**
 * A hint neither wraps nor shrinks as a text does, so with large text it grows no further than its field is wide.
 * What is typed grows on.
 */
export function useHintSize({ value, placeholder = '', style }: TextInputProps): TextInputProps {
  const [width, setWidth] = useState(0);
  if (textGrowth() === 1) return {};
  const { fontSize = SIZES.INPUT_FONT_SIZE, paddingHorizontal = SIZES.INPUT_PADDING_HORIZONTAL } =
    StyleSheet.flatten(style) ?? {};
  const room = width - 2 * Number(paddingHorizontal);
  const fitting = room / (placeholder.length * fontSize * LETTER_WIDTH);
  return {
    maxFontSizeMultiplier: value ? LARGEST : Math.min(Math.max(fitting, 1), LARGEST),
    onLayout: ({ nativeEvent }) => setWidth(nativeEvent.layout.width),
  };
}
