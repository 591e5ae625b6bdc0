import type { Busy, HitAreaComponent, KeyProps } from './types';

// A phone does all of this by itself.
export const HitArea: HitAreaComponent = () => null;
export const busy: Busy = { Mark: () => null };
export const keyProps: KeyProps = () => undefined;
