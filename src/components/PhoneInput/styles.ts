/*
 * Holds the looks that the phone input and its lazily loaded box share. Both use `row`, so the
 * placeholder has the same height and border as the real box, and the form does not jump when the
 * box arrives.
 */
import { StyleSheet } from 'react-native';
import { isRTL } from '@/foundation/i18n';
import { COLORS, SIZES, Theme } from '@/foundation/theme';

// Rows turn round in Arabic, but phone numbers do not. This turns the row back.
const leftToRight = isRTL ? 'row-reverse' : 'row';

/**
 * The box applies `wrong` after `focused`, so a field with an error keeps its red border while it
 * has the focus.
 */
export const styles = StyleSheet.create({
  wrapper: { marginBottom: SIZES.INPUT_MARGIN_BOTTOM },
  label: { marginBottom: 5 },
  row: {
    flexDirection: leftToRight,
    height: SIZES.INPUT_HEIGHT,
    backgroundColor: COLORS.WHITE,
    borderWidth: SIZES.INPUT_BORDER_WIDTH,
    borderRadius: SIZES.INPUT_BORDER_RADIUS,
    borderColor: COLORS.INPUT_BORDER,
  },
  focused: { borderColor: COLORS.BLUE },
  wrong: { borderColor: COLORS.RED },
  country: { flexDirection: leftToRight, alignItems: 'center', gap: 6, paddingHorizontal: 10 },
  callingCode: { writingDirection: 'ltr' },
  divider: { width: 1, backgroundColor: COLORS.INPUT_BORDER },
  number: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: SIZES.INPUT_PADDING_HORIZONTAL,
    fontFamily: Theme.FONT_FAMILY,
    fontSize: SIZES.INPUT_FONT_SIZE,
    color: COLORS.TEXT_PRIMARY,
    textAlign: 'left',
    writingDirection: 'ltr',
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
});
