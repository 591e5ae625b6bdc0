/*
 * Stands in for doctor cards with grey shapes: a round picture beside two lines, two more lines of
 * text, and a bottom row with a wide button at its end. It takes no props and always draws three
 * cards.
 */
import { StyleSheet, View } from 'react-native';
import { Shape, Skeleton, SkeletonCards } from '@/components/Skeleton';
import { card, SIZES } from '@/foundation/theme';

/** The first cards of a doctor list, while they load. */
export function DoctorCardSkeleton() {
  // A radius of half the height rounds the ends: 24 on the 48 by 48 shape makes a circle, and 22
  // on the 44 high one a pill.
  return (
    <Skeleton>
      <SkeletonCards count={3} style={styles.card}>
        <View style={styles.row}>
          <Shape width={48} height={48} radius={24} />
          <View style={styles.lines}>
            <Shape width={160} height={16} />
            <Shape width={100} height={12} />
          </View>
        </View>
        <View style={styles.lines}>
          <Shape width={200} height={14} />
          <Shape width={140} height={14} />
        </View>
        <View style={[styles.row, styles.apart]}>
          <Shape width={120} height={30} />
          <Shape width={114} height={44} radius={22} />
        </View>
      </SkeletonCards>
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE * 1.5, marginVertical: 0, marginBottom: SIZES.BASE },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.75 },
  apart: { justifyContent: 'space-between' },
  lines: { gap: SIZES.BASE / 2 },
});
