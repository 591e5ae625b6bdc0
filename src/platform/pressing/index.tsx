import type { Busy, HitAreaComponent, KeyProps } from './types';

// Only a browser needs these. A phone heeds `hitSlop`, disables a busy control and answers the keyboard by itself.
export const HitArea: HitAreaComponent = () => null;
export const busy: Busy = { Mark: () => null };
export const keyProps: KeyProps = () => undefined;
