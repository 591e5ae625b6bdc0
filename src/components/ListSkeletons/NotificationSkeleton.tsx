/*
 * Draws three placeholder cards for a list of notifications that is still loading: a circle, three
 * lines of text and a short bar, above two button-like pills.
 */
import { StyleSheet } from 'react-native';
import { card, SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Shape, Skeleton, SkeletonCards } from '../Skeleton';

/**
 * One element can stand in several places, so both pills share it. The radius is half the height,
 * which rounds the ends fully.
 */
const pill = <Shape width="48%" height={34} radius={17} />;

export function NotificationSkeleton() {
  return (
    <Skeleton>
      <SkeletonCards count={3} style={styles.card}>
        <Block row style={styles.content}>
          <Shape width={50} height={50} radius={25} />
          <Block flex style={styles.texts}>
            <Shape width={120} height={14} />
            <Shape width="100%" height={12} />
            <Shape width="60%" height={12} />
          </Block>
          <Shape width={64} height={12} />
        </Block>
        <Block row space="between">
          {pill}
          {pill}
        </Block>
      </SkeletonCards>
    </Skeleton>
  );
}

/**
 * Keys after the spread replace those of the shared `card`.
 */
const styles = StyleSheet.create({
  card: {
    ...card,
    gap: SIZES.BASE * 0.75,
    padding: SIZES.BASE * 0.75,
    marginVertical: 0,
    marginBottom: SIZES.BASE * 0.75,
  },
  content: { gap: SIZES.BASE / 2 },
  texts: { gap: SIZES.BASE / 2 },
});
