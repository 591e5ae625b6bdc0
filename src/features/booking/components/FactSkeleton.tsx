import { StyleSheet } from 'react-native';
import { Shape, Skeleton } from '@/components/Skeleton';
import { SIZES } from '@/foundation/theme';
import { stepStyles } from './styles';

/** Shown in place of a `Fact` until its value has been read. */
export function FactSkeleton() {
  return (
    <Skeleton style={[stepStyles.card, stepStyles.group, styles.card]}>
      <Shape width="40%" height={SIZES.H4} />
      <Shape width="60%" height={SIZES.H1} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({ card: { flexGrow: 0, flexShrink: 0, alignItems: 'center' } });
