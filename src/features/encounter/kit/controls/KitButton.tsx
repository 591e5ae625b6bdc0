/*
 * Draws the icon button that the kit's controls share, with its look taken from the caller's
 * styleProps where given and from defaults elsewhere.
 */
import { useContext } from 'react';
import { Image, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/Touchable';
import { COLORS } from '@/foundation/theme';
import { callKitIcons, type IconName } from '../callKitIcons';
import { PropsContext } from '../contexts';
import { kitStyles } from '../kitStyles';

const ICON_SIZE = 25;

interface KitButtonProps {
  name: IconName;
  /** The button's name, for a screen reader. */
  label: string;
  /**
   * Comes last in the style list, so it wins over both the kit's own button style and
   * BtnTemplateStyles.
   */
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function KitButton({ name, label, style, onPress }: KitButtonProps) {
  const {
    iconSize = ICON_SIZE,
    theme,
    customIcon,
    BtnTemplateStyles,
  } = useContext(PropsContext).styleProps ?? {};
  // The close icon can't be customised. For other names a missing or empty custom icon falls back
  // to the built-in one.
  const uri = (name !== 'close' && customIcon?.[name]) || callKitIcons[name];
  return (
    <Touchable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={[kitStyles.button, BtnTemplateStyles, style]}
    >
      <Image
        aria-hidden
        source={{ uri }}
        tintColor={theme ?? COLORS.WHITE}
        style={{ width: iconSize, height: iconSize }}
      />
    </Touchable>
  );
}
