import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { MenuTiles, type MenuTile } from '@/components/MenuTiles';
import { SIZES } from '@/foundation/theme';

/** Below this height the second row of full tiles would lie out of sight, where the tour cannot point. */
const TALL_WINDOW = 800;

interface HomePageProps {
  onRefresh: () => void;
  tiles: MenuTile[];
  /** What stands above the tiles. */
  children: ReactNode;
}

export function HomePage({ onRefresh, tiles, children }: HomePageProps) {
  const isLow = useWindowDimensions().height < TALL_WINDOW;
  return (
    <GlobalWrapper scroll isRefresh onRefresh={onRefresh} style={isLow ? styles.low : styles.page}>
      {children}
      <MenuTiles tiles={tiles} low={isLow} />
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE * 1.25, paddingBottom: SIZES.BASE / 2 },
  low: { gap: SIZES.BASE * 0.75, paddingVertical: SIZES.BASE / 2 },
});
