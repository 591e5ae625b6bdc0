import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';
import { Theme } from '@/foundation/theme';
import { HitArea, keyProps } from '@/platform/pressing';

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
  return (
    <Pressable
      {...keyProps(rest)}
      {...rest}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    >
      {!!rest.hitSlop && <HitArea slop={rest.hitSlop} controlStyle={style} />}
      {children}
    </Pressable>
  );
}
