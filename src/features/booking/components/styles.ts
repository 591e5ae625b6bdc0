import { StyleSheet } from 'react-native';
import { card, COLORS, SIZES } from '@/foundation/theme';

/** What the steps have in common. */
export const stepStyles = StyleSheet.create({
  card,
  rows: { gap: SIZES.BASE * 0.75 },
  group: { gap: SIZES.BASE / 2 },
  chosen: { backgroundColor: COLORS.PRIMARY },
});
