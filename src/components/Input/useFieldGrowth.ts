import { useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { SIZES, textGrowth } from '@/foundation/theme';
import { directionOf } from '../TypedText/directionOf';

/** What a field of the usual height can hold. */
const LARGEST = 2;
/** Of a letter, by its size: on the wide side. */
const LETTER_WIDTH = { ltr: 0.62, rtl: 0.52 };

/**
 * Fits a field's words, which neither wrap nor shrink as a text does. A hint is set smaller where its field is too narrow.
 * With the system's text size, a hint, or a value that is only there to be read, grows no further than the field is
 * wide. What is being typed grows on.
 */
export function useFieldGrowth({ value, placeholder = '', editable, style }: TextInputProps): TextInputProps {
  const [width, setWidth] = useState(0);
  const {
    fontSize = SIZES.INPUT_FONT_SIZE,
    paddingHorizontal = SIZES.INPUT_PADDING_HORIZONTAL,
    paddingEnd = paddingHorizontal,
  } = StyleSheet.flatten(style) ?? {};
  const room = width - Number(paddingHorizontal) - Number(paddingEnd);
  const text = (value || placeholder).trim();
  const fitting = room / (text.length * fontSize * LETTER_WIDTH[directionOf(text) ?? 'ltr']);
  return {
    ...(textGrowth() > 1 && {
      maxFontSizeMultiplier: value && editable !== false ? LARGEST : Math.min(Math.max(fitting, 1), LARGEST),
    }),
    style: !value && width > 0 && fitting < 1 ? [style, { fontSize: fontSize * fitting }] : style,
    onLayout: ({ nativeEvent }) => setWidth(nativeEvent.layout.width),
  };
}
