import type { HitAreaComponent, SpaceBarProps } from './types';

// A phone does both by itself.
export const HitArea: HitAreaComponent = () => null;
export const spaceBarProps: SpaceBarProps = () => undefined;
