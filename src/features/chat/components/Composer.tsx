/*
 * The writing row of a chat: a field that grows with its text, a send button, and a bar of
 * attachment kinds that opens on demand. The text lives in `writing`, which the caller owns, so it
 * outlasts this component. Only the open state of the bar is kept here.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { growsWithText } from '@/components/Input/growsWithText';
import { useFieldGrowth } from '@/components/Input/useFieldGrowth';
import { directionOf } from '@/components/TypedText/directionOf';
import { isRTL, t } from '@/foundation/i18n';
import { COLORS, SIZES, Theme } from '@/foundation/theme';
import { focus } from '@/platform/focus';
import type { Writing } from '../hooks/useComposer';
import { AttachmentBar } from './AttachmentBar';

/** The longest text that the chat service takes. */
const MAX_LENGTH = 5000;
/**
 * With a line height of 22 and 11 of padding above and below, four lines take 110 and a fifth
 * would need 132, so the field stops growing during the fifth line.
 */
const MAX_HEIGHT = 120;

export function Composer({ writing, placeholder }: { writing: Writing; placeholder: string }) {
  const [isAccessoryVisible, setIsAccessoryVisible] = useState(false);
  const field = useRef<TextInput>(null);
  const { text } = writing;
  // `growth` carries a style of its own. The field's `style` prop replaces the spread one, so it
  // has to list `growth.style` again before adding the direction.
  const growth = useFieldGrowth({ value: text, placeholder, style: styles.field });
  // Spaces and line breaks alone count as empty and keep the send button disabled.
  const isEmpty = !text.trim();
  // The typed text decides the direction. When it gives none, the direction of the app's language
  // applies.
  const direction = directionOf(text) ?? (isRTL ? 'rtl' : 'ltr');

  // The keyboard is dismissed whether the bar opens or closes.
  function toggleAccessory() {
    Keyboard.dismiss();
    setIsAccessoryVisible(!isAccessoryVisible);
  }

  // The bar closes as soon as a kind is chosen, whatever comes of the choice.
  function choose(types: string[]) {
    setIsAccessoryVisible(false);
    writing.attach(types);
  }

  // `writing` already holds the text, so nothing is passed. Focus goes back to the field because
  // the press was on the button, and the user can type on.
  function send() {
    writing.send();
    focus.returnTo(field.current);
  }

  return (
    <View style={styles.ground}>
      <View style={styles.row}>
        <IconButton
          name={isAccessoryVisible ? 'close' : 'plus'}
          label={t('chat:attach')}
          onPress={toggleAccessory}
        />
        <TextInput
          ref={field}
          multiline
          {...growth}
          autoCorrect={false}
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={COLORS.LIGHT_GRAY}
          maxLength={MAX_LENGTH}
          value={text}
          onChangeText={writing.type}
          style={[
            growth.style,
            { writingDirection: direction, textAlign: direction === 'rtl' ? 'right' : 'left' },
          ]}
        />
        <IconButton
          name="send"
          size={25}
          color={isEmpty ? COLORS.MUTED : COLORS.PRIMARY}
          label={t('chat:send')}
          disabled={isEmpty}
          onPress={send}
        />
      </View>
      {isAccessoryVisible && <AttachmentBar onChoose={choose} />}
    </View>
  );
}

/**
 * `minWidth: 0` lets the field shrink beside the two buttons, and `flex-end` keeps those at the
 * bottom as it grows.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: COLORS.WHITE },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: SIZES.BASE / 4, padding: SIZES.BASE / 2 },
  field: {
    ...growsWithText,
    flex: 1,
    minWidth: 0,
    minHeight: SIZES.TOUCH_TARGET,
    maxHeight: MAX_HEIGHT,
    paddingHorizontal: SIZES.BASE * 0.75,
    paddingTop: 11,
    paddingBottom: 11,
    borderRadius: SIZES.CARD_ROUNDED,
    backgroundColor: COLORS.GREY_LIGHT,
    fontFamily: Theme.FONT_FAMILY,
    fontSize: SIZES.H4,
    lineHeight: 22,
    color: COLORS.TEXT_TERNARY,
  },
});
