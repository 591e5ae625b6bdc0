import { useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { SIZES, textGrowth } from '@/foundation/theme';

/** What a field of the usual height can hold. */
const LARGEST = 2;
/** Of a letter, by its size: on the wide side. */
const LETTER_WIDTH = 0.65;

/**
 * How far a field's words grow with the system's text size. They neither wrap nor shrink as a text does, so a hint, or
 * a value that is only there to be read, grows no further than its field is wide. What is being typed grows on.
 */
export function useFieldGrowth({ value, placeholder = '', editable, style }: TextInputProps): TextInputProps {
  const [width, setWidth] = useState(0);
  if (textGrowth() === 1) return {};
  const {
    fontSize = SIZES.INPUT_FONT_SIZE,
    paddingHorizontal = SIZES.INPUT_PADDING_HORIZONTAL,
    paddingEnd = paddingHorizontal,
  } = StyleSheet.flatten(style) ?? {};
  const room = width - Number(paddingHorizontal) - Number(paddingEnd);
  const fitting = room / ((value || placeholder).length * fontSize * LETTER_WIDTH);
  return {
    maxFontSizeMultiplier: value && editable !== false ? LARGEST : Math.min(Math.max(fitting, 1), LARGEST),
    onLayout: ({ nativeEvent }) => setWidth(nativeEvent.layout.width),
  };
}
