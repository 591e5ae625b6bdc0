import { StyleSheet } from 'react-native';
import { Shape, Skeleton, SkeletonCards } from '@/components/Skeleton';
import { card, SIZES } from '@/foundation/theme';

/** Three cards whose content is so high. */
export const CardsSkeleton = ({ height }: { height: number }) => (
  <Skeleton>
    <SkeletonCards count={3} style={styles.card}>
      <Shape width="100%" height={height} />
    </SkeletonCards>
  </Skeleton>
);

// The first one starts where the content will.
const styles = StyleSheet.create({
  card: { ...card, marginTop: 0, marginBottom: SIZES.BASE * 0.75 },
});
