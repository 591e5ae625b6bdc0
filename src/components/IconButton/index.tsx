import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { SIZES, Theme } from '@/foundation/theme';
import { Icon, type IconProps } from '../Icon';

interface IconButtonProps extends Omit<IconProps, 'style'> {
  /** What a screen reader calls it. */
  label: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A bare icon in the middle of a target as wide as a fingertip. */
export function IconButton({ label, onPress, style, ...icon }: IconButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      activeOpacity={Theme.PRESSED_OPACITY}
      onPress={() => onPress?.()}
      style={[styles.target, style]}
    >
      <Icon {...icon} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  target: {
    width: SIZES.TOUCH_TARGET,
    height: SIZES.TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
