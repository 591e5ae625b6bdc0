import { Block } from '../Block';
import { Shape, Skeleton, SkeletonCards } from '../Skeleton';

const twoLines = (
  <Block style={{ gap: 2 }}>
    <Shape width={80} height={10} />
    <Shape width={50} height={10} />
  </Block>
);
const pill = <Shape width={100} height={30} radius={20} style={{ margin: 2 }} />;

export function NotificationSkeleton() {
  return (
    <Skeleton>
      <SkeletonCards count={3} style={{ minHeight: 110, padding: 10 }}>
        <Block row middle space="between">
          <Block row middle style={{ gap: 10, marginStart: 5 }}>
            <Shape width={40} height={40} radius={20} />
            {twoLines}
          </Block>
          {twoLines}
        </Block>
        <Block row middle style={{ marginTop: 25 }}>
          {pill}
          {pill}
        </Block>
      </SkeletonCards>
    </Skeleton>
  );
}
