import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, SIZES } from '@/foundation/theme';

/** A card around samples that are not made for the grey of a page. */
export function Panel({ dark, children }: { dark?: boolean; children: ReactNode }) {
  return <View style={[styles.panel, dark && styles.dark]}>{children}</View>;
}

const styles = StyleSheet.create({
  panel: {
    gap: SIZES.BASE * 0.75,
    padding: SIZES.BASE * 0.75,
    borderRadius: SIZES.CARD_BORDER_RADIUS,
    backgroundColor: COLORS.WHITE,
  },
  dark: { backgroundColor: COLORS.PRIMARY },
});
