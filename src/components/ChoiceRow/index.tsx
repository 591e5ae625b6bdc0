import { StyleSheet, type ViewStyle } from 'react-native';
import { Touchable, type TouchableProps } from '@/components/Touchable';
import { SIZES } from '@/foundation/theme';

interface ChoiceRowProps extends TouchableProps {
  onPress: () => void;
  flexDirection?: ViewStyle['flexDirection'];
}

/** The mark and the label of a checkbox or a radio: the whole row is the target. */
export function ChoiceRow({ flexDirection = 'row', style, ...rest }: ChoiceRowProps) {
  // In a browser the space bar presses only buttons by itself.
  const keys = rest.role !== 'button' && {
    onKeyDown(event: { key?: string; preventDefault: () => void }) {
      if (event.key !== ' ' || rest.disabled) return;
      event.preventDefault();
      rest.onPress();
    },
  };
  return <Touchable {...rest} {...keys} style={[styles.row, { flexDirection }, style]} />;
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 10, minHeight: SIZES.TOUCH_TARGET },
});
