import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { MenuTiles, type MenuTile } from '@/components/MenuTiles';
import { SIZES } from '@/foundation/theme';
import { useIsLow } from '../hooks/useIsLow';

interface HomePageProps {
  onRefresh: () => void;
  tiles: MenuTile[];
  /** What is shown above the tiles. */
  children: ReactNode;
}

export function HomePage({ onRefresh, tiles, children }: HomePageProps) {
  // On a low screen everything is closer together, since the tour cannot point at a tile that is out of sight.
  const isLow = useIsLow();
  return (
    <GlobalWrapper scroll onRefresh={onRefresh} style={isLow ? styles.low : styles.page}>
      {children}
      <MenuTiles tiles={tiles} low={isLow} />
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE * 1.25, paddingBottom: SIZES.BASE / 2 },
  low: { gap: SIZES.BASE * 0.75, paddingVertical: SIZES.BASE / 2 },
});
