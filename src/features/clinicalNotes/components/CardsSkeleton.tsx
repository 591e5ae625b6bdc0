import { StyleSheet } from 'react-native';
import { Shape, Skeleton, SkeletonCards } from '@/components/Skeleton';
import { card, SIZES } from '@/foundation/theme';

/** Three empty cards. `height` is that of a card's content. */
export const CardsSkeleton = ({ height }: { height: number }) => (
  <Skeleton>
    <SkeletonCards count={3} style={styles.card}>
      <Shape width="100%" height={height} />
    </SkeletonCards>
  </Skeleton>
);

// No margin above, so that the first card starts where the loaded content will.
const styles = StyleSheet.create({
  card: { ...card, marginTop: 0, marginBottom: SIZES.BASE * 0.75 },
});
