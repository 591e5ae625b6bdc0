/*
 * Placeholder for the speciality grid while it loads, with a round icon and two text bars in each
 * of its eight tiles.
 */
import { StyleSheet } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Shape, Skeleton, SkeletonCards } from '../Skeleton';

/** The grid of speciality tiles, two to a row. */
export function SpecialitySkeleton() {
  return (
    <Skeleton>
      <Block row space="between" style={styles.grid}>
        <SkeletonCards count={8} style={styles.tile}>
          <Shape width={58} height={58} radius={29} />
          <Shape width={100} height={14} />
          <Shape width={64} height={10} />
        </SkeletonCards>
      </Block>
    </Skeleton>
  );
}

/**
 * Two tiles take 97% of the width, so a third wraps, and `space="between"` puts the remaining 3%
 * between them.
 */
const styles = StyleSheet.create({
  grid: { flexWrap: 'wrap' },
  tile: {
    width: '48.5%',
    alignItems: 'center',
    gap: 10,
    marginVertical: 5,
    padding: SIZES.BASE,
    borderRadius: SIZES.CARD_BORDER_RADIUS,
  },
});
