import { Platform, StyleSheet } from 'react-native';
import { isRTL } from '@/foundation/i18n';
import { COLORS, SIZES, Theme } from '@/foundation/theme';
import { growsWithText } from './growsWithText';

export const styles = StyleSheet.create({
  wrapper: { marginBottom: SIZES.INPUT_MARGIN_BOTTOM },
  label: { marginBottom: 5 },
  wrongLabel: { color: COLORS.WRONG_LABEL },
  row: {
    flexDirection: 'row',
    width: '100%',
    height: SIZES.INPUT_HEIGHT,
    overflow: 'hidden',
    borderWidth: SIZES.INPUT_BORDER_WIDTH,
    borderRadius: SIZES.INPUT_BORDER_RADIUS,
    backgroundColor: COLORS.WHITE,
  },
  wrong: { borderColor: COLORS.RED },
  locked: { opacity: 0.5 },
  section: { minWidth: 42, alignItems: 'center', justifyContent: 'center' },
  before: { borderEndWidth: 1 },
  after: { borderStartWidth: 1 },
  field: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 0,
    paddingHorizontal: SIZES.INPUT_PADDING_HORIZONTAL,
    fontFamily: Theme.FONT_FAMILY,
    fontSize: SIZES.INPUT_FONT_SIZE,
    fontWeight: SIZES.INPUT_FONT_WEIGHT,
    color: COLORS.TEXT_PRIMARY,
    // In Arabic, left and right trade places in a `Text`, but not in a field.
    textAlign: isRTL ? 'right' : 'left',
    // The row's border shows the focus, in place of the browser's ring.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // A browser takes the direction from what is typed, and would set a placeholder's "..." before its words.
  empty: { writingDirection: isRTL ? 'rtl' : 'ltr' },
  // Without this height a browser would cut off the tails of Arabic letters.
  oneLine: { lineHeight: Platform.select({ web: 24 }) },
  // Without a line height, lines in the Arabic font overlap.
  severalLines: { ...growsWithText, paddingVertical: SIZES.BASE * 0.75, lineHeight: 22 },
});
