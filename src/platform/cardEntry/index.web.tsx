/*
 * Draws a card entry of three text inputs in one bordered row and exchanges what was typed for a
 * token. The inputs write to one `card` state, and the parent hears through `onChange` that
 * something changed, but not what. When the parent calls `createToken` on the ref, the card is
 * posted to the back end and the token's id comes back.
 */
import { useImperativeHandle, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { BuildConfig } from '@/foundation/config/BuildConfig';
import { COLORS, SIZES, Theme } from '@/foundation/theme';
import type { CardDetails, CardToken } from '@/records';
import { fieldStyle } from './fieldStyle';
import type { CardEntryProps } from './types';

async function tokenFor(card: CardDetails) {
  const response = await fetch(`${BuildConfig.BASE_URL}/dev/card/token`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(card),
    signal: AbortSignal.timeout(30_000),
  });
  // A 400 means that the card was refused, which the user can correct, so it becomes null. Any
  // other failure throws.
  if (response.status === 400) return null;
  if (!response.ok) throw new Error(`The card stand-in answered ${response.status}`);
  return ((await response.json()) as CardToken).id;
}

export function CardEntry({ ref, labels, wrong, disabled, onChange }: CardEntryProps) {
  const [card, setCard] = useState<CardDetails>({ number: '', expiry: '', cvc: '' });
  const [focused, setFocused] = useState(false);
  // Without a dependency list the handle is renewed at each render, so `createToken` sends the
  // card as last rendered.
  useImperativeHandle(ref, () => ({ createToken: () => tokenFor(card) }));

  const field = (name: keyof CardDetails, placeholder: string, flex: number) => (
    <TextInput
      aria-label={labels[name]}
      aria-invalid={wrong}
      placeholder={placeholder}
      placeholderTextColor={COLORS.LIGHT_GRAY}
      // A browser must not offer a real card to a stand-in.
      autoComplete="off"
      editable={!disabled}
      // The three fields share one narrow row.
      maxFontSizeMultiplier={1}
      value={card[name]}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      onChangeText={(text) => {
        // Building on the held state keeps the other two fields when changes follow each other
        // quickly.
        setCard((held) => ({ ...held, [name]: text }));
        onChange();
      }}
      style={[styles.field, { flex }]}
    />
  );

  // Later styles win, so a wrong card stays red while focused.
  return (
    <View style={[fieldStyle, styles.row, focused && styles.focused, wrong && styles.wrong]}>
      {field('number', labels.number, 3.2)}
      {field('expiry', 'MM/YY', 1.2)}
      {field('cvc', labels.cvc, 0.9)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingHorizontal: SIZES.BASE / 2,
    borderWidth: SIZES.INPUT_BORDER_WIDTH,
    borderRadius: SIZES.INPUT_BORDER_RADIUS,
    borderColor: COLORS.INPUT_BORDER,
    backgroundColor: COLORS.WHITE,
  },
  focused: { borderColor: COLORS.BLUE },
  wrong: { borderColor: COLORS.RED },
  field: {
    minWidth: 0,
    paddingHorizontal: SIZES.BASE / 4,
    fontFamily: Theme.FONT_FAMILY,
    fontSize: SIZES.INPUT_FONT_SIZE,
    color: COLORS.TEXT_PRIMARY,
    writingDirection: 'ltr',
    // The row's border shows the focus, in place of the browser's ring.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
