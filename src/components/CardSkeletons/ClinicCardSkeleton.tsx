/*
 * Placeholder for a list of clinic cards while it loads: three cards, each with a column of text
 * bars, a short bar beside it and a full-width bar below.
 */
import type { DimensionValue } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Shape, Skeleton, SkeletonCards } from '../Skeleton';

const radius = SIZES.CARD_BORDER_RADIUS;

/**
 * Margins add up in React Native: the bar with a top margin of 3 sits 10 + 3 = 13 below the one
 * before it.
 */
const shape = (width: DimensionValue, height: number, marginTop = 0) => (
  <Shape width={width} height={height} radius={radius} style={{ marginTop, marginBottom: 10 }} />
);

export function ClinicCardSkeleton() {
  return (
    <Skeleton>
      <SkeletonCards count={3} style={{ marginTop: 0, padding: SIZES.BASE, borderRadius: radius }}>
        <Block row space="between">
          <Block flex>
            {shape(150, 16)}
            {shape(180, 8)}
            {shape(180, 8, 3)}
            {shape(180, 8)}
            {shape(180, 8)}
          </Block>
          {shape(100, 6)}
        </Block>
        {shape('100%', 34)}
      </SkeletonCards>
    </Skeleton>
  );
}
