import { StyleSheet } from 'react-native';
import { card, COLORS, SIZES } from '@/foundation/theme';

/** Styles that the wizards' steps share. */
export const stepStyles = StyleSheet.create({
  card,
  rows: { gap: SIZES.BASE * 0.75 },
  group: { gap: SIZES.BASE / 2 },
  /** Leaves room between the words and the frame that the guided tour draws around them. */
  tourRoom: {
    marginTop: -SIZES.BASE / 2,
    paddingTop: SIZES.BASE / 2,
    marginHorizontal: -SIZES.BASE / 2,
    paddingHorizontal: SIZES.BASE / 2,
  },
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
