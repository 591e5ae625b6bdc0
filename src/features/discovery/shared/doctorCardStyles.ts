import { StyleSheet } from 'react-native';
import { card, COLORS, SIZES } from '@/foundation/theme';

/** What the cards of all lists of doctors have in common. */
export const doctorCardStyles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE * 0.75, marginBottom: SIZES.BASE },
  facts: { gap: 2 },
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE / 2,
    paddingTop: SIZES.BASE * 0.75,
    borderTopWidth: 1,
    borderTopColor: COLORS.GREY_LIGHT,
  },
});
