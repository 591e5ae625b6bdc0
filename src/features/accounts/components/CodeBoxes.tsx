/*
 * Shows a code as a row of inputs with one digit each. Changed text comes in through `takeText`
 * and single keys through `takeKey`; both end in `fill`, which stores the boxes, reports the
 * joined code to the parent and moves the focus. The parent owns `code`, and the boxes follow it
 * whenever it differs from what was typed.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, TextInput, View, type TextInputKeyPressEvent } from 'react-native';
import { ErrorText } from '@/components/ErrorText';
import { isRTL, t } from '@/foundation/i18n';
import { COLORS, SIZES, Theme } from '@/foundation/theme';
import { CODE_LENGTH } from '../hooks/usePhoneProof';
import { enteredDigits } from './enteredDigits';

interface CodeBoxesProps {
  code: string;
  error: string;
  onChange: (code: string) => void;
  onSubmit: () => void;
}

/**
 * A short code leaves the last boxes empty, and digits beyond `CODE_LENGTH` are dropped.
 */
const spread = (code: string) => Array.from({ length: CODE_LENGTH }, (_, index) => code[index] ?? '');

/** One box for each digit of an SMS code. A paste or the system's suggestion fills them all. */
export function CodeBoxes({ code, error, onChange, onSubmit }: CodeBoxesProps) {
  const inputs = useRef<(TextInput | null)[]>([]);
  const [focused, setFocused] = useState<number>();
  // `code` does not say which boxes are empty, so we keep their contents too, and use them while they spell `code`.
  const [typed, setTyped] = useState(() => spread(code));
  // With the middle one of three digits erased, "1", "", "3" still spells "13", so the gap stays
  // where it is. If the parent sets another code, the boxes are filled from the left again.
  const boxes = typed.join('') === code ? typed : spread(code);

  function fill(contents: string[], nextBox: number) {
    setTyped(contents);
    onChange(contents.join(''));
    // `nextBox` is -1 after the first box is emptied; no input has that index, so the focus stays.
    // Past the last box the on-screen keyboard closes, or, if none is open, the last box takes the
    // focus.
    if (nextBox < CODE_LENGTH) inputs.current[nextBox]?.focus();
    else if (Keyboard.isVisible()) Keyboard.dismiss();
    else inputs.current[CODE_LENGTH - 1]?.focus();
  }

  // Builds on `boxes`, not `typed`, which may be out of date once the parent has replaced the
  // code.
  const put = (index: number, digit: string) =>
    fill(
      boxes.map((held, box) => (box === index ? digit : held)),
      digit ? index + 1 : index - 1,
    );

  function takeText(index: number, text: string) {
    if (text === '') return put(index, '');
    const entered = enteredDigits(text, boxes[index] ?? '', CODE_LENGTH);
    // Several digits count as a new code from the first box on, whichever box received them:
    // "1234" fills four boxes and moves to index 4. An empty result changes nothing.
    if (entered.length > 1) fill(spread(entered), entered.length);
    else if (entered) put(index, entered);
  }

  // Backspace in an empty box, or the same digit typed again, changes no text, so `onChangeText` would miss it.
  function takeKey(index: number, event: TextInputKeyPressEvent) {
    const { key } = event.nativeEvent;
    // Other keys are left to `onChangeText`. Backspace empties this box and moves back one, where
    // the digit stays until the next press.
    if (key !== 'Backspace' && key !== boxes[index]) return;
    // In a browser this keeps the same press from changing the text as well, which would call
    // `takeText` too.
    event.preventDefault();
    put(index, key === 'Backspace' ? '' : key);
  }

  const label = t('registerScreen:sixDigits');
  return (
    <View>
      <View style={styles.row}>
        {boxes.map((digit, index) => (
          <TextInput
            key={index}
            ref={(input) => void (inputs.current[index] = input)}
            aria-label={index === 0 ? label : `${t('enterCode:digit')} ${index + 1}`}
            value={digit}
            placeholder="-"
            placeholderTextColor={COLORS.LIGHT_GRAY}
            keyboardType="phone-pad"
            autoComplete={index === 0 ? 'one-time-code' : 'off'}
            autoFocus={index === 0}
            selectTextOnFocus
            blurOnSubmit={false}
            onChangeText={(text) => takeText(index, text)}
            onKeyPress={(event) => takeKey(index, event)}
            onSubmitEditing={onSubmit}
            onFocus={() => setFocused(index)}
            onBlur={() => setFocused(undefined)}
            style={[styles.box, index === focused && styles.focused, !!error && styles.wrong]}
          />
        ))}
      </View>
      <ErrorText error={error} />
    </View>
  );
}

/**
 * `wrong` comes after `focused` in the list of styles, so a focused box with an error is red but
 * keeps the width of 2.
 */
const styles = StyleSheet.create({
  // A code reads left to right in Arabic too.
  row: { flexDirection: isRTL ? 'row-reverse' : 'row', justifyContent: 'space-between' },
  box: {
    width: '15%',
    height: SIZES.BASE * 3.25,
    padding: 0,
    backgroundColor: COLORS.WHITE,
    borderWidth: SIZES.INPUT_BORDER_WIDTH,
    borderRadius: SIZES.INPUT_BORDER_RADIUS,
    borderColor: COLORS.BORDER,
    color: COLORS.TEXT_TERNARY,
    fontFamily: Theme.FONT_FAMILY_BOLD,
    fontSize: SIZES.H2,
    textAlign: 'center',
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  focused: { borderColor: COLORS.BLUE, borderWidth: 2 },
  wrong: { borderColor: COLORS.RED },
});
