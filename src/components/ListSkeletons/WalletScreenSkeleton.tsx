/*
 * Draws seven placeholder cards, each a single row with a disc, a bar and a shorter bar.
 */
import { SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Shape, Skeleton, SkeletonCards } from '../Skeleton';

/** In the shape of the wallet's transactions. */
export function WalletScreenSkeleton() {
  // The flexible block takes the width left over, which pushes the last bar to the row's end.
  return (
    <Skeleton>
      <SkeletonCards count={7} style={{ marginVertical: 0, paddingVertical: SIZES.BASE * 0.75 }}>
        <Block row middle style={{ gap: SIZES.BASE * 0.75 }}>
          <Shape width={40} height={40} radius={20} />
          <Block flex>
            <Shape width={130} height={14} />
          </Block>
          <Shape width={60} height={14} />
        </Block>
      </SkeletonCards>
    </Skeleton>
  );
}
