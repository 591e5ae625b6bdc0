/*
 * Draws the package's editor and translates between its names and ours. Commands come in through
 * the handle and run by way of `TOGGLES`; content and format states go out through `onChange` and
 * `onFormats`. Content is held back until `begin` has run, by focus or by a command.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { EnrichedTextInput, type EnrichedTextInputInstance } from 'react-native-enriched-html';
import { surfaceStyle } from './surfaceStyle';
import type { RichTextInputProps } from './types';

const TOGGLES = {
  bold: 'toggleBold',
  italic: 'toggleItalic',
  underline: 'toggleUnderline',
  bulletList: 'toggleUnorderedList',
  numberedList: 'toggleOrderedList',
} as const;

// Otherwise "- 2 SD" loses its minus to a bullet, "1. 5 mg" becomes the item "5 mg", and "tab.daily" a link.
const AS_TYPED = { textShortcuts: [], linkRegex: null, mentionIndicators: [], autoCorrect: false };

export function Surface({ ref, label, initialHtml, onChange, onFormats }: RichTextInputProps) {
  const input = useRef<EnrichedTextInputInstance>(null);
  // State keeps its first value, so a later `initialHtml` does not replace what the user has
  // written.
  const [defaultValue] = useState(`<html>${initialHtml}</html>`);
  // While it mounts, the package reports an empty text as a change.
  const hasBegun = useRef(false);
  function begin() {
    hasBegun.current = true;
    return input.current;
  }

  useImperativeHandle(ref, () => ({
    blur: () => input.current?.blur(),
    // A toggle or a picture can come before the first focus. It has to count as the beginning, or
    // the change it makes would not be reported.
    toggle: (format) => begin()?.[TOGGLES[format]](),
    insertPicture: (address, { width, height }) => begin()?.setImage(address, width, height),
  }));

  return (
    <EnrichedTextInput
      {...AS_TYPED}
      ref={input}
      accessibilityLabel={label}
      defaultValue={defaultValue}
      autoCapitalize="none"
      scrollEnabled={false}
      style={surfaceStyle}
      onFocus={begin}
      onChangeHtml={({ nativeEvent }) => hasBegun.current && onChange(nativeEvent.value)}
      onChangeState={({ nativeEvent: { bold, italic, underline, unorderedList, orderedList } }) =>
        onFormats({ bold, italic, underline, bulletList: unorderedList, numberedList: orderedList })
      }
    />
  );
}
