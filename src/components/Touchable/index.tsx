/*
 * Wraps `Pressable` to add dimming, a hit area for `hitSlop` and a busy mark. Styles and children
 * must be plain values, not functions of the pressed state, because they are combined with its
 * own.
 */
import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';
import { Theme } from '@/foundation/theme';
import { busy, HitArea, keyProps } from '@/platform/pressing';

export interface TouchableProps extends PressableProps {
  ref?: Ref<View>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
}

/** Dims while it is pressed. Use it in place of `TouchableOpacity`, which drops its `role` on phones. */
export function Touchable({
  style,
  activeOpacity = Theme.PRESSED_OPACITY,
  children,
  ...rest
}: TouchableProps) {
  // `aria-busy` alone is not enough: a control that can still be pressed gets no busy mark.
  const isBusy = !!rest['aria-busy'] && !!rest.disabled;
  // Later spreads win, so the caller's props override `keyProps`, and `busy.props` override both.
  return (
    <Pressable
      {...keyProps(rest)}
      {...rest}
      {...(isBusy && busy.props)}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    >
      {!!rest.hitSlop && <HitArea slop={rest.hitSlop} controlStyle={style} />}
      {children}
      {isBusy && <busy.Mark />}
    </Pressable>
  );
}
