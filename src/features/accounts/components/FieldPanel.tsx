import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, SIZES } from '@/foundation/theme';

/** A tinted ground for fields on a white page or card, where their borders alone would vanish. */
export function FieldPanel({ children }: { children: ReactNode }) {
  return <View style={styles.panel}>{children}</View>;
}

const styles = StyleSheet.create({
  panel: {
    gap: SIZES.BASE - SIZES.INPUT_MARGIN_BOTTOM,
    padding: SIZES.BASE,
    paddingBottom: SIZES.BASE - SIZES.INPUT_MARGIN_BOTTOM,
    borderRadius: SIZES.CARD_BORDER_RADIUS,
    backgroundColor: COLORS.GREY_LIGHT,
  },
});
