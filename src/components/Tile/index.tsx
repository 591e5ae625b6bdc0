import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { COLORS, SIZES, Theme } from '@/foundation/theme';

export interface TileProps extends Omit<TouchableOpacityProps, 'onPress'> {
  onPress?: () => void;
}

/** What the cards of the menus stand on: white, pressable, and as wide as its share of the row. */
export function Tile({ onPress, style, ...rest }: TileProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={Theme.PRESSED_OPACITY}
      onPress={() => onPress?.()}
      {...rest}
      style={[styles.tile, style]}
    />
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.BORDER_RADIUS_ACCORDION,
    backgroundColor: COLORS.WHITE,
  },
});
