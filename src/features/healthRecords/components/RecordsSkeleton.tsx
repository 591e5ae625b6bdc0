/*
 * Imitates the layout of a record card with grey shapes: a round icon beside a title, two lines of
 * text and, on request, a bar for the buttons.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Shape, Skeleton, SkeletonCards } from '@/components/Skeleton';
import { card, SIZES } from '@/foundation/theme';

/** Empty cards while the records load. Only their owner's cards have buttons. */
export const RecordsSkeleton = ({ withButtons }: { withButtons: boolean }) => (
  <Skeleton>
    <SkeletonCards count={3} style={styles.card}>
      <Block row style={styles.head}>
        <Shape width={SIZES.TOUCH_TARGET} height={SIZES.TOUCH_TARGET} radius={SIZES.TOUCH_TARGET / 2} />
        <Shape width="50%" height={16} />
      </Block>
      <Shape width="75%" height={12} />
      <Shape width="60%" height={12} />
      {withButtons && <Shape width="100%" height={35} radius={18} />}
    </SkeletonCards>
  </Skeleton>
);

/**
 * The margins follow the spread of the shared card style and so override any margins in it.
 */
const styles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE * 0.75, marginTop: 0, marginBottom: SIZES.BASE },
  head: { alignItems: 'center', gap: SIZES.BASE * 0.75 },
});
