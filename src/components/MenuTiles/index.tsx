/*
 * Lays out menu entries as cards in a wrapping grid, each with an icon on a disc. A tile with a
 * `tourStep` is wrapped so that the guided tour can point at it, and the others are drawn as they
 * are.
 */
import { StyleSheet } from 'react-native';
import { COLORS, SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { CategoryCard } from '../CategoryCard';
import { Icon, type IconName } from '../Icon';
import { TourStep } from '../Tour';

export interface MenuTile {
  icon: IconName;
  /**
   * Also the React key of the tile, so it must differ from the others in the same menu.
   */
  text: string;
  onPress: () => void;
  loading?: boolean;
  /** What the guided tour says of this tile. */
  tourStep?: { name: string; order: number; text: string };
}

/** The entries of a menu, two to a row. `low` tiles are for a page that has little height to spare. */
export function MenuTiles({ tiles, low }: { tiles: MenuTile[]; low?: boolean }) {
  return (
    <Block row style={styles.grid}>
      {tiles.map(({ icon, tourStep, ...tile }) => {
        // The rest of the tile, without `icon` and `tourStep`, goes to the card as its props.
        const card = (
          <CategoryCard
            {...tile}
            top={
              <Block middle style={[styles.disc, low && styles.lowDisc]}>
                <Icon name={icon} size={low ? SIZES.ICON_MEDIUM : SIZES.ICON_LARGE} />
              </Block>
            }
            style={low ? styles.lowTile : styles.tile}
          />
        );
        return (
          <Block row key={tile.text} style={styles.cell}>
            {tourStep ? (
              <TourStep row flex {...tourStep}>
                {card}
              </TourStep>
            ) : (
              card
            )}
          </Block>
        );
      })}
    </Block>
  );
}

const DISC = 60;
/**
 * The low disc keeps the radius of 30 from `disc`. That is more than half of 38, so it is still
 * round.
 */
const LOW_DISC = 38;
/**
 * Each cell has this padding on all sides, so two neighbours stand two halves apart. The grid's
 * negative margin takes the padding back at its outer edges.
 */
const HALF_GAP = SIZES.BASE / 3;

const styles = StyleSheet.create({
  grid: { flexWrap: 'wrap', margin: -HALF_GAP },
  cell: { width: '50%', padding: HALF_GAP },
  tile: { minHeight: 140 },
  lowTile: { padding: SIZES.BASE / 2 },
  disc: { width: DISC, height: DISC, borderRadius: DISC / 2, backgroundColor: COLORS.GREY_LIGHT },
  lowDisc: { width: LOW_DISC, height: LOW_DISC },
});
