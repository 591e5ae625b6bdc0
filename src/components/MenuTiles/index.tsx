import { StyleSheet } from 'react-native';
import { COLORS, SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { CategoryCard } from '../CategoryCard';
import { Icon, type IconName } from '../Icon';

/** The entries of a menu, two to a row. */
export function MenuTiles({ tiles }: { tiles: { icon: IconName; text: string; onPress: () => void }[] }) {
  return (
    <Block row style={styles.grid}>
      {tiles.map(({ icon, text, onPress }) => (
        <Block row key={text} style={styles.cell}>
          <CategoryCard
            text={text}
            top={
              <Block middle style={styles.disc}>
                <Icon name={icon} size={SIZES.ICON_LARGE} />
              </Block>
            }
            style={styles.tile}
            onPress={onPress}
          />
        </Block>
      ))}
    </Block>
  );
}

const DISC = 60;
const HALF_GAP = SIZES.BASE / 3;

const styles = StyleSheet.create({
  grid: { flexWrap: 'wrap', margin: -HALF_GAP },
  cell: { width: '50%', padding: HALF_GAP },
  tile: { minHeight: 140 },
  disc: { width: DISC, height: DISC, borderRadius: DISC / 2, backgroundColor: COLORS.GREY_LIGHT },
});
