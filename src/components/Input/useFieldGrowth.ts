import { useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { SIZES, textGrowth } from '@/foundation/theme';
import { directionOf } from '../TypedText/directionOf';

/** Letters more than twice as large do not fit the height of a field. */
const MOST_GROWTH = 2;
/** The usual width of a letter, as a share of its font size. It is a little too wide rather than too narrow. */
const LETTER_WIDTH = { ltr: 0.62, rtl: 0.52 };

/**
 * Makes the words of a one-line field fit, since they neither wrap nor shrink as those of a `Text` do. A
 * placeholder gets smaller letters if its field is too narrow. When the system enlarges texts, a placeholder or
 * a value that cannot be edited grows only until it fills the field. A value that can be edited grows further.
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
      maxFontSizeMultiplier:
        value && editable !== false ? MOST_GROWTH : Math.min(Math.max(fitting, 1), MOST_GROWTH),
    }),
    style: !value && width > 0 && fitting < 1 ? [style, { fontSize: fontSize * fitting }] : style,
    onLayout: ({ nativeEvent }) => setWidth(nativeEvent.layout.width),
  };
}
