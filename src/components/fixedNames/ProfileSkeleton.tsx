/*
 * Draws the outline of a profile: a round shape beside two lines, a wide panel, then two rows of
 * two cells. All four cells are the same `cell` element, so one change alters them all.
 */
import { Block } from '../Block';
import { Shape, Skeleton } from '../Skeleton';

const cell = (
  <Block flex middle>
    <Shape width="90%" height={80} radius={15} />
  </Block>
);
/**
 * Reads `cell` while the module loads, so it must stand below it.
 */
const twoCells = (
  <Block row>
    {cell}
    {cell}
  </Block>
);

export function ProfileSkeleton() {
  return (
    <Skeleton style={{ paddingTop: 20 }}>
      <Block row style={{ alignItems: 'center', gap: 25 }}>
        <Shape width={60} height={60} radius={30} />
        <Block style={{ gap: 6 }}>
          <Shape width={150} height={20} />
          <Shape width={80} height={20} />
        </Block>
      </Block>
      <Shape width="100%" height={180} style={{ marginTop: 15 }} />
      <Block style={{ marginTop: 30, gap: 15 }}>
        {twoCells}
        {twoCells}
      </Block>
    </Skeleton>
  );
}
