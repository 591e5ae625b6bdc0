import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '@/components/Touchable';
import { COLORS, SIZES } from '@/foundation/theme';

export interface TileProps extends Omit<TouchableProps, 'onPress'> {
  onPress?: () => void;
}

/** A white tile that can be pressed, as wide as its share of the row. The cards of the menus are built on it. */
export function Tile({ onPress, style, ...rest }: TileProps) {
  return (
    <Touchable
      accessibilityRole="button"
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
