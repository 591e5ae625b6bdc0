import { StyleSheet } from 'react-native';
import { card, COLORS, SIZES } from '@/foundation/theme';

/** What the steps have in common. */
export const stepStyles = StyleSheet.create({
  card,
  rows: { gap: SIZES.BASE * 0.75 },
  group: { gap: SIZES.BASE / 2 },
  dayCard: {
    ...card,
    minHeight: SIZES.BASE * 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.BASE / 2,
  },
  third: { width: '29.9%', minHeight: SIZES.TOUCH_TARGET, justifyContent: 'center' },
  chosen: { backgroundColor: COLORS.PRIMARY },
});
