import { Shape, Skeleton, SkeletonCards } from '@/components/Skeleton';
import { card } from '@/foundation/theme';

/** Three cards whose content is so high. */
export const CardsSkeleton = ({ height }: { height: number }) => (
  <Skeleton>
    <SkeletonCards count={3} style={card}>
      <Shape width="100%" height={height} />
    </SkeletonCards>
  </Skeleton>
);
