import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { Icon, type IconProps } from '../Icon';
import { Touchable } from '../Touchable';

interface IconButtonProps extends Omit<IconProps, 'style'> {
  /** What a screen reader calls the button. */
  label: string;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A bare icon in the middle of a target as wide as a fingertip. */
export function IconButton({ label, disabled, onPress, style, ...icon }: IconButtonProps) {
  return (
    <Touchable
      accessibilityRole="button"
      aria-label={label}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[styles.target, style]}
    >
      <Icon {...icon} />
    </Touchable>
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
