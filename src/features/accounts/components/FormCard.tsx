import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, SIZES } from '@/foundation/theme';

/** The white card that holds one short form with its buttons. */
export function FormCard({ children }: { children: ReactNode }) {
  return <View style={styles.card}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    gap: SIZES.BASE * 1.5,
    padding: SIZES.BASE,
    borderRadius: SIZES.CARD_BORDER_RADIUS,
    backgroundColor: COLORS.WHITE,
  },
});
