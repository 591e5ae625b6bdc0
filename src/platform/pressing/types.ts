import type { FunctionComponent } from 'react';
import type { Insets, PressableProps, StyleProp, ViewStyle } from 'react-native';

/** A browser ignores `hitSlop`. There this stands inside a control and takes the presses around it. */
export type HitAreaComponent = FunctionComponent<{
  slop: Insets | number;
  controlStyle: StyleProp<ViewStyle>;
}>;

/**
 * Keeps a busy control from being pressed: it gets these `props`, and the `Mark` inside it. A browser takes the focus
 * from a disabled control, and the keyboard would lose its place, so there we don't disable it.
 */
export interface Busy {
  props?: PressableProps;
  Mark: FunctionComponent;
}

/** Props for a choice such as a radio: the space bar presses it, and arrow keys move within its group. */
export type KeyProps = (control: Pick<PressableProps, 'role' | 'disabled' | 'onPress'>) => object | undefined;
