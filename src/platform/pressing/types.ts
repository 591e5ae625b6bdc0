import type { FunctionComponent } from 'react';
import type { Insets, PressableProps, StyleProp, ViewStyle } from 'react-native';

/** Stands inside a control and takes the presses within its `hitSlop`. */
export type HitAreaComponent = FunctionComponent<{
  slop: Insets | number;
  controlStyle: StyleProp<ViewStyle>;
}>;

/** The further props that let the space bar press a control. */
export type SpaceBarProps = (
  control: Pick<PressableProps, 'role' | 'disabled' | 'onPress'>,
) => object | undefined;
