import { COLORS } from '@/foundation/theme';
import { Block } from '../Block';
import { Shape, Skeleton, SkeletonCards } from '../Skeleton';

export function WalletScreenSkeleton() {
  return (
    <Skeleton style={{ backgroundColor: COLORS.WHITE }}>
      <SkeletonCards count={7} style={{ paddingHorizontal: 20, gap: 10 }}>
        <Shape width={150} height={12} />
        <Block row space="between">
          <Shape width={160} height={14} />
          <Shape width={60} height={14} />
        </Block>
      </SkeletonCards>
    </Skeleton>
  );
}
