import { StyleSheet, type ViewStyle } from 'react-native';
import { Touchable, type TouchableProps } from '@/components/Touchable';
import { SIZES } from '@/foundation/theme';

interface ChoiceRowProps extends TouchableProps {
  flexDirection?: ViewStyle['flexDirection'];
}

/** The row that holds the mark and the label of a checkbox or a radio. A press anywhere on it counts. */
export function ChoiceRow({ flexDirection = 'row', style, ...rest }: ChoiceRowProps) {
  return <Touchable {...rest} style={[styles.row, { flexDirection }, style]} />;
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 10, minHeight: SIZES.TOUCH_TARGET },
});
