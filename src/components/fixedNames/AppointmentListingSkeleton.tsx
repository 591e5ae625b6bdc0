/*
 * Draws the outline of an appointment list: a row of three tabs, then cards with a round shape,
 * two lines and two pills. It takes no props and keeps no state.
 */
import { Block } from '../Block';
import { Shape, Skeleton, SkeletonCards } from '../Skeleton';

/**
 * Three tabs of 105 and two gaps of 4 need 323, so on a narrower row they shrink.
 */
const tab = <Shape width={105} height={40} style={{ flexShrink: 1 }} />;
const pill = <Shape width={100} height={25} radius={20} style={{ margin: 2 }} />;

export function AppointmentListingSkeleton() {
  return (
    <Skeleton>
      <Block row space="between" style={{ gap: 4, marginBottom: 10 }}>
        {tab}
        {tab}
        {tab}
      </Block>
      <SkeletonCards count={3} style={{ minHeight: 110, marginVertical: 8, padding: 10 }}>
        <Block row style={{ alignItems: 'center', gap: 20 }}>
          <Shape width={60} height={60} radius={30} />
          <Block style={{ gap: 6 }}>
            <Shape width={120} height={10} />
            <Shape width={80} height={10} />
          </Block>
        </Block>
        <Block row middle>
          {pill}
          {pill}
        </Block>
      </SkeletonCards>
    </Skeleton>
  );
}
