import { StyleSheet } from 'react-native';
import { Search, type SearchProps } from '@/components/Search';
import { COLORS, SIZES } from '@/foundation/theme';

/** The search bar on its white strip, above a list. */
export const SearchStrip = (props: SearchProps) => <Search {...props} style={styles.strip} />;

const styles = StyleSheet.create({
  strip: {
    minHeight: SIZES.TOUCH_TARGET + SIZES.BASE,
    paddingHorizontal: SIZES.BASE / 2,
    borderRadius: SIZES.CARD_ROUNDED,
    backgroundColor: COLORS.WHITE,
  },
});
