import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Loaded } from '@/components/Loaded';
import { NoDataFound } from '@/components/NoDataFound';
import { Shape, Skeleton, SkeletonCards } from '@/components/Skeleton';
import { card, SIZES } from '@/foundation/theme';
import { useJustChanged } from '@/components/useJustChanged';
import type { DoctorProfile } from '@/records';
import { useDoctorProfile } from '../shared/useDoctorProfile';

interface QualificationListProps<Row> {
  rowsOf: (profile: DoctorProfile) => Row[];
  addText: string;
  onAdd: () => void;
  /**
   * Draws a row. If `hasJustMoved`, it must not delete: the tap may have been meant for the row that was there before.
   */
  children: (row: Row, hasJustMoved: boolean) => ReactElement;
}

/** One of the short lists in the doctor's profile. */
export function QualificationList<Row>({ rowsOf, addText, onAdd, children }: QualificationListProps<Row>) {
  const read = useDoctorProfile();
  const held = read.data && rowsOf(read.data);
  const hasJustMoved = useJustChanged(held?.length);
  return (
    <GlobalWrapper scroll onRefresh={read.reload} style={styles.list}>
      <Loaded
        read={{ ...read, data: held }}
        skeleton={<CardsSkeleton />}
        empty={<NoDataFound noRecordImage button buttonText={addText} onPress={onAdd} />}
      >
        {(rows) => (
          <View role="list" style={styles.list}>
            {rows.map((row) => children(row, hasJustMoved))}
          </View>
        )}
      </Loaded>
    </GlobalWrapper>
  );
}

const CardsSkeleton = () => (
  <Skeleton style={styles.list}>
    <SkeletonCards count={2} style={styles.skeleton}>
      <Shape width={50} height={12} />
      <Shape width="60%" height={18} />
      <Shape width="100%" height={44} radius={22} />
    </SkeletonCards>
  </Skeleton>
);

const styles = StyleSheet.create({
  list: { gap: SIZES.BASE },
  skeleton: { ...card, gap: SIZES.BASE * 0.75, marginVertical: 0 },
});
